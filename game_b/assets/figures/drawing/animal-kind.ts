import { type Drawn, draw, form } from "./paint";
import type { AnimalRecipe } from "./recipe";

export type Coat = Required<Pick<AnimalRecipe, "colour" | "second" | "third">>;

/** Animals look to the right. A body lies along +x from the hip, a head from the end of the neck. */
export interface Kind {
  head(coat: Coat): Drawn;
  /** The mouth at rest, and open. */
  rest(coat: Coat): string;
  open(coat: Coat): string;
  ear?(coat: Coat): Drawn;
  /** The near one first. */
  ears: [x: number, y: number][];
  eyes: [x: number, y: number, size: number][];
  /** On the body. */
  marks?(coat: Coat, length: number, girth: number): string;
  /** It hangs down from 0, 0. */
  tail(coat: Coat): Drawn;
  /** The ankle is 0, 0, the sole lies at 14. */
  foot(coat: Coat): Drawn;
  /** The colour of a bird's legs. */
  legs?(coat: Coat): string;
  /** It lies back from the shoulder. */
  wing?(coat: Coat): Drawn;
  /** On the neck, along +y from the chest; the throat is on the left. */
  mane?(coat: Coat): string;
}

export const GUM = "#8c2540";

export const hollow = (outline: string, inside = "") => draw(form(outline, GUM, { w: 3.6, by: [0, 0], inside }));
