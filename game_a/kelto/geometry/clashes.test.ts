/*
 * Checks which spots are reported for a carving that touches a crack, the edge or a neighbour.
 */
import { expect, test } from "vitest";
import { findClashes } from "./clashes";
import { boxAround } from "./polygons";

const box = (x: number, y: number, width: number, height = width) =>
  boxAround([
    { x, y },
    { x: x + width, y: y + height },
  ]);
const ground = { outline: box(0, 0, 200), deepCracks: [box(100, 100, 4, 20)], gap: 10 };
/**
 * Ends at x = 40, so the carving at 46 is only 6 away. Widening moves each corner 5 along its
 * diagonal, about 3.5 in x, and the two then overlap near 43.
 */
const neighbour = box(10, 150, 30);

test.each([
  ["that fits", box(10, 10, 30), []],
  ["on a crack", box(90, 90, 60), [{ x: 102, y: 110 }]],
  ["that a crack only crosses", box(80, 108, 60, 4), [{ x: 102, y: 110 }]],
  ["over the edge", box(180, 10, 30), [{ x: 210, y: expect.any(Number) }]],
  ["too near its neighbour", box(46, 160, 10), [{ x: expect.closeTo(43, -1), y: expect.closeTo(165, -1) }]],
])("marks a carving %s", (_, carving, spots) => {
  expect(findClashes([carving], [neighbour], ground)).toMatchObject(spots);
});
