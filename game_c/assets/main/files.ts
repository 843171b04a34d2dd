/*
 * Passes on the carving recipes, checked against Files without widening their type.
 */
import type { Files } from "#art/recipe";
import { WORK_SHAPES } from "./carving/recipes";

export default { ...WORK_SHAPES } satisfies Files;
