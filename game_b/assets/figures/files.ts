/*
 * Builds one record of figure atlases from all casts, keyed by cast name. Where two casts share a
 * name, the later spread wins.
 */
import type { Files } from "#art/recipe";
import { ANIMALS } from "./cast/animals";
import { EXTRAS } from "./cast/extras";
import { PEOPLE } from "./cast/people";
import { STAFF } from "./cast/staff";
import type { FigureRecipe } from "./drawing/recipe";
import { figureSheet, SMALL } from "./recipes";

const sheets = (cast: Record<string, FigureRecipe>, side?: number) =>
  Object.fromEntries(Object.entries(cast).map(([name, recipe]) => [name, figureSheet(recipe, side)]));

/**
 * These three get the large default texture; the other extras are drawn at `SMALL`.
 */
const { father, waitress, youngUncle, ...passersBy } = EXTRAS;

export default {
  ...sheets(PEOPLE),
  ...sheets(STAFF),
  ...sheets({ father, waitress, youngUncle }),
  ...sheets(passersBy, SMALL),
  ...sheets(ANIMALS, SMALL),
} satisfies Files;
