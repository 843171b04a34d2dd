/*
 * Checks the geometry, vector and number helpers through the collected objects `Snippet` and
 * `GameUtils`, as callers reach them. Pure functions run from tables of arguments and results,
 * many of them at borders, where touching, wrapping or a zero length decides the outcome. The
 * spring is stepped in a loop instead, because it carries its velocity from one call to the next.
 */
import { expect, test } from "vitest";
import { Rect, Vec3 } from "#engine/math";
import { GameUtils, Snippet } from "./globals";

const { loopValue, loopValuef, irange, isCircleInFan, lineSegmentsIntersect, rectOverLap, rectContain } = Snippet;
const { signedAngle, slerp, rotateDirXZ, reflect, clampMagnitude, bezier, bezier3, bezierDir } = GameUtils;

const v = (x = 0, y = 0, z = 0) => new Vec3(x, y, z);
/**
 * Accepts differences below 0.005 in each coordinate, for results that pass through sines, roots
 * or divisions.
 */
const near = (x = 0, y = 0, z = 0) => ({ x: expect.closeTo(x), y: expect.closeTo(y), z: expect.closeTo(z) });
const EIGHTH = Math.PI / 4;

// In the fan rows, a circle at (5, 4.5) fails because its centre is only about 0.35 from the 45°
// edge, less than its radius of 1. Swapping the two edges selects the other 270°, which contains
// (-5, 0). Parallel segments divide 0 by 0, and NaN fails both comparisons. `bezier` clamps a
// share of 2 to 1 and so ends at its last point.
test.each<[(...args: never[]) => unknown, unknown[], unknown]>([
  [loopValue, [-1, 0, 9], 9],
  [loopValue, [10, 1, 9], 1],
  [loopValuef, [360, 0, 360], 360],
  [loopValuef, [720, 0, 360], 0],
  [loopValuef, [-90, 0, 360], 270],
  [irange, [3], [0, 1, 2]],
  [irange, [1.5, 3.2], [1, 2, 3, 4]],
  [irange, [5, 1], []],
  [Snippet.toSafeInt, [1.23000001], 1.23],
  [Snippet.toSafeInt, [1.2345], 1.2345],
  [Snippet.HslToRgb, [1 / 3, 1, 0.75], { r: 128, g: 255, b: 128, a: 255 }],
  [isCircleInFan, [5, 0, 1, 0, 0, 10, -EIGHTH, EIGHTH], true],
  [isCircleInFan, [9.5, 0, 1, 0, 0, 10, -EIGHTH, EIGHTH], false],
  [isCircleInFan, [5, 4.5, 1, 0, 0, 10, -EIGHTH, EIGHTH], false],
  [isCircleInFan, [-5, 0, 1, 0, 0, 10, -EIGHTH, EIGHTH], false],
  [isCircleInFan, [-5, 0, 1, 0, 0, 10, EIGHTH, -EIGHTH], true],
  [lineSegmentsIntersect, [0, 0, 4, 0, 1, -1, 1, 3], true],
  [lineSegmentsIntersect, [0, 0, 4, 0, 4, -1, 4, 3], false],
  [lineSegmentsIntersect, [0, 0, 4, 0, 1, 1, 1, 3], false],
  [lineSegmentsIntersect, [0, 0, 4, 0, 1, 0, 3, 0], false],
  [rectOverLap, [new Rect(0, 0, 2, 2), new Rect(2, 0, 2, 2)], false],
  [rectOverLap, [new Rect(0, 0, 2, 2), new Rect(1, 1, 2, 2)], true],
  [rectContain, [new Rect(0, 0, 2, 2), new Rect(0, 0, 2, 2)], true],
  [signedAngle, [v(1), v(0, 0, 2), v(0, 1)], -90],
  [signedAngle, [v(1), v(-1), v(0, 1)], 0],
  [rotateDirXZ, [v(1), 90], near(0, 0, -1)],
  [slerp, [v(1), v(3), 0.5], near(2)],
  [slerp, [v(1), v(0, 3), 0.5], near(Math.SQRT2, Math.SQRT2)],
  [slerp, [v(0, 1), v(0, -1), 0.5], near(1)],
  [reflect, [v(3, -4), v(0, 2)], near(0.6, 0.8)],
  [clampMagnitude, [v(6, 8), 5], near(3, 4)],
  [clampMagnitude, [v(), 0], near()],
  [bezier, [v(), v(1, 2), v(2), 2], near(2)],
  [bezier3, [v(), v(0, 8), v(8, 8), v(8), 0.25], near(1.25, 4.5)],
  [bezierDir, [v(), v(1, 2), v(2), 0.5], near(1)],
])("%o of %j", (measure, args, result) => {
  expect(measure(...(args as never[]))).toEqual(result);
});

// The box spans 2 to 4 on both axes. With direction (1, 0.2), the ray is within its x range for 2
// to 4 and within its y range for 10 to 20; these don't overlap, so no reach is enough.
test.each([
  ["through it", v(), v(1, 1), 10, true],
  ["too short", v(), v(1, 1), 1.9, false],
  ["beside it", v(), v(1, 0.2), 100, false],
  ["away from it", v(), v(-1, -1), 10, false],
  ["from inside", v(3, 3), v(0, 1), 0, true],
  ["along its edge", v(0, 2), v(1), 10, true],
  ["level, below it", v(0, 1), v(1), 10, false],
])("a ray %s", (_, origin, direction, reach, hits) => {
  expect(Snippet.raycastToBox(origin, direction, reach, new Rect(2, 2, 2, 2))).toBe(hits);
});

// Height is dropped before measuring, so (5, 9) counts as 5 away. The centre has no direction, and
// its angle counts as 0. The point (2, 0, 2.1) is about 46.4° off, just over the 45° allowed.
test.each([
  ["the centre", v(), true],
  ["high above the rim", v(5, 9), true],
  ["on the edge", v(2, 0, -2), true],
  ["past the edge", v(2, 0, 2.1), false],
  ["too far", v(5.1), false],
  ["straight behind", v(-1), false],
])("a sector and %s", (_, point, inside) => {
  expect(GameUtils.isInSector(v(), point, 5, 45, v(1), v(0, 1))).toBe(inside);
});

test("a damped follower keeps to its top speed, arrives, and never passes its target", () => {
  const [at, velocity] = [v(), v()];
  // `at` is both input and output, so x has to be read after each step. Entry 59 is the position
  // after one second, when a top speed of 5 allows less than 5 units.
  const way = Array.from({ length: 300 }, () => GameUtils.smoothDamp(at, v(10), velocity, 0.2, 5, 1 / 60, at).x);
  expect(way[59]).toBeLessThan(5);
  expect(at.x).toBeCloseTo(10);
  // Unchecked, this speed would carry the step to about 21.7. The target is returned instead, and
  // `rushing` is reset to zero in place.
  const rushing = v(900);
  expect([GameUtils.smoothDamp(v(9), v(10), rushing, 0.2, 5, 1 / 60), rushing]).toEqual([v(10), v()]);
});
