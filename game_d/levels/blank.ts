import type { Point } from "#engine/math";
import { type HeadShape, reaches } from "./grind-heads";
import type { Model } from "./models";

/** Places along the blank at which it is scored. */
export const SAMPLES = 20;
/** How far the blank follows a finger, for each pixel of the stage. */
export const UNITS_A_PIXEL = 0.003;
/** A slice left this thin is cut through. */
export const THINNEST = 0.01;

/** Wood as it stands in the block before any turning: slice k fills `low[k]` to `top[k]`, or nothing if they are equal. */
export interface Silhouette {
  readonly low: readonly number[];
  readonly top: readonly number[];
}

/** Where a head touched a slice, and how much it took off: 0 for a mere brush. */
export interface Contact extends Point {
  readonly removed: number;
}

/** What one frame of grinding did. */
export interface Bite {
  readonly contacts: Contact[];
  readonly fallen: Silhouette[];
  cutThrough: boolean;
}

export const sliceX = (k: number, count: number): number => (count - 2 * k) / count;

/** The block of slices. Slice 0 is at x = 1, the tip; heights are measured upward as the block lies now. */
export class Blank {
  /** A slice that broke away keeps the height it had. */
  readonly heights: number[];
  readonly hasWood: boolean[];
  isTurned = false;
  brokenlength = 0;

  #bases: number[];

  constructor(
    readonly model: Pick<Model, "WoodHeight" | "WoodLength">,
    readonly count: number,
  ) {
    this.hasWood = Array.from({ length: count }, (_, k) => Math.abs(this.x(k)) <= model.WoodLength / 2);
    this.heights = this.hasWood.map((wood) => (wood ? model.WoodHeight : 0));
    this.#bases = this.heights.map(() => 0);
  }

  /** More than a quarter of the slices broke. */
  get isRuined(): boolean {
    return this.brokenlength > this.count / 4;
  }

  get samples(): number[] {
    return Array.from({ length: SAMPLES }, (_, sample) => this.heights[(sample * this.count) / SAMPLES]);
  }

  get silhouette(): Silhouette {
    return this.#silhouetteOf(0, this.count);
  }

  x(k: number): number {
    return sliceX(k, this.count);
  }

  /** The side that faces the head. */
  surface(k: number): number {
    return this.#bases[k] + this.heights[k];
  }

  /** The cut side goes down, and the flat underside faces the head. */
  turnOver(): void {
    this.#bases = this.heights.map((_, k) => this.model.WoodHeight - this.surface(k));
    this.isTurned = !this.isTurned;
  }

  /** One frame under a head whose shaft is at `shaft`, measured from the middle of the block's underside. */
  grind(head: HeadShape, shaft: Point): Bite {
    const bite: Bite = { contacts: [], fallen: [], cutThrough: false };
    for (let k = 0; k < this.count; k++) {
      const x = this.x(k);
      if (!this.hasWood[k] || !reaches(head, shaft.x - x)) continue;
      const y = shaft.y - head.depth(shaft.x - x);
      const kept = y - this.#bases[k];
      const excess = this.heights[k] - kept;
      if (kept <= THINNEST) this.#cutThrough(k, bite);
      else if (excess > -head.margin) {
        bite.contacts.push({ x, y, removed: Math.max(0, excess) });
        if (excess > 0) this.heights[k] = kept;
      }
    }
    return bite;
  }

  /** All that hangs on the tip's side of the cut falls off. */
  #cutThrough(cut: number, bite: Bite): void {
    bite.cutThrough = true;
    this.heights[cut] = 0;
    this.hasWood[cut] = false;
    let first = cut;
    while (this.hasWood[first - 1]) first--;
    this.brokenlength += Math.max(1, cut - first);
    if (first === cut) return;
    bite.fallen.push(this.#silhouetteOf(first, cut));
    this.hasWood.fill(false, first, cut);
  }

  #silhouetteOf(first: number, end: number): Silhouette {
    const standing = this.heights.map((height, k) => (this.hasWood[k] && k >= first && k < end ? height : 0));
    const low = standing.map((height, k) =>
      this.isTurned ? this.model.WoodHeight - this.#bases[k] - height : this.#bases[k],
    );
    return { low, top: low.map((y, k) => y + standing[k]) };
  }
}
