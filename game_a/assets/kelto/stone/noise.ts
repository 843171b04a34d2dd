// Noise functions for stones, which can be periodic. Never change them: the outlines and pieces of saved stones depend
// on
// them.
import { lerp } from "#engine/math";
// Imported directly, since the index of the kit needs Node.js, but tests draw the stones' pieces in a browser.
import { dice, smoothstep, softMin } from "../../../../art/kit/noise";

export { dice, smoothstep, softMin };

export type Noise = (x: number, y: number, z?: number, period?: number) => number;

function gradient(hash: number, x: number, y: number, z: number): number {
  const way = hash & 15;
  const first = way < 8 ? x : y;
  const second = way < 4 ? y : way === 12 || way === 14 ? x : z;
  return (way & 1 ? -first : first) + (way & 2 ? -second : second);
}

const fade = (t: number) => t * t * t * (t * (t * 6 - 15) + 10);

/** 3D gradient noise, about -1 to 1. With a period, it repeats in x and y after this many cells. */
export function noise(seed: number): Noise {
  const roll = dice(seed);
  const order = new Uint8Array(512).map((_, index) => index);
  for (let index = 255; index > 0; index--) {
    const other = Math.floor(roll(0, index + 1));
    [order[index], order[other]] = [order[other], order[index]];
  }
  order.copyWithin(256, 0, 256);
  return (x, y, z = 0, period = 256) => {
    const [left, top, front] = [Math.floor(x), Math.floor(y), Math.floor(z)];
    const wrap = (cell: number) => (((cell % period) + period) % period) & 255;
    const corner = (i: number, j: number, k: number) =>
      gradient(
        order[order[order[wrap(left + i)] + wrap(top + j)] + ((front + k) & 255)],
        x - left - i,
        y - top - j,
        z - front - k,
      );
    const [u, v] = [fade(x - left), fade(y - top)];
    const layer = (k: number) =>
      lerp(lerp(corner(0, 0, k), corner(1, 0, k), u), lerp(corner(0, 1, k), corner(1, 1, k), u), v);
    return z === front ? layer(0) : lerp(layer(0), layer(1), fade(z - front));
  };
}

/** Adds several octaves of noise. */
export function layered(field: Noise, x: number, y: number, z: number, layers: number): number {
  let sum = 0;
  for (let layer = 0; layer < layers; layer++) {
    const fine = 2.03 ** layer;
    // Each octave is shifted, since all are 0 at the origin, which would be visible.
    sum += field(x * fine + layer * 5.3, y * fine + layer * 3.7, z * fine) / 2 ** (layer + 1);
  }
  return sum;
}

/**
 * Noise for a seamless tile. `u` and `v` range from 0 to 1, and `cells` is the number of cells of the lowest octave.
 */
export function tiled(field: Noise, u: number, v: number, cells: number, z: number, layers: number): number {
  let sum = 0;
  for (let layer = 0; layer < layers; layer++) {
    const fine = cells * 2 ** layer;
    sum += field(u * fine, v * fine, z + layer * 7.3, fine) / 2 ** (layer + 1);
  }
  return sum;
}
