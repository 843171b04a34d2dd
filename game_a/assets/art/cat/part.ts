import type { Markup } from "#art/kit";
import type { Pixels } from "#art/recipe";
import { lerp } from "#engine/math";
import { drawFur } from "../fur/fur";
import { type Pelt, pixelsOf, type Square } from "../fur/pelt";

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

/** Paints `above` onto `below`, so far right and down; what reaches beyond that is cut off. */
export function laidOn(below: Pixels, above: Pixels, right = 0, down = 0): Pixels {
  const { width, height, data } = below;
  for (let i = 0; i < width * height; i++) {
    const [x, y] = [(i % width) - right, Math.floor(i / width) - down];
    const from = (y * above.width + x) * 4;
    const cover = x >= 0 && x < above.width ? (above.data[from + 3] ?? 0) / 255 : 0;
    if (cover === 0) continue;
    const opacity = lerp(data[i * 4 + 3] / 255, 1, cover);
    for (let c = 0; c < 3; c++) data[i * 4 + c] = lerp(data[i * 4 + c], above.data[from + c], cover / opacity);
    data[i * 4 + 3] = Math.round(255 * opacity);
  }
  return below;
}
