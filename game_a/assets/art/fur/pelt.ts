import { type Markup, overhung, rasterise } from "#art/kit";
import type { Pixels } from "#art/recipe";

/** A furry thing, drawn about 0, 0. */
export interface Pelt {
  /** In flat colours. */
  coat: Markup;
  /** Outlines that swell, and how high. The first is steep at its edge, the others rise softly out of it. */
  forms: readonly (readonly [outline: string, height: number])[];
  /** Opaque where less light comes. */
  shade?: Markup;
  /** Opaque where nothing is left of it. */
  holes?: Markup;
  /** Hair runs away from x, y, and is bent to the side. */
  comb: readonly [x: number, y: number, right: number, down: number];
  hairLength: number;
}

/** What is drawn: `reach` units to every side of 0, 0, on so many pixels. */
export interface Square {
  reach: number;
  side: number;
}

export function pixelsOf(markup: Markup, { reach, side }: Square): Pixels {
  return rasterise(overhung(reach, 0, 0, markup), side / (2 * reach));
}

/** How opaque each pixel of a drawing is, from 0 to 1. */
export function opacityOf(markup: Markup, square: Square): Float32Array {
  const { data } = pixelsOf(markup, square);
  return Float32Array.from({ length: square.side ** 2 }, (_, i) => data[i * 4 + 3] / 255);
}
