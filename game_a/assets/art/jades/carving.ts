/** An inflated outline: its height, the width of its rounded edge, and the level at which it begins. */
export type Form = readonly [outline: string, height: number, rounding: number, level?: number];

export type Cut = readonly [line: string, width: number, depth: number];

/** A carved jade, drawn between -100 and 100. */
export interface Carving {
  forms: readonly Form[];
  cuts?: readonly Cut[];
  /** An opening. Its edges are rounded. */
  hole?: string;
  /** An opening with vertical edges. */
  drill?: string;
}
