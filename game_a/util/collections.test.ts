import { expect, test } from "vitest";
import { seededRandom, setRandomSource } from "#engine/time";
import { Snippet } from "./globals";

const weighted = (...weights: number[]) => weights.map((weight, id) => ({ id, weight }));

test.each([
  [[0, 2, -1, 3], 0, 1],
  [[0, 2, -1, 3], 0.4, 1],
  [[0, 2, -1, 3], 0.41, 3],
  [[1, 1, 0], 0.999, 1],
  [[0, 0], 0.5, undefined],
])("of the weights %j, the draw %d takes number %s", (weights, draw, id) => {
  setRandomSource(() => draw);
  expect(Snippet.pickByWeight(weighted(...weights))?.id).toBe(id);
});

test("draws of several end when nothing is left, and only one kind takes from the caller's list", () => {
  setRandomSource(seededRandom(1));
  const [letters, entries] = [["a", "b", "c"], weighted(1, 0, 5)];
  expect(Snippet.pickRandomItems(letters, 5).sort()).toEqual(["a", "b", "c"]);
  expect(Snippet.pickRandomByArrWeightCount(letters, [1, 0, 5], 5).sort()).toEqual(["a", "c"]);
  expect(Snippet.pickRandomItemsByWeight(entries, 5)).toHaveLength(2);
  expect([letters, entries]).toEqual([["a", "b", "c"], [{ id: 1, weight: 0 }]]);
});

test.each([
  [0, 0],
  [2, 2],
  [3, 3],
  [9, 3],
])("%d points go to %d of three keys", (points, keys) => {
  const values = Object.values(Snippet.randomAttrPoints({ a: 7, b: 7, c: 7 }, points));
  expect([values.reduce((sum, value) => sum + value), values.filter(Boolean).length]).toEqual([points, keys]);
});

test("every order of a shuffle, and every face of a die, comes up about equally often", () => {
  setRandomSource(seededRandom(2));
  for (const draw of [() => Snippet.fisherYatesShuffle([1, 2, 3]).join(), () => Snippet.randomInt(1, 6)]) {
    const draws = Array.from({ length: 6000 }, () => String(draw()));
    const shares = [...new Set(draws)].map((one) => Snippet.getArrEleCount(draws, one) / 1000);
    expect(shares).toEqual(Array(6).fill(expect.closeTo(1, 0.7)));
  }
});

test.each<[(list: number[]) => unknown, number[]]>([
  [(list) => Snippet.arrAdd(list, 3), [1, 2, 1, 3]],
  [(list) => Snippet.arrAdd(list, 3, true), [3, 1, 2, 1]],
  [(list) => Snippet.arrAdd(list, 4, true), [4, 1, 2, 1, 3]],
  [(list) => Snippet.arrReplace(list, 1, 9), [9, 2, 1, 3]],
  [(list) => Snippet.arraySwitchEle(list, 1, 3), [3, 2, 1, 1]],
  [(list) => Snippet.arraySwitchEle(list, 1, 4), [1, 2, 1, 3]],
  [(list) => Snippet.arraySetEleIndex(list, 2, 2), [1, 1, 2, 3]],
  [(list) => Snippet.ArrRemoveEles(list, 1, 3), [2]],
  [(list) => Snippet.arraySame(list, [3, 2, 2, 1]), [1, 2, 3]],
])("%s in place", (change, result) => {
  const list = [1, 2, 1, 3];
  change(list);
  expect(list).toEqual(result);
});

test("a clone keeps classes, accessors, shared parts and cycles", () => {
  class Stone {
    self = this;
    cracks = [{ depth: 1 }];
    deepest = this.cracks[0];
  }
  const stone = Object.defineProperty(new Stone(), "costly", { get: () => expect.unreachable() });
  const clone = Snippet.deepCloneWithPrototype(stone);
  clone.cracks.push({ depth: 2 });
  expect([clone instanceof Stone, "costly" in clone, clone.self === clone]).toEqual([true, true, true]);
  expect([clone.deepest === clone.cracks[0], clone.cracks.length, stone.cracks.length]).toEqual([true, 2, 1]);
});
