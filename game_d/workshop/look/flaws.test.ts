import { expect, test } from "vitest";
import { Mesh } from "#engine/space";
import { MODELS, planOf, sliceX } from "../../levels";
import { grindByGuide } from "../../levels/guided-hand";
import { flaws } from "./flaws";

test("only real differences from the intended blade are marked", () => {
  const marked = MODELS.filter((_, index) => flaws(index, grindByGuide(index).blank.silhouette, planOf(index).blade));
  expect(marked).toEqual([]);

  const { blade } = planOf(0);
  const top = blade.top.map((height, k) => (k > 60 && k < 70 ? height - 0.1 : height));
  const { min, max } = flaws(0, { ...blade, top }, blade)!.getComponent(Mesh)!.shape!.bounds;
  expect([min.x, max.x, max.y - min.y]).toEqual([0.305, 0.395, 0.1].map((value) => expect.closeTo(value)));
});

test("a blade that is a little too thick everywhere is marked along its whole edge, although the finger trembled", () => {
  const { silhouette } = grindByGuide(10, { distance: 9, tremble: 3 }).blank;
  const { min, max } = flaws(10, silhouette, planOf(10).blade)!.getComponent(Mesh)!.shape!.bounds;
  expect(max.x - min.x).toBeGreaterThan(1);
});

test("a narrow tooth of a key is marked when it is missing", () => {
  const { blade } = planOf(4);
  const low = blade.low.map((height, k) => (Math.abs(sliceX(k, blade.low.length) - 0.195) < 0.02 ? 0.26 : height));
  const { min, max } = flaws(4, { ...blade, low }, blade)!.getComponent(Mesh)!.shape!.bounds;
  expect(max.y - min.y).toBeGreaterThan(0.1);
});
