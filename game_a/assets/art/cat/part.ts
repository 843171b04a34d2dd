import type { Markup } from "#art/kit";
import type { Pixels } from "#art/recipe";
import { drawFur } from "../fur/fur";
import { type Pelt, pixelsOf, type Square } from "../fur/pelt";
import { laidOn } from "../layering";

/** A part of the cat, drawn about its joint. */
export interface CatPart {
  /** How far it reaches from there, in tens. */
  reach: number;
  pelt?: Pelt;
  /** What is smooth, on top of the fur. */
  over?: Markup;
}

export const PIXELS_TO_A_UNIT = 0.8;

/** Its joint is the middle of the picture. */
export function drawPart({ reach, pelt, over }: CatPart): Pixels {
  const square: Square = { reach, side: Math.round(2 * reach * PIXELS_TO_A_UNIT) };
  const smooth = pixelsOf(over, square);
  return pelt ? laidOn(drawFur(pelt, square), smooth) : smooth;
}
