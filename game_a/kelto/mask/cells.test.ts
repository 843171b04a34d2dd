import { expect, test } from "vitest";
import { findValidCells } from "./cells";
import { walkHoles } from "./hole-walk";
import { findLoose } from "./loose-skin";
import { PaintedCells } from "./painted-cells";
import { alphaAt, blankPixels, estimateFillRateFromPixels, shrinkMask, stampCircleOnPixels } from "./pixels";

const CANVAS = { width: 512, height: 341 };

function disc(x: number, y: number, radius: number) {
  const pixels = blankPixels(100, 100);
  stampCircleOnPixels(pixels, x, y, radius);
  return pixels;
}

test("a shape that fills its frame leaves a border of two cells", () => {
  expect(findValidCells(disc(50, 50, 99), CANVAS, 128, 26).totalValid).toBe(124 * 124);
});

test("paint in the corner of a cell affects the price, but not the fill rate", () => {
  const cells = findValidCells(disc(50, 50, 99), CANVAS, 10, 26);
  const { anywhere, middles } = new PaintedCells(cells, disc(30, 20, 0)).catchUp();
  expect([anywhere.indexOf(1), middles]).toEqual([23, 0]);
});

test("holes are only in valid cells, and the same seed gives the same holes", () => {
  const cells = findValidCells(disc(25, 25, 15), CANVAS, 128, 26);
  const walk = walkHoles(cells, CANVAS, 200, 9);
  expect([walk.radius, walk.step]).toEqual([expect.closeTo(3.41), expect.closeTo(4.774)]);
  expect(walk.edgeRetries).toBeGreaterThan(0);
  for (const { x, y } of walk.holes) expect(Math.hypot(x / 5.12 - 25.5, y / 3.41 - 74.5)).toBeLessThan(15);
  expect(walkHoles(cells, CANVAS, 200, 9)).toEqual(walk);
  expect(walkHoles(cells, CANVAS, 200, 10).holes[0]).not.toEqual(walk.holes[0]);
});

test("a smaller copy has the same opaque areas", () => {
  const small = shrinkMask(disc(20, 70, 15), 0.4)!;
  expect([small.width, alphaAt(small, 8, 28), alphaAt(small, 8, 11)]).toEqual([40, 255, 0]);
  expect(estimateFillRateFromPixels(small)).toBeCloseTo(Math.PI * 0.15 ** 2, 1);
});

test("islands and thin strips of skin are loose, thick pieces hold", () => {
  const n = 40;
  const rect = (left: number, top: number, width: number, height: number) =>
    Array.from({ length: width * height }, (_, at) => (top + Math.floor(at / width)) * n + left + (at % width));
  const [block, strip, island] = [rect(5, 5, 12, 12), rect(17, 9, 12, 3), rect(20, 25, 6, 6)];
  const looseOf = (cells: number[], largest: number) => {
    const skin = new Uint8Array(n * n);
    for (const cell of cells) skin[cell] = 1;
    return findLoose(skin, n, largest).sort((one, other) => one - other);
  };
  expect(looseOf([...block, ...strip, ...island], 40)).toEqual([...strip, ...island]);
  expect(looseOf([...block, ...island], 30)).toEqual([]);
});
