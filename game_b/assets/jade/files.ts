/*
 * Makes the keeper's figure sheet from the recipe of his looks.
 */
import type { Files } from "#art/recipe";
import { figureSheet } from "../figures/recipes";
import { KEEPER } from "./keeper";

export default { keeper: figureSheet(KEEPER) } satisfies Files;
