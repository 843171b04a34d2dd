import type { Node } from "#engine/node";
import { Material, mesh, type Pair, shapes } from "#engine/space";
import { MODELS, type Silhouette, sliceX } from "../../levels";
import { HALF_THICKNESS } from "./blade";
import { HILTS } from "./hilts";

/** Smaller differences aren't shown: the height, and the length along the blade. */
const FLAW = { height: 0.04, length: 0.05 };
const FACE = HALF_THICKNESS + 0.01;
const RED = new Material({ kind: "unlit", color: 0xff3b24, opacity: 0.5, side: "both" });

/** The heights between which wood is missing, or too much is left. */
interface Gap {
  readonly ends: Pair;
  readonly isMissing: boolean;
}

/** A red film over the places where a blade differs from the intended one. Returns null if there are none. */
export function flaws(modelIndex: number, made: Silhouette, intended: Silhouette): Node | null {
  const count = made.top.length;
  const shoulder = HILTS[modelIndex].top - MODELS[modelIndex].BladePosY;
  const [positions, indices]: number[][] = [[], []];
  for (const side of ["top", "low"] as const) {
    const gaps = made.top.map((_, k) => (sliceX(k, count) > shoulder ? gapOf(made, intended, k, side) : null));
    for (const [k, gap] of gaps.entries()) {
      if (!gap || lengthAround(gaps, k) < FLAW.length * (count / 2)) continue;
      for (const z of gap.isMissing ? [0] : [-FACE, FACE]) {
        const first = positions.length / 3;
        for (const end of [-1, 1]) for (const y of gap.ends) positions.push(sliceX(k, count) + end / count, y, z);
        indices.push(first, first + 1, first + 2, first + 1, first + 3, first + 2);
      }
    }
  }
  return indices.length > 0 ? mesh("flaws", shapes.from({ positions, indices }), RED, { castsShadow: false }) : null;
}

/** Where only one of the two has wood, its full height counts as a gap at the top. */
function gapOf(made: Silhouette, intended: Silhouette, k: number, side: "top" | "low"): Gap | null {
  const [isGone, isExtra] = [made, intended].map(({ top, low }) => top[k] <= low[k]);
  if (isGone || isExtra) {
    const { low, top } = isGone ? intended : made;
    return side === "top" && top[k] - low[k] > FLAW.height ? { ends: [low[k], top[k]], isMissing: isGone } : null;
  }
  const excess = (made[side][k] - intended[side][k]) * (side === "top" ? 1 : -1);
  return Math.abs(excess) > FLAW.height ? { ends: [made[side][k], intended[side][k]], isMissing: excess < 0 } : null;
}

/** Number of neighbouring slices with a gap, including k. */
function lengthAround(gaps: readonly unknown[], k: number): number {
  const [before, after] = [
    gaps.findLastIndex((gap, index) => index < k && !gap),
    gaps.findIndex((gap, index) => index > k && !gap),
  ];
  return (after < 0 ? gaps.length : after) - before - 1;
}
