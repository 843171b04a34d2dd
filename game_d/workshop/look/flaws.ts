import { lerp } from "#engine/math";
import type { Node } from "#engine/node";
import { group, Material, mesh, type Shape, shapes } from "#engine/space";
import { MODELS, type Model, type Silhouette, sliceX } from "../../levels";
import { HILTS, SEAT } from "./hilts";

/**
 * Smaller differences aren't shown: the mean height, and the area. If the whole blade differs by this height, that costs
 * about a tenth of the score; a missing tooth of a key is narrow, but high.
 */
const FLAW = { height: 0.02, area: 0.002 };
/** An unsteady finger leaves waves. They count as one even difference if they are shorter than this. */
const WAVE = 0.12;
/** The length over which the end of a mark becomes narrower. */
const FADE = 0.08;
/** Distance from the edge of the wood to the limits where nothing is marked. */
const MARGIN = 0.015;

/** Colours what is beyond `limits`, a lower and an upper height. It lies on the surface of wood with the same shape. */
export const RED = new Material({
  kind: "unlit",
  color: 0xff3b24,
  opacity: 0.5,
  side: "both",
  depthWrite: false,
  glsl: {
    declare: "varying vec2 beyond;",
    declareVertex: "attribute vec2 limits;",
    position: "beyond = vec2(limits.x - position.y, position.y - limits.y); transformed += 0.002 * normal;",
    color: "diffuseColor.a *= smoothstep(0.0, 0.006, max(beyond.x, beyond.y));",
  },
});

const SIDES = ["low", "top"] as const;
type Side = (typeof SIDES)[number];

/** Heights between which a slice is as intended, or not worth a mark. */
interface Limits {
  readonly ends: readonly number[];
  readonly isNearFlaw: boolean;
}

/**
 * A red film over the places where a blade differs from the intended one. Returns null if there are none. `honed` is the
 * shape of the sharpened blade.
 */
export function flaws(modelIndex: number, made: Silhouette, intended: Silhouette, honed: Shape): Node | null {
  const count = made.top.length;
  const shoulder = HILTS[modelIndex].top - MODELS[modelIndex].BladePosY;
  const marks = SIDES.map((side) => {
    const gaps = made.top.map((_, k) => gapOf(made, intended, k, side));
    const isFlaw = gaps.map((_, k) => sliceX(k, count) > shoulder && isDeep(gaps, k));
    return gaps.map((gap, k) => (isFlaw[k] && areaAround(gaps, isFlaw, k) >= FLAW.area ? gap : 0));
  });
  const films: Shape[] = [];
  if (marks.flat().some((gap) => gap < 0))
    films.push(lost(limits(made, intended, marks, -1), shoulder, axisOf(MODELS[modelIndex])));
  if (marks.flat().some((gap) => gap > 0)) films.push(spare(limits(made, intended, marks, 1), honed));
  if (films.length === 0) return null;
  return group(
    "flaws",
    films.map((film) => mesh("film", film, RED, { castsShadow: false })),
  );
}

/** A flat film in the middle of the blade's thickness. It continues a little inside the wood and the handle. */
function lost(slices: readonly Limits[], shoulder: number, axis: number): Shape {
  const count = slices.length;
  const positions = slices.flatMap(({ ends }, k) => ends.flatMap((y) => [sliceX(k, count), Math.max(axis, y), 0]));
  const isShown = slices.map(({ isNearFlaw }, k) => isNearFlaw && sliceX(k, count) > shoulder - MARGIN);
  const indices = slices.flatMap((_, k) =>
    isShown[k] && isShown[k + 1] ? [0, 1, 2, 1, 3, 2].map((corner) => 2 * k + corner) : [],
  );
  const normals = positions.map(() => 0);
  return shapes.from({
    positions,
    normals,
    indices,
    attributes: { limits: [2, slices.flatMap(() => [9, -9, 9, -9])] },
  });
}

/** The height at which two mirrored blades meet. They overlap below it, and two films would be darker there. */
function axisOf({ BladeMirror, BladeOffset, BladePosX, WoodHeight }: Model): number {
  const axis = (BladeOffset - BladePosX) / 2 - SEAT;
  return BladeMirror > 0 && axis < WoodHeight / 2 ? axis : 0;
}

/** A film on the surface of the blade. */
function spare(slices: readonly Limits[], honed: Shape): Shape {
  const positions = honed.values("position");
  const sliceOf = (corner: number) => slices[Math.round(((1 - positions[3 * corner]) * slices.length) / 2)];
  const ends = Array.from({ length: honed.cornerCount }, (_, corner) => sliceOf(corner).ends);
  return honed.with("limits", 2, ends.flat());
}

/**
 * Near marks with this sign, the limits are the intended outline. Elsewhere they are that of the wood, a little smaller
 * for lost wood, and larger for spare wood.
 */
function limits(made: Silhouette, intended: Silhouette, marks: readonly number[][], sign: 1 | -1): Limits[] {
  const [low, top] = marks.map((side) => nearness(side, sign));
  return made.top.map((_, k) => {
    const height = made.top[k] - made.low[k];
    const aim = [intended.low[k], intended.top[k]];
    const isNearFlaw = low[k] + top[k] > 0;
    if (height <= 0) return { ends: aim, isNearFlaw: isNearFlaw && aim[0] < aim[1] };
    const margin = sign > 0 ? MARGIN : -Math.min(MARGIN, height / 2);
    const own = [made.low[k] - margin, made.top[k] + margin];
    // Where no wood should be, nothing is within the limits.
    const [lowAim, topAim] = aim[0] < aim[1] ? aim : own.toReversed();
    return { ends: [lerp(own[0], lowAim, low[k]), lerp(own[1], topAim, top[k])], isNearFlaw };
  });
}

/** By slice: 1 at marks with this sign, and less beside them. */
function nearness(marks: readonly number[], sign: 1 | -1): number[] {
  const fading = (gaps: readonly number[]) => {
    let share = 0;
    return gaps.map((gap) => {
      share = gap * sign > 0 ? 1 : Math.max(0, share - 2 / gaps.length / FADE);
      return share;
    });
  };
  const before = fading(marks.toReversed()).reverse();
  return fading(marks).map((share, k) => Math.max(share, before[k]));
}

/** Negative where wood is missing. Where only one of the two has wood, its full height counts. */
function gapOf(made: Silhouette, intended: Silhouette, k: number, side: Side): number {
  const [isGone, isExtra] = [made, intended].map(({ top, low }) => top[k] <= low[k]);
  if (isGone || isExtra) {
    const { low, top } = isGone ? intended : made;
    return (top[k] - low[k]) * (isGone ? -1 : 1);
  }
  return (made[side][k] - intended[side][k]) * (side === "top" ? 1 : -1);
}

/** Whether the gap is in the same direction as those around it, and deep on average. */
function isDeep(gaps: readonly number[], k: number): boolean {
  const reach = Math.round((WAVE * gaps.length) / 4);
  const near = gaps.slice(Math.max(0, k - reach), k + reach + 1);
  const mean = near.reduce((sum, gap) => sum + gap, 0) / near.length;
  return Math.abs(mean) > FLAW.height && gaps[k] * Math.sign(mean) > FLAW.height / 4;
}

/** The area of the flaw to which slice k belongs. */
function areaAround(gaps: readonly number[], isFlaw: readonly boolean[], k: number): number {
  const end = isFlaw.indexOf(false, k);
  const flaw = gaps.slice(isFlaw.lastIndexOf(false, k) + 1, end < 0 ? gaps.length : end);
  return flaw.reduce((sum, gap) => sum + Math.abs(gap), 0) * (2 / gaps.length);
}
