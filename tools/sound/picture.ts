import sharp from "sharp";
import type { Sound } from "#art/sound";
import { spectrum } from "./spectrum";

export interface Label {
  x: number;
  y: number;
  size: number;
  text: string;
}
export interface Picture {
  width: number;
  height: number;
  dots: Uint8Array;
  labels: Label[];
}

export const picture = (width: number, height: number): Picture => ({
  width,
  height,
  dots: new Uint8Array(width * height * 3).fill(16),
  labels: [],
});

const COLOURS = [
  [16, 12, 24],
  [58, 30, 92],
  [176, 58, 84],
  [246, 152, 60],
  [255, 246, 214],
];
const LOW = 50;
const HIGH = 16000;

/** A spectrogram with time to the right and a logarithmic pitch axis. Thin lines mark 100, 1,000 and 10,000 Hz. */
export function drawSpectrum(
  onto: Picture,
  x: number,
  y: number,
  width: number,
  height: number,
  sound: Sound,
  rate: number,
) {
  const size = sound.length / rate > 10 ? 8192 : 2048;
  const part = new Float32Array(size);
  const columns: Float32Array[] = [];
  let top = 1e-6;
  for (let column = 0; column < width; column++) {
    const from = Math.round((column / width) * sound.length) - size / 2;
    for (let i = 0; i < size; i++) part[i] = sound[from + i] ?? 0;
    columns.push(spectrum(part));
    for (const strength of columns[column]) top = Math.max(top, strength);
  }
  const hzAt = (row: number) => LOW * (HIGH / LOW) ** (1 - row / height);
  for (let row = 0; row < height; row++) {
    const first = (hzAt(row + 1) * size) / rate;
    const last = Math.max(first + 1, (hzAt(row) * size) / rate);
    const ruled = [100, 1000, 10000].some((hz) => hz <= hzAt(row) && hz > hzAt(row + 1));
    for (let column = 0; column < width; column++) {
      let strength = 0;
      for (let i = Math.floor(first); i < last; i++) strength = Math.max(strength, columns[column][i]);
      const warmth = Math.max(0, 1 + (20 * Math.log10(strength / top + 1e-9)) / 75) * (COLOURS.length - 1);
      const step = Math.min(COLOURS.length - 2, Math.floor(warmth));
      for (let c = 0; c < 3; c++) {
        const value = COLOURS[step][c] + (COLOURS[step + 1][c] - COLOURS[step][c]) * Math.min(1, warmth - step);
        onto.dots[((y + row) * onto.width + x + column) * 3 + c] = Math.min(255, value + (ruled ? 28 : 0));
      }
    }
  }
}

export async function savePicture({ width, height, dots, labels }: Picture, path: string) {
  const written = labels.map(
    ({ x, y, size, text }) => `<text x="${x}" y="${y + size}" font-size="${size}">${text}</text>`,
  );
  const letters = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" font-family="sans-serif" fill="#ffe9c4">${written.join("")}</svg>`;
  await sharp(dots, { raw: { width, height, channels: 3 } })
    .composite([{ input: Buffer.from(letters) }])
    .png({ palette: true, colours: 128, dither: 0 })
    .toFile(path);
}
