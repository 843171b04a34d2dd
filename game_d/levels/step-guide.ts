import type { Blank } from "./blank";

/** Wood may remain this close to the line, above it or beside a vertical edge: ten stage pixels. */
const LEEWAY = 0.03;
/**
 * A head hides the wood beside it, so some may remain at a steep edge: this share of the head's reach, but at most this
 * share of all wood to remove.
 */
const HIDDEN = { ofReach: 0.25, ofWork: 0.2 };
/**
 * Players overlook the last wood if it is narrower than this, or has less area above the line. In small steps, the
 * limit is a share of all wood to remove.
 */
const CRUMBS = { width: 0.045, area: 0.003, ofWork: 0.2 };
/** The minimum slope of such an edge. The bevels that the heads cut are flatter. */
const STEEP = 0.7;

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
  /** Less wood doesn't count: the number of slices, and the sum of their heights above the line. */
  readonly #crumbs: { slices: number; height: number };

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
    const counted = before.flatMap((height, k) => (height > this.#limit[k] ? height - this.line[k] : []));
    const sum = counted.reduce((sum, height) => sum + height, 0);
    this.#crumbs = {
      slices: Math.min((CRUMBS.width * after.length) / 2, CRUMBS.ofWork * counted.length),
      height: Math.min((CRUMBS.area * after.length) / 2, CRUMBS.ofWork * sum),
    };
  }

  /** Whether marked wood is left on this slice. */
  holdsWood(blank: Blank, k: number): boolean {
    return blank.hasWood[k] && blank.surface(k) > this.floor[k];
  }

  /** The slices that must still be ground to finish the step. */
  remaining(blank: Blank): number[] {
    const left = [...this.#limit.keys()].filter((k) => blank.hasWood[k] && blank.surface(k) > this.#limit[k]);
    const height = left.reduce((sum, k) => sum + blank.surface(k) - this.line[k], 0);
    return left.length < this.#crumbs.slices || height < this.#crumbs.height ? [] : left;
  }

  /** Whether there is still wood to remove. */
  istouch(blank: Blank): boolean {
    return this.remaining(blank).length > 0;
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
