import { expect, test } from "vitest";
import { caughtBy, drawPeople, roadOf } from "./roads";

test("the charge selects the road", () => {
  expect([0, 0.2, 0.33, 0.5, 0.66, 0.9, 1].map(roadOf)).toEqual([0, 0, 0, 1, 1, 2, 2]);
});

test("one rope catches the nearest to the middle, five catch the first from the left", () => {
  const runners = [40, -500, 210, -40, 900, -200, 380].map((x) => ({ node: { x } }));
  const caught = (ropes: number) => caughtBy(ropes, runners).map(({ node }) => node.x);
  expect([caught(1), caught(5)]).toEqual([[-40], [-500, -200, -40, 40, 210]]);
  expect(caughtBy(1, [])).toEqual([]);
});

test("people run on two roads, in every second place", () => {
  for (let draw = 0; draw < 20; draw++) {
    const isPerson = drawPeople();
    const counts = [0, 1, 2].map((road) => Array.from({ length: 10 }, (_, slot) => isPerson(road, slot)));
    expect(counts.map((slots) => slots.filter(Boolean).length).sort()).toEqual([0, 5, 5]);
    expect(counts.some((slots) => slots[1])).toBe(false);
  }
});
