// The source of all randomness in pictures. The same seed always gives the same picture.
import { clamp, lerp } from "#engine/math";

export type Dice = (least?: number, most?: number) => number;
export type Noise = (x: number, y: number, z?: number) => number;

export function smoothstep(from: number, to: number, value: number): number {
  const share = clamp((value - from) / (to - from), 0, 1);
  return share * share * (3 - 2 * share);
}

/** A smooth minimum of two numbers. `width` is the width of the transition. Joins shapes without a visible edge. */
export function softMin(a: number, b: number, width: number): number {
  const share = clamp(0.5 + (b - a) / (2 * width), 0, 1);
  return lerp(b, a, share) - width * share * (1 - share);
}

/** Returns a function that draws a random number between two bounds. */
export function dice(seed: number): Dice {
  let state = (seed * 2654435761 + 1013904223) >>> 0;
  return (least = 0, most = 1) => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return lerp(least, most, ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32);
  };
}

const fade = (t: number) => t * t * t * (t * (t * 6 - 15) + 10);

function slope(hash: number, x: number, y: number, z: number): number {
  const way = hash & 15;
  const first = way < 8 ? x : y;
  const second = way < 4 ? y : way === 12 || way === 14 ? x : z;
  return (way & 1 ? -first : first) + (way & 2 ? -second : second);
}

/** Three-dimensional gradient noise, about -1 to 1. */
export function noise(seed: number): Noise {
  const roll = dice(seed);
  const order = new Uint8Array(512).map((_, i) => i);
  for (let i = 255; i > 0; i--) {
    const other = Math.floor(roll(0, i + 1));
    [order[i], order[other]] = [order[other], order[i]];
  }
  order.copyWithin(256, 0, 256);

  function edge(column: number, row: number, layer: number, x: number, y: number, z: number): number {
    const left = order[order[order[column] + row] + layer];
    const right = order[order[order[column + 1] + row] + layer];
    return lerp(slope(left, x, y, z), slope(right, x - 1, y, z), fade(x));
  }
  function face(column: number, row: number, layer: number, x: number, y: number, z: number): number {
    return lerp(edge(column, row, layer, x, y, z), edge(column, row + 1, layer, x, y - 1, z), fade(y));
  }
  return (x, y, z = 0) => {
    const left = Math.floor(x);
    const top = Math.floor(y);
    const front = Math.floor(z);
    const near = face(left & 255, top & 255, front & 255, x - left, y - top, z - front);
    const far = face(left & 255, top & 255, (front & 255) + 1, x - left, y - top, z - front - 1);
    return lerp(near, far, fade(z - front));
  };
}

/** Fractal noise for clouds and rock: each layer has twice the frequency and half the strength of the one before. */
export function layered(field: Noise, x: number, y: number, z: number, layers = 4): number {
  let sum = 0;
  for (let layer = 0, fine = 1, strength = 0.5; layer < layers; layer++, fine *= 2.03, strength /= 2) {
    sum += strength * field(x * fine, y * fine, z * fine);
  }
  return sum;
}
