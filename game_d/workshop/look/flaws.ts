import type { Node } from "#engine/node";
import { Material, mesh, type Pair, shapes } from "#engine/space";
import { MODELS, type Silhouette, sliceX } from "../../levels";
import { HILTS } from "./hilts";

/**
 * Smaller differences aren't shown: the mean height, and the area. If the whole blade differs by this height, that costs
 * about a tenth of the score; a missing tooth of a key is narrow, but high.
 */
const FLAW = { height: 0.02, area: 0.002 };
/** An unsteady finger leaves waves. They count as one even difference if they are shorter than this. */
const WAVE = 0.12;
/** Nothing hides it, since the wood is thick in some places and sharp in others. */
const RED = new Material({ kind: "unlit", color: 0xff3b24, opacity: 0.5, side: "both", depthTest: false });

/** The heights between which wood is missing, or too much is left. */
interface Gap {
  readonly ends: Pair;
  /** Negative where wood is missing. */
  readonly excess: number;
}

/** A red film over the places where a blade differs from the intended one. Returns null if there are none. */
export function flaws(modelIndex: number, made: Silhouette, intended: Silhouette): Node | null {
  const count = made.top.length;
  const shoulder = HILTS[modelIndex].top - MODELS[modelIndex].BladePosY;
  const [positions, indices]: number[][] = [[], []];
  for (const side of ["top", "low"] as const) {
    const gaps = made.top.map((_, k) => gapOf(made, intended, k, side));
    const isFlaw = gaps.map((_, k) => sliceX(k, count) > shoulder && isDeep(gaps, k));
    for (const [k, { ends }] of gaps.entries()) {
      if (!isFlaw[k] || areaAround(gaps, isFlaw, k) < FLAW.area) continue;
      const first = positions.length / 3;
      for (const end of [-1, 1]) for (const y of ends) positions.push(sliceX(k, count) + end / count, y, 0);
      indices.push(first, first + 1, first + 2, first + 1, first + 3, first + 2);
    }
  }
  return indices.length > 0 ? mesh("flaws", shapes.from({ positions, indices }), RED, { castsShadow: false }) : null;
}

/** Where only one of the two has wood, its full height counts as a gap at the top. */
function gapOf(made: Silhouette, intended: Silhouette, k: number, side: "top" | "low"): Gap {
  const [isGone, isExtra] = [made, intended].map(({ top, low }) => top[k] <= low[k]);
  if (isGone || isExtra) {
    const { low, top } = isGone ? intended : made;
    return { ends: [low[k], top[k]], excess: side === "top" ? (top[k] - low[k]) * (isGone ? -1 : 1) : 0 };
  }
  const excess = (made[side][k] - intended[side][k]) * (side === "top" ? 1 : -1);
  return { ends: [made[side][k], intended[side][k]], excess };
}

/** Whether the gap is in the same direction as those around it, and deep on average. */
function isDeep(gaps: readonly Gap[], k: number): boolean {
  const reach = Math.round((WAVE * gaps.length) / 4);
  const near = gaps.slice(Math.max(0, k - reach), k + reach + 1);
  const mean = near.reduce((sum, { excess }) => sum + excess, 0) / near.length;
  return Math.abs(mean) > FLAW.height && gaps[k].excess * Math.sign(mean) > FLAW.height / 4;
}

/** The area of the flaw to which slice k belongs. */
function areaAround(gaps: readonly Gap[], isFlaw: readonly boolean[], k: number): number {
  const end = isFlaw.indexOf(false, k);
  const flaw = gaps.slice(isFlaw.lastIndexOf(false, k) + 1, end < 0 ? gaps.length : end);
  return flaw.reduce((sum, { excess }) => sum + Math.abs(excess), 0) * (2 / gaps.length);
}
