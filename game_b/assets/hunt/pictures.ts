import { fill, linear, oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { draw, form, glow, INK, icon, line, shade } from "../art/kit";
import { scene, wide } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";
import { field, lane } from "./field";
import { handPictures } from "./hand-pictures";
import { SIGNALS } from "./places";

const [LONG, THICK] = [556, 28];

/** The filling of the charge bar, with a third for each road. */
const charge = () =>
  SIGNALS.map((colour, i) => [
    fill(
      `M${(i * LONG) / 3},0h${LONG / 3 + 0.5}v${THICK}h${-LONG / 3 - 0.5}Z`,
      linear(`${colour} ${shade(colour, 0.22)}`),
    ),
    fill(`M${(i * LONG) / 3},4h${LONG / 3 + 0.5}v6h${-LONG / 3 - 0.5}Z`, "#ffffff", { opacity: 0.45 }),
  ]);

/** Marks the place where a single rope will land. */
const aim = () => [
  line(oval(0, 0, 78, 27), INK, 15, { opacity: 0.5 }),
  line(oval(0, 0, 78, 27), "#ffffff", 9),
  fill(oval(0, 0, 66, 20), "#ffffff", { opacity: 0.4 }),
];

/** Connects a third of the charge bar with its road. */
const pointer = () => draw(form("M-24,12L0,-16L24,12Z", "#ffffff", { w: 5 }));

export default {
  field: scene(1.1, field),
  dust: { ...thing(80, 80, () => glow(0, 0, 38, "#fff0cc")), density: 1 },
  lane: { ...wide(750, 110, 1, lane) },
  charge: { ...piece(LONG, THICK, charge), density: 1.4 },
  aim: thing(180, 76, aim),
  snap: thing(230, 230, () => icon("collision", 0, 0, 196, { ring: 6, turn: 10 })),
  pointer: thing(60, 44, pointer),
  ...handPictures,
} satisfies Pictures;
