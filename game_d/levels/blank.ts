import type { Point } from "#engine/math";
import { type HeadShape, reaches } from "./grind-heads";
import type { Model } from "./models";

/** Number of points along the blank at which it is scored. */
export const SAMPLES = 20;
/** Movement of the blank for each stage pixel that the finger moves. */
export const UNITS_PER_PIXEL = 0.003;
/** A slice that becomes thinner than this is cut through. */
export const THINNEST = 0.01;

/**
 * An outline in the coordinates of the block as it lay before it was turned over. Slice k contains wood from `low[k]`
 * to `top[k]`, or none if they are equal.
 */
export interface Silhouette {
  readonly low: readonly number[];
  readonly top: readonly number[];
}

/** A point where a head touched a slice. `removed` is the height it took off, which may be 0. */
export interface Contact extends Point {
  readonly removed: number;
}

/** The result of one frame of grinding. */
export interface Bite {
  readonly contacts: Contact[];
  readonly fallen: Silhouette[];
  cutThrough: boolean;
}

export const sliceX = (k: number, count: number): number => (count - 2 * k) / count;

/** Height of a blade's outline on the side that faces the head. */
export const facing = ({ isTurned, model }: Blank, { low, top }: Silhouette, k: number): number =>
  isTurned ? model.WoodHeight - low[k] : top[k];

/**
 * The block of wood that is ground, divided into slices. Slice 0 is at x = 1, the tip. Heights are measured upwards
 * from the side that is currently at the bottom.
 */
export class Blank {
  /** Slices that broke off keep their last height, which still counts for the score. */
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

  /** Whether more than a quarter of the slices have broken off. */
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

  /** Height of the upper side, which faces the head. */
  surface(k: number): number {
    return this.#bases[k] + this.heights[k];
  }

  /** Turns the block over, so that its flat underside faces the head. */
  turnOver(): void {
    this.#bases = this.heights.map((_, k) => this.model.WoodHeight - this.surface(k));
    this.isTurned = !this.isTurned;
  }

  /**
   * Grinds for one frame. `shaft` is the position of the head's shaft, relative to the middle of the block's underside.
   */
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

  /** Lowers the upper side of a slice. Only slices at the tip can disappear, so nothing else falls. */
  lower(k: number, surface: number): void {
    const kept = surface - this.#bases[k];
    this.hasWood[k] = kept > THINNEST || Boolean(this.hasWood[k - 1]);
    this.heights[k] = this.hasWood[k] ? Math.max(kept, THINNEST) : 0;
  }

  /** Removes the slice, and all wood between it and the tip. */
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
