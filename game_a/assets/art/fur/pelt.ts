import { type Markup, overhung, rasterise } from "#art/kit";
import type { Pixels } from "#art/recipe";

/** Something covered with fur, drawn around 0, 0. */
export interface Pelt {
  /** The pattern in flat colours. */
  coat: Markup;
  /** Outlines that are inflated, with their heights. The first has a steep edge, the others begin smoothly. */
  forms: readonly (readonly [outline: string, height: number])[];
  /** Opaque where there is less light. */
  shade?: Markup;
  /** Opaque where the fur has holes. */
  holes?: Markup;
  /** Hairs point away from x, y, deflected by `right` and `down`. */
  comb: readonly [x: number, y: number, right: number, down: number];
  hairLength: number;
}

/** The drawn area: `reach` units in each direction from 0, 0, on `side` by `side` pixels. */
export interface Square {
  reach: number;
  side: number;
}

export function pixelsOf(markup: Markup, { reach, side }: Square): Pixels {
  return rasterise(overhung(reach, 0, 0, markup), side / (2 * reach));
}

/** The opacity of each pixel of a drawing, from 0 to 1. */
export function opacityOf(markup: Markup, square: Square): Float32Array {
  const { data } = pixelsOf(markup, square);
  return Float32Array.from({ length: square.side ** 2 }, (_, i) => data[i * 4 + 3] / 255);
}
