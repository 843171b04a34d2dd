// Draws fur: flat colours on a lit shape, covered with single hairs that take over the colour and light of their root.
import { dice, layered, noise, smoothstep } from "#art/kit";
import type { Pixels } from "#art/recipe";
import { lerp } from "#engine/math";
import { exposed } from "../solids/light";
import { lightOn } from "./fur-light";
import { opacityOf, type Pelt, pixelsOf, type Square } from "./pelt";

/** Distance in pixels between the roots of hairs, and between the dots of which a hair consists. */
const GAP = 1.9;
const STRIDE = 0.8;
const THROUGH_THE_TIPS = [0.32, 0.15, 0.045];
const LOCKS = noise(5);

interface Hair {
  x: number;
  y: number;
  /** Distance from the comb's origin. */
  far: number;
  heading: number;
  bow: number;
  length: number;
  tone: number;
}

export function drawFur(pelt: Pelt, square: Square): Pixels {
  const { side } = square;
  const coat = pixelsOf(pelt.coat, square).data;
  const light = lightOn(pelt, square);
  const offsetOf = (x: number, y: number) => (Math.floor(y) * side + Math.floor(x)) * 4;
  const colourAt = (x: number, y: number, tone: number) => {
    const lit = light(x, y);
    return THROUGH_THE_TIPS.map(
      (through, channel) => ((coat[offsetOf(x, y) + channel] / 255) ** 2.2 * lit[channel] + lit[3] * through) * tone,
    );
  };

  const canvas = new Float32Array(coat.length);
  for (let i = 0; i < side * side; i++) {
    if (coat[i * 4 + 3]) canvas.set([...colourAt(i % side, Math.floor(i / side), 0.86), coat[i * 4 + 3] / 255], i * 4);
  }
  for (const hair of hairsOf(pelt, square, (x, y) => coat[offsetOf(x, y) + 3] > 200)) {
    drawHair(canvas, side, hair, colourAt(hair.x, hair.y, hair.tone));
  }

  const gone = opacityOf(pelt.holes, square);
  const data = Uint8ClampedArray.from(canvas, (value, i) =>
    i % 4 === 3 ? 255 * value * (1 - gone[i >> 2]) : exposed(value),
  );
  return { width: side, height: side, data };
}

/** Sorted from the outside, so that each hair covers the root of the next. */
function hairsOf(
  { comb, hairLength }: Pelt,
  { reach, side }: Square,
  grows: (x: number, y: number) => boolean,
): Hair[] {
  const roll = dice(1);
  const [fromX, fromY, right, down] = comb;
  const scale = side / (2 * reach);
  const hairs: Hair[] = [];
  for (let row = 0; row < side; row += GAP) {
    for (let column = 0; column < side; column += GAP) {
      const [x, y] = [column + roll(0, GAP), row + roll(0, GAP)];
      if (!grows(x, y)) continue;
      const [u, v] = [x / scale - reach, y / scale - reach];
      const far = Math.hypot(u - fromX, v - fromY) || 1;
      const lock = layered(LOCKS, u * 0.02, v * 0.02, 1, 2);
      const heading = Math.atan2((v - fromY) / far + down, (u - fromX) / far + right) + lock * 0.9 + roll(-0.16, 0.16);
      const tone = (1 + 0.22 * LOCKS(u * 0.07, v * 0.07, 9)) * roll(0.86, 1.16);
      hairs.push({
        x,
        y,
        far,
        heading,
        tone,
        bow: roll(-0.02, 0.02) + lock * 0.02,
        length: hairLength * scale * roll(0.6, 1.15),
      });
    }
  }
  return hairs.sort((one, other) => other.far - one.far);
}

/** The hair becomes thinner, more transparent and slightly brighter towards its tip. */
function drawHair(canvas: Float32Array, side: number, { x, y, heading, bow, length }: Hair, colour: number[]): void {
  for (let along = 0; along < 1; along += STRIDE / length) {
    x += Math.cos(heading) * STRIDE;
    y += Math.sin(heading) * STRIDE;
    heading += bow;
    if (Math.min(x, y) < 0 || Math.max(x, y) >= side - 1) return;
    const cover = 0.5 * smoothstep(0, 0.15, along) * (1 - along * along);
    for (let corner = 0; corner < 4; corner++) {
      const [right, down] = [corner & 1, corner >> 1];
      const share = cover * Math.abs(1 - right - (x % 1)) * Math.abs(1 - down - (y % 1));
      const offset = ((Math.floor(y) + down) * side + Math.floor(x) + right) * 4;
      if (share > 0) dab(canvas, offset, colour, 0.86 + 0.24 * along, share);
    }
  }
}

function dab(canvas: Float32Array, offset: number, colour: number[], brightness: number, cover: number): void {
  const opacity = lerp(canvas[offset + 3], 1, cover);
  for (let channel = 0; channel < 3; channel++) {
    canvas[offset + channel] = lerp(canvas[offset + channel], colour[channel] * brightness, cover / opacity);
  }
  canvas[offset + 3] = opacity;
}
