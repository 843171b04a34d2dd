/** An outline that swells: how high, over what width of its edge, and from which level. */
export type Form = readonly [outline: string, height: number, rounding: number, level?: number];

export type Cut = readonly [line: string, width: number, depth: number];

/** A carved jade, drawn between -100 and 100. */
export interface Carving {
  forms: readonly Form[];
  cuts?: readonly Cut[];
  /** The forms are rounded toward it. */
  hole?: string;
  /** Bored straight through. */
  drill?: string;
}
