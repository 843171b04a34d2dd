// Noise functions for rough, cloudy and veined surfaces. Fast enough to create stones and cloth in the page.
import { clamp, lerp } from "#engine/math";
import { seededRandom } from "#engine/time";

const draw = seededRandom(7);
const LATTICE = Float32Array.from({ length: 4096 }, () => draw() * 2 - 1);

const at = (x: number, y: number, z: number) =>
  LATTICE[((Math.imul(x, 73856093) ^ Math.imul(y, 19349663) ^ Math.imul(z, 83492791)) >>> 7) & 4095];

const soft = (share: number) => share * share * (3 - 2 * share);

/** Smoothstep: from 0 to 1 as the value goes from `from` to `to`. */
export const rise = (from: number, to: number, value: number) => soft(clamp((value - from) / (to - from), 0, 1));

/** Gradient noise from -1 to 1. */
export function noise(x: number, y: number, z: number): number {
  const i = Math.floor(x);
  const j = Math.floor(y);
  const k = Math.floor(z);
  const u = soft(x - i);
  const v = soft(y - j);
  return lerp(
    lerp(lerp(at(i, j, k), at(i + 1, j, k), u), lerp(at(i, j + 1, k), at(i + 1, j + 1, k), u), v),
    lerp(lerp(at(i, j, k + 1), at(i + 1, j, k + 1), u), lerp(at(i, j + 1, k + 1), at(i + 1, j + 1, k + 1), u), v),
    soft(z - k),
  );
}

/** Fractal noise: each layer has twice the frequency and half the strength of the one before. */
export function clouds(x: number, y: number, z: number, layers = 5): number {
  if (layers === 0) return 0;
  return (noise(x, y, z) + clouds(x * 2.03 + 17, y * 2.03 + 5, z * 2.03 + 11, layers - 1)) / 2;
}

/** 1 on thin, winding lines, falling to 0 beside them. */
export const veins = (x: number, y: number, z: number, layers = 4) =>
  1 - Math.min(1, Math.abs(clouds(x, y, z, layers)) * 4);
