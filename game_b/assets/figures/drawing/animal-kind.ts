import { type Drawn, draw, form } from "./paint";
import type { AnimalRecipe } from "./recipe";

export type Coat = Required<Pick<AnimalRecipe, "colour" | "second" | "third">>;

/**
 * How a kind of animal is drawn. Animals look to the right. The body extends from the hip along +x, the head begins at
 * the end of
 * the neck.
 */
export interface Kind {
  head(coat: Coat): Drawn;
  /** The closed and the open mouth. */
  rest(coat: Coat): string;
  open(coat: Coat): string;
  ear?(coat: Coat): Drawn;
  /** The near ear is the first. */
  ears: [x: number, y: number][];
  eyes: [x: number, y: number, size: number][];
  /** Drawn on the body. */
  marks?(coat: Coat, length: number, girth: number): string;
  /** Hangs down from 0, 0. */
  tail(coat: Coat): Drawn;
  /** The ankle is at 0, 0, and the sole at y 14. */
  foot(coat: Coat): Drawn;
  /** The colour of a bird's legs. */
  legs?(coat: Coat): string;
  /** Extends backwards from the shoulder. */
  wing?(coat: Coat): Drawn;
  /** Drawn on the neck, which extends along +y from the chest. The throat is on the left. */
  mane?(coat: Coat): string;
}

export const GUM = "#8c2540";

export const hollow = (outline: string, inside = "") => draw(form(outline, GUM, { w: 3.6, by: [0, 0], inside }));
