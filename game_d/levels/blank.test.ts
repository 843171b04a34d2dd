/*
 * Checks how a blank changes when heads grind it, cut through it or work on its other side. Each
 * test builds its own block, moves a head to exact shaft positions and reads the heights, contacts
 * or outline. The order of calls within a test matters, since every cut starts from the wood that
 * the previous one left.
 */
import { expect, test } from "vitest";
import { Blank, mountedHead } from "./index";

/**
 * The length of 2 puts wood in every slice. With 200 slices, slice k is at x = 1 - k / 100, so
 * slice 100 is in the middle.
 */
const block = (count = 200) => new Blank({ WoodHeight: 0.5, WoodLength: 2 }, count);
const NARROW = mountedHead(6);
/** Cuts through the blank at `x` only, since the head's reach is reduced to almost zero. */
const cutThroughAt = (blank: Blank, x: number) => blank.grind({ ...NARROW, reach: 0.001 }, { x, y: 0.25 });

test.each([
  // Number of the head, and the heights that it leaves at x = 0.05, 0 and -0.05 if its shaft is at 0.6.
  [1, 0.3101, 0.3075, 0.3049],
  [2, 0.295, 0.27, 0.295],
  [3, 0.435, 0.4625, 0.485],
  [-3, 0.485, 0.4625, 0.435],
  [4, 0.3, 0.3, 0.3],
  [5, 0.4413, 0.415, 0.3887],
  [-5, 0.3887, 0.415, 0.4413],
  [6, 0.35, 0.35, 0.35],
  [7, 0.3567, 0.31, 0.3567],
  [8, 0.2789, 0.275, 0.2789],
])("head %i cuts its own outline", (head, ...heights) => {
  const blank = block();
  blank.grind(mountedHead(head), { x: 0, y: 0.6 });
  expect([95, 100, 105].map((k) => blank.heights[k])).toEqual(heights.map((height) => expect.closeTo(height, 3)));
});

test("wood exactly at the head's edge isn't cut, and wood just below the head is only touched", () => {
  const blank = block();
  blank.grind(NARROW, { x: 0.3, y: 0.6 });
  // Head 6 reaches 0.08, so its edges are at x = 0.38 and 0.22, which are slices 62 and 78.
  expect([62, 63, 77, 78].map((k) => blank.heights[k] < 0.5)).toEqual([false, true, true, false]);

  const brushes = (head: number) => {
    const shape = { ...mountedHead(head), reach: 0.001 };
    // Puts the underside 0.03 above the wood, which is within head 4's margin of 0.05 but outside
    // head 5's 0.02.
    const { contacts } = block().grind(shape, { x: 0, y: 0.53 + shape.depth(0) });
    return [...contacts.values()].map(({ removed }) => removed);
  };
  expect([brushes(4), brushes(5)]).toEqual([[0], []]);
});

test("cutting through removes the side of the tip, whose heights are kept for the score", () => {
  const blank = block();
  expect(cutThroughAt(blank, 1).fallen).toEqual([]);
  expect(blank.brokenlength).toBe(1);

  // The cut is at slice 50. Slice 0 is already gone, so slices 1 to 49 fall and `brokenlength`
  // grows from 1 to 50, exactly a quarter of 200, which isn't ruin yet.
  const [piece] = cutThroughAt(blank, 0.5).fallen;
  expect(piece.top.filter((height) => height > 0)).toHaveLength(49);
  expect(blank.samples.slice(0, 7)).toEqual([0, 0.5, 0.5, 0.5, 0.5, 0, 0.5]);
  expect(blank.silhouette.top.findIndex((height) => height > 0)).toBe(51);
  expect([blank.brokenlength, blank.isRuined]).toEqual([50, false]);

  cutThroughAt(blank, 0.49);
  expect(blank.isRuined).toBe(true);
});

test("after turning over, the flat side is ground towards the surface that was ground before", () => {
  const blank = block(100);
  blank.grind(NARROW, { x: 0, y: 0.55 });
  blank.turnOver();
  expect(blank.surface(50)).toBeCloseTo(0.5);
  blank.grind(NARROW, { x: 0, y: 0.65 });
  const { low, top } = blank.silhouette;
  // The first cut leaves 0.3, so the turned slice starts at 0.2. The second cut lowers its surface
  // to 0.4 and leaves 0.2, which is 0.1 to 0.3 in the block's first position.
  expect([low[50], top[50], blank.heights[50]]).toEqual([0.1, 0.3, 0.2].map((height) => expect.closeTo(height)));
  expect(blank.grind(NARROW, { x: 0, y: 0.455 }).cutThrough).toBe(true);
});
