import { FIGURES } from "./figures";
import { PENDANTS } from "./pendants";
import { TRINKETS } from "./trinkets";

/** All that jade is carved into. */
export const ORNAMENTS = { ...TRINKETS, ...PENDANTS, ...FIGURES };
