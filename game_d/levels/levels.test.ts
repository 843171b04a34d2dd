import { describe, expect, test } from "vitest";
import { clamp } from "#engine/math";
import { GuidedHand, grindByGuide } from "./guided-hand";
import { Blank, LevelTarget, MODELS, modelOfLevel, mountedHead, planOf, scoreOf, WINNING_SCORE } from "./index";
import { FIXED_TARGETS, plannedHeights } from "./level-target";

test("levels use the models in order, and every third level has a key", () => {
  const order = [1, 2, 5, 3, 4, 10, 6, 7, 15, 8, 9, 20, 11, 12, 5, 13, 14, 10, 16, 17, 15, 18, 19, 20];
  expect(order.map((_, index) => modelOfLevel(index + 1))).toEqual(order);
  expect([27, 36].map(modelOfLevel)).toEqual([5, 20]);
  const drawn = new Set(Array.from({ length: 600 }, () => modelOfLevel(25)));
  expect(drawn).toEqual(new Set(order.filter((model) => model % 5 > 0)));
});

test.each([
  [2, 8],
  [10, 1.6],
  [20, 1.33],
  [100, 1],
  [900, 0.4],
])("level %i is won up to an error of %f", (level, error) => {
  expect(scoreOf(level, error)).toBeGreaterThanOrEqual(WINNING_SCORE);
  expect(scoreOf(level, error + 0.01)).toBeLessThan(WINNING_SCORE);
});

describe.each(MODELS.map((_, index) => index + 1))("model %i", (number) => {
  const index = number - 1;

  test("needs grinding in every step, and can be ground well with its guides only", () => {
    expect(planOf(index).guides).toHaveLength(MODELS[index].LevelRecipe.length);
    for (const count of [200, 100]) {
      const { error, strokes, blank } = grindByGuide(index, {}, count);
      expect(strokes).not.toContain(0);
      expect(blank.isRuined).toBe(false);
      expect(error).toBeLessThan(0.2);
    }
    expect(grindByGuide(index, { distance: 6 }).error).toBeLessThan(0.8);
  });
});

test.each([200, 100])(
  "a step is finished when only wood that the head hides is left at an edge (%i slices)",
  (count) => {
    const [, guide] = planOf(0, count).guides;
    const head = mountedHead(4);
    const blank = new Blank(MODELS[0], count);
    const grindUpTo = (end: number, y: number) => {
      for (let x = -1.2; x < end; x += 0.02) blank.grind(head, { x, y });
      blank.grind(head, { x: end, y });
    };
    grindUpTo(1.2, 0.63);
    const edge = -0.24 - head.reach;
    grindUpTo(edge - 0.15, 0.55);
    expect(guide.istouch(blank)).toBe(true);
    grindUpTo(edge - 0.07, 0.55);
    expect(guide.istouch(blank)).toBe(false);
  },
);

test.each([4, 7, 11, 12, 14, 20])(
  "the steps of model %i are finished by strokes that stop a little early",
  (number) => {
    const model = MODELS[number - 1];
    const { blade, guides } = planOf(number - 1);
    const blank = new Blank(model, blade.top.length);
    for (const [step, guide] of guides.entries()) {
      if (step > 0 && step === model.FlipStep) blank.turnOver();
      const head = mountedHead(model.LevelRecipe[step]);
      const way = new GuidedHand({ distance: 3 }).stroke({ blank, head, guide, blade });
      const xs = way.map(({ x }) => x);
      const early = Math.min(0.07, (Math.max(...xs) - Math.min(...xs)) / 4);
      const [from, to] = [Math.min(...xs) + early, Math.max(...xs) - early];
      for (const { x, y } of way) blank.grind(head, { x: clamp(x, from, to), y });
      expect(guide.istouch(blank), `step ${step + 1}`).toBe(false);
    }
  },
);

test("the displayed blades match the fixed target values", () => {
  for (const [number, row] of Object.entries(FIXED_TARGETS)) {
    const misses = plannedHeights(Number(number) - 1).map((height, sample) => Math.abs(height - row[sample]));
    expect(Math.max(...misses), `model ${number}`).toBeLessThan(0.035);
  }
  expect([LevelTarget(1)[0], LevelTarget(10)[0], LevelTarget(12)[5], LevelTarget(18)[9]]).toEqual([0, 0, 0, 0.37]);
});

test.each([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])("level %i is won by a hand that trembles by 10 pixels", (level) => {
  for (const seed of [1, 2, 3]) {
    const { error } = grindByGuide(modelOfLevel(level) - 1, { tremble: 10, seed });
    expect(scoreOf(level, error)).toBeGreaterThanOrEqual(WINNING_SCORE);
  }
});
