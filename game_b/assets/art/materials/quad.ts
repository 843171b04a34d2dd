import { polygon, type Spot } from "#art/kit";

/** Four corners, clockwise from the upper left. */
export type Quad = readonly [Spot, Spot, Spot, Spot];

/** Creates it from eight numbers. */
export const quad = (...n: [number, number, number, number, number, number, number, number]): Quad => [
  [n[0], n[1]],
  [n[2], n[3]],
  [n[4], n[5]],
  [n[6], n[7]],
];

/** Returns a function that converts fractions of the width and height to a point inside. */
export const within =
  ([a, b, c, d]: Quad) =>
  (across: number, down: number): Spot => {
    const part = (i: 0 | 1) =>
      (a[i] * (1 - across) + b[i] * across) * (1 - down) + (d[i] * (1 - across) + c[i] * across) * down;
    return [part(0), part(1)];
  };

export const edgeOf = (corners: Quad) => polygon(corners);

/** Formats a point for the `d` attribute of a path. */
export const xy = ([x, y]: Spot) => `${+x.toFixed(1)} ${+y.toFixed(1)}`;
