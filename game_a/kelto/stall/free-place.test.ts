import { expect, test } from "vitest";
import { Rect } from "#engine/math";
import { seededRandom, setRandomSource } from "#engine/time";
import type { SellJadeData } from "../record";
import { boxesOf, findFreePlace } from "./free-place";

test("carvings and their price tags don't cover each other while there is room", () => {
  setRandomSource(seededRandom(3));
  const cloth = new Rect(0, 0, 650, 820);
  const taken: Rect[] = [];
  for (const scale of [0.6, 0.6, 0.36, 0.36, 0.3, 0.12, 0.12, 0.12]) {
    const jade = { type: "pingan", jadeWorld: { scale } } as SellJadeData;
    const boxes = boxesOf(jade, findFreePlace(jade, cloth.center, cloth, taken));
    expect(boxes.filter((box) => taken.some((other) => box.overlaps(other)))).toEqual([]);
    expect(boxes.flatMap(({ corners }) => corners).every((corner) => cloth.contains(corner))).toBe(true);
    taken.push(...boxes);
  }
});
