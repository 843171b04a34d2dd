import { blur, box, fill, group, oval, radial } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, cast, draw, form, INK, icon, line } from "../art/kit";
import { quad, wood } from "../art/materials";
import {
  board,
  farm,
  fishery,
  generalStore,
  hanging,
  mountain,
  nearLeaves,
  quarry,
  signpost,
  stall,
  standing,
  wide,
} from "../art/scenery";
import { farAway, ground, sky, TOP } from "./ground";

/** The shop has a stove, and its name on a board. */
const shop = () => [
  draw(form("M112,-420H146V-330H112Z", "#9fb0ba", { inside: line("M112,-396H146M112,-372H146", "#6f7f8c", 4) })),
  draw(form("M102,-434H156V-416H102Z", "#c8643a", { by: [-3, -4] })),
  generalStore(),
  at(-30, -378, board(252, 87, "#b9573f"), -5),
];

/** A cellar under the road, whose lid stands open. */
const cellar = () => [
  cast("M-120,4L130,-8L150,12L-100,28Z"),
  wood(quad(-86, -150, 74, -158, 96, -64, -100, -60), 5, "#b9773f", { seed: 5 }),
  line("M-70,-132L70,-84M-78,-84L58,-138", INK, 13),
  line("M-70,-132L70,-84M-78,-84L58,-138", "#e0a860", 6),
  draw(form("M-108,-62H104L126,4H-128Z", "#a9a3b8", { by: [-5, -6] })),
  draw(form("M-84,-52H80L98,-6H-100Z", "#3a2440", { by: [6, 9], sh: 0.1 })),
  fill(oval(0, -14, 70, 26), radial("#ffd98a@0@.9 #ffb347@1@0")),
  line("M-22,-58V-4M26,-58V-4M-22,-42H26M-22,-22H26", INK, 12),
  line("M-22,-58V-4M26,-58V-4M-22,-42H26M-22,-22H26", "#d99a58", 5),
  [-1, 1].map((side) =>
    [0, 1, 2].map((i) =>
      draw(
        form(box(side * 128 - 34 + (i % 2) * 6, -26 - i * 24 + (side > 0 ? 4 : 0), 68, 28, 13), "#d9b87a", { w: 4 }),
      ),
    ),
  ),
];

const flag = () =>
  draw(form("M0,0H74L58,22L74,44H0Z", "#e8574a", { by: [-3, -4], inside: fill(box(10, 12, 20, 20, 4), "#f2b53c") }));

export default {
  sky: wide(750, 1624, 0.5, sky),
  far: wide(1100, 560, 1, farAway),
  ground: wide(1500, 1624 - TOP, 1.25, ground),
  leaves: wide(750, 190, 0.5, () => group({ filter: blur(4) }, nearLeaves(150))),

  mountain: standing(600, 510, mountain, 0.94),
  quarry: standing(470, 270, quarry, 0.9),
  shop: standing(500, 420, shop, 0.92),
  fishery: standing(450, 410, fishery),
  signpost: standing(190, 200, signpost, 0.86),
  stall: standing(360, 220, stall, 0.84),
  farm: standing(390, 200, farm, 0.86),
  cellar: standing(350, 170, cellar),

  shirt: hanging(66, 70, () => icon("t-shirt", 0, 32, 58)),
  socks: hanging(50, 54, () => icon("socks", 0, 25, 42)),
  briefs: hanging(54, 56, () => icon("briefs", 0, 26, 46)),
  jeans: hanging(70, 74, () => icon("jeans", 0, 35, 62)),
  lantern: hanging(66, 80, () => [line("M0,0V22", INK, 4), icon("red-paper-lantern", 0, 46, 58)]),
  flag: { ...hanging(90, 56, () => at(-38, 5, flag())) },
  smoke: wide(64, 64, 1, () => fill(oval(32, 32, 31), radial("#ffffff@0@.9 #ffffff@.55@.7 #ffffff@1@0"))),
} satisfies Pictures;
