import { oval, stroke } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { INK } from "../art/kit";
import { thing } from "../art/ui/drawing";
import { secretaryPictures } from "./secretaries";

const ripple = () => [stroke(oval(0, 0, 52), INK, 15), stroke(oval(0, 0, 52), "#fff8e6", 8)];

export default {
  /** Expands from the point that the tutorial's finger taps. */
  ripple: thing(130, 130, ripple),
  ...secretaryPictures,
} satisfies Pictures;
