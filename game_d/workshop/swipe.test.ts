import { expect, test } from "vitest";
import { Cut, cutOf, getrotation } from "./swipe";

test.each([
  // The swipe's x and y, its direction in degrees, and the resulting cut.
  [0, 0, 0, Cut.Level],
  [-5, 0, 180, Cut.Level],
  [0, -5, -90, Cut.Upright],
  [0, 5, 90, Cut.Upright],
  [5, 5, 45, Cut.Falling],
  [-5, -5, 225, Cut.Falling],
  [-5, 5, 135, Cut.Rising],
  [5, -5, -45, Cut.Rising],
])("a swipe by %i, %i has a direction of %i degrees", (x, y, degrees, cut) => {
  const direction = getrotation({ x: 100, y: 100 }, { x: 100 + x, y: 100 + y });
  expect([direction, cutOf(direction)]).toEqual([degrees, cut]);
});

test("directions between two cuts select the diagonal one", () => {
  expect([10, 80, 100, 170].map(cutOf)).toEqual([Cut.Falling, Cut.Falling, Cut.Rising, Cut.Rising]);
});
