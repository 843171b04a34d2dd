/*
 * Draws the sidebar's gift, with a money bag and two coins painted over its lower part.
 */
import type { Pictures } from "#art/recipe";
import { icon } from "../art/kit";
import { thing } from "../art/ui/drawing";

export default {
  gift: thing(220, 210, () => [
    icon("wrapped-gift", 0, -18, 160),
    icon("money-bag", -70, 52, 84, { turn: -8 }),
    icon("coin", 62, 66, 56),
    icon("coin", 22, 78, 44, { turn: 20 }),
  ]),
} satisfies Pictures;
