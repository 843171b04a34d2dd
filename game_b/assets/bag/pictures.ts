import type { Pictures } from "#art/recipe";
import { icon, line } from "../art/kit";
import { thing } from "../art/ui/drawing";

const PAPER = "#e3bf8c";

/** An empty bag in the colours of its paper background. */
const empty = () => [
  icon("backpack", 0, 10, 240, { tint: PAPER }),
  line("M-128,138Q0,154 128,138", "#c99a62", 6, { opacity: 0.5 }),
];

export default {
  empty: thing(300, 320, empty),
  /** The moth that flies out of it. */
  moth: thing(70, 70, () => icon("butterfly", 0, 0, 56, { tint: PAPER })),
} satisfies Pictures;
