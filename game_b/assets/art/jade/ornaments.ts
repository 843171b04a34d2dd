import { FIGURES } from "./figures";
import { PENDANTS } from "./pendants";
import { TRINKETS } from "./trinkets";

/** All types of carvings. */
export const ORNAMENTS = { ...TRINKETS, ...PENDANTS, ...FIGURES };
