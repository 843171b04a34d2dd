import type { Blank } from "./blank";

/** Wood may stay this close to the line, above it or beside a wall: ten pixels of the stage. */
const LEEWAY = 0.03;

/** What one step has to clear. Heights are by slice, as the blank lies in that step. */
export class StepGuide {
  /** The dashed line; NaN where this step has nothing to do. */
  readonly line: readonly number[];
  /** The target volume is all above these heights. */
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

  /** Some wood is still in the target volume. */
  istouch(blank: Blank): boolean {
    return this.floor.some((_, k) => this.holdsWood(blank, k));
  }
}
