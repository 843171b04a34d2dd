import { Vec2 } from "../../math";
import type { Key } from "../authoring/timeline";

/** The line through the positions of all keyframes, without their times. */
export class MotionPath {
  readonly length: number;

  readonly #legs: { from: Vec2; to: Vec2; length: number }[] = [];

  constructor(keys: readonly Key[]) {
    let last: Vec2 | null = null;
    for (const [, { dx, dy }] of keys) {
      if (dx === undefined && dy === undefined) continue;
      const next: Vec2 = new Vec2(dx ?? last?.x, dy ?? last?.y);
      if (last) this.#legs.push({ from: last, to: next, length: next.distanceTo(last) });
      last = next;
    }
    this.length = this.#legs.reduce((sum, { length }) => sum + length, 0);
  }

  /** `share` is the distance from the start, relative to the length. */
  pointAt(share: number): Vec2 {
    let rest = share * this.length;
    for (const { from, to, length } of this.#legs) {
      if (rest < length) return from.lerp(to, rest / length);
      rest -= length;
    }
    return Vec2.from(this.#legs.at(-1)?.to ?? new Vec2());
  }
}
