import { type Point, Vec2 } from "#engine/math";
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

/** The place at which a head touched a slice, at most one for each slice and frame. */
export interface Contact extends Point {
  /** The height it took off, which may be 0. */
  readonly removed: number;
  /** The position of the head's shaft at that moment. */
  readonly shaft: Point;
}

/** The result of one frame of grinding. */
export interface Bite {
  /** By slice. */
  readonly contacts: Map<number, Contact>;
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
   * Grinds for one frame, in which the head's shaft moves along `way`. It has already cut the wood at the first position,
   * unless that is the only one. Positions are relative to the middle of the block's underside.
   */
  grind(head: HeadShape, ...way: readonly Point[]): Bite {
    const bite: Bite = { contacts: new Map(), fallen: [], cutThrough: false };
    for (const shaft of this.#everySliceOn(way)) {
      this.#grindAt(shaft, head, bite);
      if (this.isRuined) break;
    }
    return bite;
  }

  /** Positions along the way, so close together that the head skips no slice. */
  *#everySliceOn(way: readonly Point[]): Iterable<Point> {
    if (way.length === 1) yield way[0];
    for (const [index, to] of way.slice(1).entries()) {
      const from = way[index];
      const stops = Math.max(1, Math.ceil((Math.abs(to.x - from.x) * this.count) / 2));
      for (let stop = 1; stop <= stops; stop++) yield Vec2.from(from).lerp(to, stop / stops);
    }
  }

  #grindAt(shaft: Point, head: HeadShape, bite: Bite): void {
    const sliceAt = (x: number) => ((1 - x) * this.count) / 2;
    const end = Math.min(this.count, sliceAt(shaft.x - head.reach));
    for (let k = Math.max(0, Math.floor(sliceAt(shaft.x + head.reach))); k < end; k++) {
      const x = this.x(k);
      if (!this.hasWood[k] || !reaches(head, shaft.x - x)) continue;
      const y = shaft.y - head.depth(shaft.x - x);
      const kept = y - this.#bases[k];
      const excess = this.heights[k] - kept;
      if (kept <= THINNEST) this.#cutThrough(k, bite);
      else if (excess > -head.margin) {
        const earlier = bite.contacts.get(k);
        if (earlier && excess <= 0) continue;
        bite.contacts.set(k, { x, y, shaft, removed: (earlier?.removed ?? 0) + Math.max(0, excess) });
        if (excess > 0) this.heights[k] = kept;
      }
    }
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
