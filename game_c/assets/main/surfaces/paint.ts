import type { Pixels } from "#art/recipe";
import { Color, clamp, lerp } from "#engine/math";

/** A pixel to which layers of colour are applied. */
export class Dab {
  readonly bytes = [0, 0, 0, 255];

  over(paint: string, share = 1): this {
    const { r, g, b } = colorOf(paint);
    for (const [channel, value] of [r, g, b].entries()) this.bytes[channel] += (value - this.bytes[channel]) * share;
    return this;
  }

  alpha(share: number): this {
    this.bytes[3] = share * 255;
    return this;
  }
}

const colorOf = (paint: string) => Color.from(paint);

/** Creates a square picture. `bytesAt` gets coordinates from 0 to 1. */
export function painted(size: number, bytesAt: (u: number, v: number) => number[]): Pixels {
  const data = new Uint8ClampedArray(size * size * 4).fill(255);
  for (let pixel = 0; pixel < size * size; pixel++)
    data.set(bytesAt((pixel % size) / size, Math.floor(pixel / size) / size), pixel * 4);
  return { width: size, height: size, data };
}

/** The same with coordinates from -1 to 1. */
export const paintedRound = (size: number, dabAt: (x: number, y: number) => Dab) =>
  painted(size, (u, v) => dabAt(u * 2 - 1, v * 2 - 1).bytes);

/** The same for a picture that repeats without seams: its last eighth blends into what is beyond the first. */
export function endless(size: number, dabAt: (x: number, y: number) => Dab): Pixels {
  const blended = (axis: number, u: number, v: number): number[] => {
    if (axis === 2) return dabAt(u * 2 - 1, v * 2 - 1).bytes;
    const [at, before] = axis ? [v, [u, v - 1]] : [u, [u - 1, v]];
    const here = blended(axis + 1, u, v);
    if (at < 0.875) return here;
    const share = smooth((at - 0.875) * 8);
    return blended(axis + 1, before[0], before[1]).map((byte, channel) => lerp(here[channel], byte, share));
  };
  return painted(size, (u, v) => blended(0, u, v));
}

const smooth = (share: number) => share * share * (3 - 2 * share);

/** Creates a normal map from heights. */
export function slopes(size: number, strength: number, heightAt: (u: number, v: number) => number): Pixels {
  const heights = new Float32Array(size * size).map((_, at) =>
    heightAt((at % size) / size, Math.floor(at / size) / size),
  );
  const height = (column: number, row: number) => heights[clamp(row, 0, size - 1) * size + ((column + size) % size)];
  return painted(size, (u, v) => {
    const [column, row] = [Math.round(u * size), Math.round(v * size)];
    const across = (height(column - 1, row) - height(column + 1, row)) * strength;
    const down = (height(column, row - 1) - height(column, row + 1)) * strength;
    return [across, down, 1].map((part) => 128 + (part * 127) / Math.hypot(across, down, 1));
  });
}
