// Seamless textures: the grain of three kinds of skin, and the structures inside jade.
import type { Pixels } from "#art/recipe";
import { clamp } from "#engine/math";
import { signedByte, slopeBytes, square } from "./grid";
import { noise, smoothstep, tiled } from "./noise";

const SIDE = 512;

/** The height of the sand, the depth of the pits, and the height of the waves. */
interface Grain {
  sand: number;
  pits: number;
  swell: number;
}

/** The slope (red, green) and brightness (blue). */
export function skinGrain(seed: number, grain: Grain): Pixels {
  const [sands, holes] = [noise(seed), noise(seed + 50)];
  const tones = new Float32Array(SIDE * SIDE);
  const heights = tones.map((_, index) => {
    const [u, v] = [(index % SIDE) / SIDE, Math.floor(index / SIDE) / SIDE];
    const [sand, swell] = [tiled(sands, u, v, 46, 0.5, 3), tiled(sands, u, v, 11, 9.5, 4)];
    const pit = Math.max(0, tiled(holes, u, v, 8, 0.5, 4) - 0.1);
    tones[index] =
      sand * 0.55 + swell * 0.35 * Math.min(1, grain.swell * 90) - pit * 1.5 * Math.min(1, grain.pits * 60);
    return grain.sand * sand + grain.swell * swell - grain.pits * pit * 4;
  });
  const at = (x: number, y: number) => (heights[((y + SIDE) % SIDE) * SIDE + ((x + SIDE) % SIDE)] * SIDE) / 2;
  return square(SIDE, (x, y) => [
    ...slopeBytes(at(x - 1, y) - at(x + 1, y), at(x, y - 1) - at(x, y + 1)),
    signedByte(tones[y * SIDE + x] * 1.3),
  ]);
}

/**
 * Deep soft clouds (red), white veils near the surface (green), and fine noise that makes all edges irregular (blue).
 */
export function clouds(): Pixels {
  const [first, second] = [noise(7), noise(99)];
  return square(SIDE, (column, row) => {
    const [x, y] = [column / SIDE, row / SIDE];
    const [u, v] = [x + 0.1 * tiled(first, x, y, 3, 4.5, 3), y + 0.1 * tiled(first, x, y, 3, 9.5, 3)];
    const [s, t] = [x + 0.07 * tiled(first, x, y, 6, 14.5, 4), y + 0.07 * tiled(first, x, y, 6, 19.5, 4)];
    const root = clamp(1 - Math.abs(tiled(second, u, v, 5, 12.5, 4)) * 9, 0, 1);
    const deep = tiled(first, u, v, 4, 2.5, 4) * 2.6 - root * 0.35;
    const threads = 0.6 + 0.8 * smoothstep(-0.2, 0.4, tiled(second, s, t, 18, 1.5, 3));
    const wisp = smoothstep(0.02, 0.5, tiled(second, s, t, 6, 7.5, 5)) * threads;
    const unrest = tiled(first, x, y, 26, 1.5, 1) * 1.25 + tiled(second, x, y, 62, 2.5, 1) * 0.5;
    return [deep, wisp * 2 - 1, unrest].map(signedByte);
  });
}
