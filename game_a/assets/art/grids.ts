// Helpers for square grids of numbers, stored row by row.
import { clamp } from "#engine/math";

/** Blurs a grid with two box filters. */
export function softened(grid: Float32Array, side: number, radius: number): Float32Array {
  const pass = (from: Float32Array, lineStride: number, stride: number) => {
    const to = new Float32Array(from.length);
    for (let line = 0; line < side; line++) {
      const at = (index: number) => from[line * lineStride + clamp(index, 0, side - 1) * stride];
      let sum = 0;
      for (let index = -radius; index <= radius; index++) sum += at(index);
      for (let index = 0; index < side; index++) {
        to[line * lineStride + index * stride] = sum / (2 * radius + 1);
        sum += at(index + radius + 1) - at(index - radius);
      }
    }
    return to;
  };
  const once = (from: Float32Array) => pass(pass(from, side, 1), 1, side);
  return once(once(grid));
}

/** The distance of each covered cell from the outline, in cells. Partly covered cells give the fraction. */
export function depthIn(cover: Float32Array, side: number): Float32Array {
  const steps = [
    [1, 0],
    [0, 1],
    [1, 1],
    [-1, 1],
    [2, 1],
    [-2, 1],
    [1, 2],
    [-1, 2],
  ].map(([x, y]) => [y * side + x, Math.hypot(x, y)]);
  const depth = cover.map((covered) => (covered > 0.99 ? 1e6 : covered));
  const reach = (index: number, way: number) => {
    if (cover[index] <= 0.99) return;
    for (const [offset, length] of steps)
      depth[index] = Math.min(depth[index], (depth[index - offset * way] ?? 0) + length);
  };
  for (let index = 0; index < depth.length; index++) reach(index, 1);
  for (let index = depth.length - 1; index >= 0; index--) reach(index, -1);
  return depth;
}
