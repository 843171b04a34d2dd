import type { Markup } from "#art/kit";
import type { Pixels } from "#art/recipe";
import { drawFur } from "../fur/fur";
import { type Pelt, pixelsOf, type Square } from "../fur/pelt";
import { laidOn } from "../layering";

/** A part of the cat, drawn relative to its joint. */
export interface CatPart {
  /** Half the size of the picture. Must be a multiple of ten. */
  reach: number;
  pelt?: Pelt;
  /** Smooth parts that are drawn above the fur. */
  over?: Markup;
}

export const PIXELS_TO_A_UNIT = 0.8;

/** The joint is in the middle of the picture. */
export function drawPart({ reach, pelt, over }: CatPart): Pixels {
  const square: Square = { reach, side: Math.round(2 * reach * PIXELS_TO_A_UNIT) };
  const smooth = pixelsOf(over, square);
  return pelt ? laidOn(drawFur(pelt, square), smooth) : smooth;
}
