/*
 * Checks the order of the models, the limits for winning and whether simulated players can finish
 * every model. A plan supplies the blade and one guide for each step; a hand turns what it sees
 * into shaft positions, and the blank is ground at these. The guide then tells whether marked wood
 * is left. The same blank passes through all steps of a model, so they must run in order, with the
 * turn before the step that needs it.
 */
import { describe, expect, test } from "vitest";
import { clamp } from "#engine/math";
import { seededRandom } from "#engine/time";
import { GuidedHand, grindByGuide, type Sight } from "./guided-hand";
import {
  Blank,
  LevelTarget,
  MODELS,
  modelOfLevel,
  mountedHead,
  planOf,
  scoreOf,
  UNITS_PER_PIXEL,
  WINNING_SCORE,
} from "./index";
import { FIXED_TARGETS, plannedHeights } from "./level-target";

/** Points per unit on a phone that is 390 points wide. */
const POINTS = 390 / 750 / UNITS_PER_PIXEL;

test("levels use the models in order, and every third level has a key", () => {
  const order = [1, 2, 5, 3, 4, 10, 6, 7, 15, 8, 9, 20, 11, 12, 5, 13, 14, 10, 16, 17, 15, 18, 19, 20];
  expect(order.map((_, index) => modelOfLevel(index + 1))).toEqual(order);
  // Level 27 is the ninth key level, and 9 % 4 = 1 gives model 5. For level 36, 12 % 4 = 0 is
  // replaced by 4, which gives model 20.
  expect([27, 36].map(modelOfLevel)).toEqual([5, 20]);
  // Level 25 is the first that draws at random, from the 16 models that aren't multiples of 5.
  // With 600 draws it is very unlikely that one of them is missing.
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
      // A 0 would mean that the earlier steps had already removed all the wood that this step's
      // guide marks.
      expect(strokes).not.toContain(0);
      expect(blank.isRuined).toBe(false);
      expect(error).toBeLessThan(0.2);
    }
    // Six stage pixels keep the head 0.018 units above the line, so more wood remains and the
    // permitted error is larger.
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
      // The loop stops short of `end`, so this last cut puts the head exactly there.
      blank.grind(head, { x: end, y });
    };
    // Head 4 is flat and extends 0.3 below its shaft, so this pass leaves at most 0.33, and the
    // passes at 0.55 leave 0.25.
    grindUpTo(1.2, 0.63);
    // The shaft's x at which the head's side towards the tip reaches -0.24, here -0.4775.
    const edge = -0.24 - head.reach;
    grindUpTo(edge - 0.15, 0.55);
    expect(guide.istouch(blank)).toBe(true);
    grindUpTo(edge - 0.07, 0.55);
    expect(guide.istouch(blank)).toBe(false);
  },
);

/** Grinds like a player who is inaccurate, stops early, and moves so fast that the head cuts corners. */
function grindClumsily(sight: Sight, chance: () => number): void {
  const way = new GuidedHand({ distance: 9 * chance(), tremble: 5 * chance(), seed: 1 + 1e6 * chance() }).stroke(sight);
  const xs = way.map(({ x }) => x);
  const [from, to] = [Math.min(...xs), Math.max(...xs)];
  // At most half the width is left out at each end, so `start` can't pass `end`.
  const early = () => Math.min(0.12 * chance(), (to - from) / 2);
  const [start, end, pace] = [from + early(), to - early(), 1 + Math.floor(4 * chance())];
  // Keeps one of every 1 to 4 frames. Clamping x instead of dropping places keeps the movements
  // down and up at the ends.
  const places = way.filter((_, frame) => frame % pace === 0).map(({ x, y }) => ({ x: clamp(x, start, end), y }));
  // Joins each place to the one before by a straight line, which is what cuts the corners. The
  // first place has none before it, so it is passed twice: `grind` skips the first of several
  // positions.
  for (const [index, shaft] of places.entries()) sight.blank.grind(sight.head, places[index - 1] ?? shaft, shaft);
}

