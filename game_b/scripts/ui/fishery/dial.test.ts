import { expect, test } from "vitest";
import { arcsOf, beyondHeart, isWithin } from "./dial";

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

test.each([2, 15, 22.5])(
  "turning %f degrees a frame, the automatic player hits each arc in its first round",
  (turn) => {
    for (const area of [30, 300])
      for (const arc of arcsOf(area)) {
        const angles = Array.from({ length: 360 / turn }, (_, frame) => 94 + frame * turn);
        const hits = angles.flatMap((angle) => {
          const beyond = beyondHeart(arc, angle, turn);
          return beyond === null ? [] : isWithin(arc, angle - beyond);
        });
        expect(new Set(hits)).toEqual(new Set([true]));
      }
  },
);
