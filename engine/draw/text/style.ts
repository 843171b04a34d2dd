/** Colours from the top of a letter (0) to its foot (1). */
export type Gradient = readonly (readonly [share: number, color: string])[];

/** Its lengths are shares of the letters' size. */
export interface Outline {
  color: string;
  /** Of the whole stroke, half of which lies under the letter. */
  width: number;
  /** The same outline again, this much lower. */
  drop?: number;
}

/** Of the letter with its outline. Design pixels, y down, read as those of a `text-shadow` in CSS. */
export interface Shadow {
  color: string;
  x?: number;
  y?: number;
  blur?: number;
}

/** How letters look. Plain data that never changes: `{ ...ON_WOOD, size: 44 }` makes another. */
export interface TextStyle {
  /** Families, of which the first that has a character draws it: "Fredoka, ZCOOL KuaiLe". */
  readonly font: string;
  readonly size: number;
  readonly weight?: number;
  /** White by default. */
  readonly fill?: string | Gradient;
  readonly outline?: Outline;
  /** The first lies on top. */
  readonly shadows?: readonly Shadow[];
  /** A share of the size; 1.3 by default. */
  readonly lineHeight?: number;
  /** Room added between letters, as a share of the size. */
  readonly spacing?: number;
}

export const PLAIN_STYLE: TextStyle = { font: "SimHei", size: 30 };
