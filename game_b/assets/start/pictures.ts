import type { Pictures } from "#art/recipe";
import { icon } from "../art/kit";
import { board, scene } from "../art/scenery";
import { filling, groove } from "../art/ui/bars";
import { piece, thing } from "../art/ui/drawing";
import { street } from "./street";

export default {
  street: { ...scene(1, street), late: false },
  "logo/board": piece(560, 170, () => [`<g transform="translate(280 85)">`, board(540, 150, "#b9573f"), "</g>"]),
  "logo/groove": piece(64, 44, () => groove(64, 44), [24, 0, 24, 0]),
  "logo/filling": piece(44, 30, () => filling(44, 30, "#fff27a #ffb52e #e8642e"), [15, 0, 15, 0]),
  "logo/rooster": thing(84, 84, () => icon("rooster", 0, 0, 80, { flip: true })),
  "logo/chick": thing(42, 42, () => icon("front-facing-baby-chick", 0, 0, 38)),
} satisfies Pictures;
