// Light-related values at a point of a solid's surface, computed once and stored with its vertices.
import type { Triple } from "#engine/space";
import { len, type Solid } from "./solid";

const LEAST_STEP = 0.017;
const FAN = [
  [0, 0],
  [0.5, 0],
  [-0.5, 0],
  [0, 0.5],
  [0, -0.5],
];

/** Thickness of the solid behind a surface point: the mean of five rays. */
export function thickness(solid: Solid, [x, y, z]: Triple, [a, b, c]: Triple): number {
  let sum = 0;
  for (const [u, v] of FAN) {
    const [dx, dy, dz] = [-a + u * b + v * c, -b - u * a, -c - v * a];
    const length = len(dx, dy, dz);
    let gone = LEAST_STEP;
    for (let step = 0; step < 24 && gone < 2; step++) {
      const free = -solid(x + (dx / length) * gone, y + (dy / length) * gone, z + (dz / length) * gone);
      if (free < 0) break;
      gone += Math.max(free, LEAST_STEP / 2);
    }
    sum += gone;
  }
  return sum / FAN.length;
}

/** Ambient occlusion: 1 on an open surface, 0 at the bottom of a groove. */
export function openness(solid: Solid, [x, y, z]: Triple, [a, b, c]: Triple): number {
  let shut = 0;
  for (let step = 1; step <= 5; step++) {
    const out = step * 0.05;
    shut += ((out - solid(x + a * out, y + b * out, z + c * out)) / step) * 4;
  }
  return Math.max(0, 1 - Math.max(0, shut));
}
