import type { Pixels } from "#art/recipe";
import { clamp } from "#engine/math";

/** Converts a number from -1 to 1 to a byte. */
export const signedByte = (value: number): number => Math.round(255 * clamp(value * 0.5 + 0.5, 0, 1));

/** Converts a slope to x and y of its normal, so that any steepness can be stored in two bytes. */
export function slopeBytes(x: number, y: number): [number, number] {
  const length = Math.hypot(x, y, 1);
  return [signedByte(x / length), signedByte(y / length)];
}

/** Converts a pixel index to the coordinate of its middle, from -1 to 1. */
export const across = (pixel: number, side: number): number => ((pixel + 0.5) / side) * 2 - 1;

/** Creates a square picture. Pixels for which `bytes` returns three numbers are opaque. */
export function square(side: number, bytes: (column: number, row: number) => number[]): Pixels {
  const data = new Uint8Array(side * side * 4).fill(255);
  for (let index = 0; index < side * side; index++) data.set(bytes(index % side, Math.floor(index / side)), index * 4);
  return { width: side, height: side, data };
}

/** A picture that is white where `depth` is positive, with smooth edges. Coordinates and depths range from -1 to 1. */
export function whiteMask(side: number, depth: (x: number, y: number) => number): Pixels {
  return square(side, (column, row) => {
    const isRim = Math.min(column, row) < 2 || Math.max(column, row) >= side - 2;
    const cover = isRim ? 0 : (depth(across(column, side), across(row, side)) * side) / 2 + 0.5;
    return [255, 255, 255, 255 * clamp(cover, 0, 1)];
  });
}
