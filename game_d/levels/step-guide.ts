import type { Blank } from "./blank";

/** Wood may remain this close to the line, above it or beside a vertical edge: ten stage pixels. */
const LEEWAY = 0.03;

/** The wood that must be removed in one step. Heights are listed by slice, as the blank lies in that step. */
export class StepGuide {
  /** The dashed line that is shown; NaN where nothing has to be removed. */
  readonly line: readonly number[];
  /** Wood above these heights must be removed. */
  readonly floor: readonly number[];

  constructor(before: readonly number[], after: readonly number[]) {
    const beside = Math.round((LEEWAY * after.length) / 2);
    this.line = after.map((height, k) => (before[k] - height > 0.004 ? height : Number.NaN));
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
  }

  holdsWood(blank: Blank, k: number): boolean {
    return blank.hasWood[k] && blank.surface(k) > this.floor[k];
  }

  /** Whether there is still wood to remove. */
  istouch(blank: Blank): boolean {
    return this.floor.some((_, k) => this.holdsWood(blank, k));
  }
}
