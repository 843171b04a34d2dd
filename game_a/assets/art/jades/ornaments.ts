/*
 * Describes two carvings as plain data: outlines in `forms` and lines in `cuts`, each followed by
 * its numbers. Coordinates lie around the origin, and repeated parts are placed through small
 * local helpers. A form and the cuts on it share a helper, so they stay aligned when its numbers
 * change.
 */
import { around, blob, curve, mirrored, oval, stalk, symmetric, turned } from "#art/kit";
import type { Carving, Cut, Form } from "./carving";

/** A hairpin with a plum blossom. */
export function hairpin(): Carving {
  // Petals, their cuts and the heart all get their position here, so changing 46, -46 moves the
  // whole blossom.
  const fromHeart = (degrees: number, far: number) => around(46, -46, far, degrees);
  // Five petals, 360 / 5 = 72 degrees apart.
  const petals = [0, 72, 144, 216, 288];
  const pin = stalk([-92, 92, 1.2, -60, 60, 5, 0, 0, 7, 40, -40, 8]);
  const leaf = blob([16, -18, 30, 2, 26, 22, 8, 34, 4, 12]);
  return {
    forms: [
      [pin, 10, 7],
      [leaf, 9, 9, 3],
      ...petals.map((degrees): Form => [oval(...fromHeart(degrees, 26.7), 21.2), 13, 17, 6]),
      [oval(...fromHeart(0, 0), 10), 9, 9, 18],
    ],
    cuts: [
      [curve([10, 28, 16, 8, 24, -8]), 1.8, 2.6],
      ...petals.map((degrees): Cut => [curve([...fromHeart(degrees, 14), ...fromHeart(degrees, 30)]), 1.8, 2.4]),
    ],
  };
}

/** A ruyi: a curved handle with a large cloud, a knot and a small cloud. */
export function sceptre(): Carving {
  const cloud = symmetric([0, -40, 15, -36, 20, -22, 34, -31, 52, -21, 56, 2, 44, 18, 26, 18, 18, 8, 8, 18, 0, 22]);
  const curls = mirrored(curve([8, 2, 22, 6, 33, -1, 32, -13, 22, -16, 17, -8, 23, -4]));
  const atHead = (outline: string) => turned(outline, 24, 34, -50, 1.1);
  const atFoot = (outline: string) => turned(outline, 196, -62, 74, 0.5);
  // The offset -14, 22 is also the fourth point of the handle, so the knot sits on it.
  const atKnot = (outline: string) => turned(outline, -50, -14, 22);
  return {
    forms: [
      [stalk([-62, 76, 9, -46, 66, 9, -30, 42, 9, -14, 22, 9, 8, 8, 9, 26, -12, 9, 32, -40, 10]), 12, 9],
      [atKnot(oval(0, 0, 19, 15)), 9, 9, 8],
      [atFoot(cloud), 14, 10, 3],
      [atHead(cloud), 18, 15, 6],
    ],
    cuts: [
      [atHead(curls), 4.4, 5],
      [atFoot(curls), 3, 3],
      [atKnot(oval(0, 0, 11, 8)), 2.4, 3],
      [curve([-50, 64, -36, 46, -26, 34]), 2, 2.4],
      [curve([2, 12, 18, -2, 27, -18]), 2, 2.4],
    ],
  };
}
