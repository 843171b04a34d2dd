// The stones' own noise, which can repeat. Their outlines and pieces come from it, and saved stones rely on those never changing.
import { lerp } from "#engine/math";
// Past the kit's face, which needs Node.js: tests draw the stones' pieces in a browser.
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

/** Gradient noise in space, about -1 to 1. With a period, x and y repeat after so many cells. */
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

/** Noise over noise, each layer twice as fine and half as strong. */
export function layered(field: Noise, x: number, y: number, z: number, layers: number): number {
  let sum = 0;
  for (let layer = 0; layer < layers; layer++) {
    const fine = 2.03 ** layer;
    // Shifted, since all layers are flat at the origin and would leave a mark there.
    sum += field(x * fine + layer * 5.3, y * fine + layer * 3.7, z * fine) / 2 ** (layer + 1);
  }
  return sum;
}

/** The same without a seam: `u` and `v` run from 0 to 1 over a tile, which holds `cells` of the coarsest layer. */
export function tiled(field: Noise, u: number, v: number, cells: number, z: number, layers: number): number {
  let sum = 0;
  for (let layer = 0; layer < layers; layer++) {
    const fine = cells * 2 ** layer;
    sum += field(u * fine, v * fine, z + layer * 7.3, fine) / 2 ** (layer + 1);
  }
  return sum;
}
