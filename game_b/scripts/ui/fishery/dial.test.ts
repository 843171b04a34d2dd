import { expect, test } from "vitest";
import { arcsOf, heartOf, isWithin } from "./dial";

test.each([
  [300, 350, 0],
  [300, 322.5, 0],
  [300, 37.5, 0],
  [300, 40, -1],
  [300, 52.5, 1],
  [300, 720 + 127.5, 1],
  [40, 5, 0],
  [40, 5.1, -1],
  [40, 270, 3],
  [40, 276, -1],
])("targets of %i degrees, pointer at %f: arc %i", (area, angle, arc) => {
  expect(arcsOf(area).findIndex((one) => isWithin(one, angle))).toBe(arc);
});

test("the automatic player aims within the narrowest arc", () => {
  for (const area of [30, 300])
    for (const arc of arcsOf(area)) {
      const { start, end } = heartOf(arc);
      expect([start, end].every((angle) => isWithin(arc, angle + 360))).toBe(true);
    }
});
