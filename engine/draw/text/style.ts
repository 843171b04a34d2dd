/** Colours from the top of a letter (0) to its bottom (1). */
export type Gradient = readonly (readonly [share: number, color: string])[];

/** Lengths are relative to the font size. */
export interface Outline {
  color: string;
  /** The width of the whole stroke. Half of it is behind the letter. */
  width: number;
  /** The distance to a second outline below the first. */
  drop?: number;
}

/**
 * A shadow of the letter with its outline. Values are in design pixels, with y down, and have the same meaning as those
 * of `text-shadow` in CSS.
 */
export interface Shadow {
  color: string;
  x?: number;
  y?: number;
  blur?: number;
}

/** The look of a text. Styles are never modified: create another with `{ ...ON_WOOD, size: 44 }`. */
export interface TextStyle {
  /** Font families. Each character is drawn with the first one that contains it: "Fredoka, ZCOOL KuaiLe". */
  readonly font: string;
  readonly size: number;
  readonly weight?: number;
  /** The default is white. */
  readonly fill?: string | Gradient;
  readonly outline?: Outline;
  /** The first one is in front. */
  readonly shadows?: readonly Shadow[];
  /** Relative to the font size. The default is 1.3. */
  readonly lineHeight?: number;
  /** Additional space between letters, relative to the font size. */
  readonly spacing?: number;
}

export const PLAIN_STYLE: TextStyle = { font: "SimHei", size: 30 };
