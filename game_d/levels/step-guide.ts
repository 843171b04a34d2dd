import type { Blank } from "./blank";

/** Wood may remain this close to the line, above it or beside a vertical edge: ten stage pixels. */
const LEEWAY = 0.03;
/**
 * A head hides the wood beside it, so some may remain at a steep edge: this share of the head's reach, but at most this
 * share of all wood to remove.
 */
const HIDDEN = { ofReach: 0.25, ofWork: 0.2 };
/**
 * Players overlook a patch of wood if it is narrower than this, or has less area above the line: 11 x 11 points on a
 * phone that is 390 wide. In small steps, the limit is a share of the largest patch to remove.
 */
const CRUMB = { width: 0.03, area: 0.0042, ofWork: 0.35 };
/** The minimum slope of such an edge. The bevels that the heads cut are flatter. */
const STEEP = 0.7;

/** Wood on neighbouring slices. */
export interface Patch {
  readonly slices: number[];
  /** The sum of its heights above the line. */
  area: number;
}

/** The wood that must be removed in one step. Heights are listed by slice, as the blank lies in that step. */
export class StepGuide {
  /** The dashed line that is shown; NaN where nothing has to be removed. */
  readonly line: readonly number[];
  /** Wood above these heights is marked. */
  readonly floor: readonly number[];
  /** Number of slices with wood to remove. */
  readonly work: number;
  /** The step isn't finished while there is wood above these heights. */
  readonly #limit: readonly number[];
  /** Smaller patches don't count. */
  readonly #crumb: { width: number; area: number };

  constructor(before: readonly number[], after: readonly number[], headReach: number) {
    const slices = (length: number) => Math.round((length * after.length) / 2);
    const beside = slices(LEEWAY);
    this.line = after.map((height, k) => (before[k] - height > 0.004 ? height : Number.NaN));
    this.work = this.line.filter((height) => !Number.isNaN(height)).length;
    this.floor = this.line.map((height, k) =>
      Number.isNaN(height)
        ? Infinity
        : LEEWAY +
          Math.max(
            ...after
              .slice(Math.max(0, k - beside), k + beside + 1)
              .map((near) => (near - height > LEEWAY * 1.5 ? near : height)),
          ),
    );
    const hidden = Math.min(slices(HIDDEN.ofReach * headReach), Math.floor(HIDDEN.ofWork * this.work));
    const rise = (STEEP * 2) / after.length;
    this.#limit = this.floor.map((height, k) => Math.max(height, LEEWAY + edgeNear(after, k, hidden, rise)));
    const work = this.#patchesIn(before);
    this.#crumb = {
      width: Math.min(
        (CRUMB.width * after.length) / 2,
        CRUMB.ofWork * Math.max(...work.map(({ slices }) => slices.length)),
      ),
      area: Math.min((CRUMB.area * after.length) / 2, CRUMB.ofWork * Math.max(...work.map(({ area }) => area))),
    };
  }

  /** Whether marked wood is left on this slice. */
  holdsWood(blank: Blank, k: number): boolean {
    return blank.hasWood[k] && blank.surface(k) > this.floor[k];
  }

  /** The wood that must still be ground to finish the step, the largest patch first. */
  patches(blank: Blank): Patch[] {
    const surfaces = blank.hasWood.map((wood, k) => (wood ? blank.surface(k) : -Infinity));
    return this.#patchesIn(surfaces)
      .filter(({ slices, area }) => slices.length >= this.#crumb.width && area >= this.#crumb.area)
      .sort((a, b) => b.area - a.area);
  }

  /** Whether there is still wood to remove. */
  istouch(blank: Blank): boolean {
    return this.patches(blank).length > 0;
  }

  /**
   * Call it when the step is finished: wood that didn't count breaks off, level with the ground wood beside it. Returns
   * the slices that it stood on.
   */
  breakCrumbs(blank: Blank): number[] {
    const excess = this.line.map((height, k) => (blank.hasWood[k] ? blank.surface(k) - height : Number.NaN));
    const beside = (k: number, toward: 1 | -1) => {
      let near = k;
      while (excess[near] > LEEWAY) near += toward;
      return excess[near] ?? Number.NaN;
    };
    const crumbs = [...excess.keys()].filter((k) => excess[k] > LEEWAY);
    for (const k of crumbs) {
      const levels = [beside(k, -1), beside(k, 1)].filter((level) => level >= 0);
      blank.lower(k, this.line[k] + (levels.length > 0 ? Math.min(...levels) : 0));
    }
    return crumbs;
  }

  #patchesIn(surfaces: readonly number[]): Patch[] {
    const patches: Patch[] = [];
    for (const [k, surface] of surfaces.entries()) {
      if (surface <= this.#limit[k]) continue;
      const last = patches.at(-1);
      const patch = last?.slices.at(-1) === k - 1 ? last : { slices: [], area: 0 };
      if (patch !== last) patches.push(patch);
      patch.slices.push(k);
      patch.area += surface - this.line[k];
    }
    return patches;
  }
}

/** The highest of the next `count` slices on either side to which the line rises by at least `rise` per slice. */
function edgeNear(heights: readonly number[], k: number, count: number, rise: number): number {
  let top = -Infinity;
  for (let away = 1; away <= count; away++)
    for (const near of [heights[k - away], heights[k + away]])
      if (near - heights[k] > rise * away) top = Math.max(top, near);
  return top;
}