test.each(MODELS.map((_, index) => index + 1))(
  "a step of model %i isn't kept open by wood that a clumsy player can't see, and the hint's stroke finishes it",
  (number) => {
    const model = MODELS[number - 1];
    const { blade, guides } = planOf(number - 1);
    for (let seed = 1; seed <= 4; seed++) {
      const chance = seededRandom(seed);
      const blank = new Blank(model, blade.top.length);
      for (const [step, guide] of guides.entries()) {
        if (step > 0 && step === model.FlipStep) blank.turnOver();
        const sight = { blank, head: mountedHead(model.LevelRecipe[step]), guide, blade };
        for (let strokes = 0; strokes < 3; strokes++) {
          grindClumsily(sight, chance);
          for (const { slices, area } of guide.patches(blank)) {
            // A slice is 2 / count units wide, about 1.7 points with 200 slices. The area divided
            // by the number of slices is the mean height.
            const [wide, high] = [(POINTS * 2 * slices.length) / blank.count, (POINTS * area) / slices.length];
            expect(Math.min(wide, high, Math.sqrt(wide * high) - 2), `${wide} x ${high} points`).toBeGreaterThan(5);
          }
        }
        // One stroke without distance or tremble must clear whatever the clumsy strokes left.
        for (const shaft of new GuidedHand().stroke(sight)) blank.grind(sight.head, shaft);
        expect(guide.istouch(blank), `step ${step + 1}, seed ${seed}`).toBe(false);
      }
    }
  },
);

test.each(MODELS.map((_, index) => index + 1))("a clumsy player leaves no stumps on model %i", (number) => {
  const model = MODELS[number - 1];
  const { blade, guides } = planOf(number - 1);
  for (let seed = 1; seed <= 6; seed++) {
    const chance = seededRandom(seed);
    const blank = new Blank(model, blade.top.length);
    for (const [step, guide] of guides.entries()) {
      if (step > 0 && step === model.FlipStep) blank.turnOver();
      const sight = { blank, head: mountedHead(model.LevelRecipe[step]), guide, blade };
      for (let strokes = 0; guide.istouch(blank); strokes++)
        if (strokes < 12) grindClumsily(sight, chance);
        else for (const shaft of new GuidedHand().stroke(sight)) blank.grind(sight.head, shaft);
      guide.breakCrumbs(blank);
    }
    const { top, low } = blank.silhouette;
    // Both outlines use the coordinates from before the turn, so they can be compared directly.
    // Wood from 0.1 to 0.32 around a blade from 0.1 to 0.3 has an excess of 0.02, about 3.5
    // points. Where the blade has no wood, half the remaining thickness counts.
    const excess = top.map((height, k) =>
      blade.top[k] > blade.low[k] ? Math.max(height - blade.top[k], blade.low[k] - low[k]) : (height - low[k]) / 2,
    );
    expect(Math.max(...excess) * POINTS, `points of wood on one side of the blade, seed ${seed}`).toBeLessThan(7);
  }
});

test("the displayed blades match the fixed target values", () => {
  for (const [number, row] of Object.entries(FIXED_TARGETS)) {
    // Calls `plannedHeights` directly, because `LevelTarget` would return the fixed row itself for
    // these models.
    const misses = plannedHeights(Number(number) - 1).map((height, sample) => Math.abs(height - row[sample]));
    expect(Math.max(...misses), `model ${number}`).toBeLessThan(0.035);
  }
  expect([LevelTarget(1)[0], LevelTarget(10)[0], LevelTarget(12)[5], LevelTarget(18)[9]]).toEqual([0, 0, 0, 0.37]);
});

test.each([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])("level %i is won by a hand that trembles by 10 pixels", (level) => {
  for (const seed of [1, 2, 3]) {
    // Ten pixels are 0.03 units to each side. `modelOfLevel` counts from 1, but `grindByGuide`
    // takes an index.
    const { error } = grindByGuide(modelOfLevel(level) - 1, { tremble: 10, seed });
    expect(scoreOf(level, error)).toBeGreaterThanOrEqual(WINNING_SCORE);
  }
});
