import { Blank, type Silhouette, sliceX, THINNEST } from "./blank";
import { DESIGNS } from "./designs";
import { type HeadShape, mountedHead, reaches } from "./grind-heads";
import { MODELS } from "./models";
import { heightAt } from "./outline";
import { StepGuide } from "./step-guide";

export const FULL_COUNT = 200;

/**
 * What the heads can actually produce from a model's design. Everything that is shown and scored is derived from this.
 */
export interface Plan {
  readonly blade: Silhouette;
  readonly guides: readonly StepGuide[];
}

const plans = new Map<string, Plan>();

export function planOf(modelIndex: number, count = FULL_COUNT): Plan {
  const key = `${modelIndex}/${count}`;
  if (!plans.has(key)) plans.set(key, makePlan(modelIndex, count));
  return plans.get(key)!;
}

function makePlan(modelIndex: number, count: number): Plan {
  const model = MODELS[modelIndex];
  const design = DESIGNS[modelIndex];
  const { hasWood } = new Blank(model, count);
  const full = model.WoodHeight;
  const along = (height: (x: number) => number) =>
    hasWood.map((wood, k) => (wood ? Math.min(full, height(sliceX(k, count))) : -Infinity));

  // Both sides as they face the head, which means that the underside is turned upside down.
  const drawn = [along((x) => heightAt(design.top, x)), along((x) => full - heightAt(design.under ?? [[0, 0]], x))];
  const ground = [along(() => full), along(() => full)];
  const guides = design.steps.map(([from, to, rough = -Infinity], step) => {
    const side = model.FlipStep > 0 && step >= model.FlipStep ? 1 : 0;
    const head = mountedHead(model.LevelRecipe[step]);
    const stroke = closestCut(head, drawn[side]);
    const before = ground[side];
    const isWorked = (k: number) => sliceX(k, count) <= from && sliceX(k, count) >= to;
    ground[side] = before.map((height, k) => (isWorked(k) ? Math.min(height, Math.max(rough, stroke[k])) : height));
    return new StepGuide(before, ground[side], head.reach);
  });
  const [top, under] = ground;
  return {
    blade: standingWood(
      top,
      under.map((height) => full - height),
      hasWood,
    ),
    guides,
  };
}

/** The surface that is left if a head moves along an outline as closely as possible without cutting into it. */
function closestCut(head: HeadShape, outline: readonly number[]): number[] {
  const count = outline.length;
  const cut = outline.map(() => Infinity);
  for (let place = -260; place <= 260; place++) {
    const x = place / 200;
    const under = [...outline.keys()].filter((k) => reaches(head, x - sliceX(k, count)));
    const depthAt = (k: number) => head.depth(x - sliceX(k, count));
    const shaft = Math.max(...under.map((k) => outline[k] + depthAt(k)));
    for (const k of under) cut[k] = Math.min(cut[k], shaft - depthAt(k));
  }
  return cut;
}

/** The blade ends where the two sides meet. Wood beyond that point would have broken off. */
function standingWood(top: number[], low: number[], hasWood: readonly boolean[]): Silhouette {
  const end = hasWood.findLastIndex((wood, k) => wood && top[k] - low[k] <= THINNEST);
  const standing = (side: number[]) => side.map((height, k) => (hasWood[k] && k > end ? height : 0));
  return { top: standing(top), low: standing(low) };
}
