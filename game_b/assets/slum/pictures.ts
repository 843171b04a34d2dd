import { blur, fill, group, oval, radial } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, cast, draw, form, INK, icon, line } from "../art/kit";
import {
  board,
  farm,
  fishery,
  generalStore,
  hanging,
  mountain,
  nearLeaves,
  quarry,
  SEEN,
  scene,
  signpost,
  stall,
  standing,
  wide,
} from "../art/scenery";
import { farAway, ground, sky, TOP } from "./ground";
import { lanternPoles, stepLamp } from "./lights";

/** The shop with a stove and its name on a sign. */
const shop = () => [
  draw(form("M112,-420H146V-330H112Z", "#9fb0ba", { inside: line("M112,-396H146M112,-372H146", "#6f7f8c", 4) })),
  draw(form("M102,-434H156V-416H102Z", "#c8643a", { by: [-3, -4] })),
  generalStore(),
  at(-30, -378, board(252, 87, "#b9573f"), -5),
];

/** An old bridge with a fire below it. 280 wide and 170 high. */
const bridge = () => {
  const arch = "M-86,4V-34C-86,-126 86,-126 86,-34V4Z";
  const body = "M-136,4V-104Q0,-176 136,-104V4Z";
  const stones = [
    "M-136,-70Q0,-142 136,-70M-136,-36H-90M136,-36H90M-112,-88V-58M-70,-112V-84M-24,-126V-98M24,-126V-98M70,-112V-84M112,-88V-58",
  ];
  return [
    cast("M-130,4L140,-8L164,12L-110,28Z"),
    draw(form(body, "#a99fb6", { by: [-6, -8], inside: line(stones.join(""), "#766a88", 5) })),
    line("M-136,-104Q0,-176 136,-104", INK, 24),
    line("M-136,-104Q0,-176 136,-104", "#c9c0d2", 14),
    draw(form(arch, "#32204a", { sh: 0.1, by: [6, 9] })),
    fill("M-80,4V-30C-80,-116 80,-116 80,-30V4Z", radial("#fff0a8@0@.95 #ff9f4a@.45@.6 #ff9f4a@1@0", [0.5, 0.8, 0.6])),
    icon("fire", 0, -26, 50),
    icon("umbrella", -50, -32, 58, { turn: -14 }),
    icon("backpack", 50, -16, 42),
  ];
};

export default {
  sky: scene(0.5, sky),
  far: wide(1100, 560, 1, farAway),
  ground: wide(1500, SEEN.foot - TOP, 1.25, ground),
  leaves: wide(750, 190, 0.5, () => group({ filter: blur(4) }, nearLeaves(150))),

  mountain: standing(600, 510, mountain, 0.94),
  quarry: standing(620, 270, quarry, 0.9),
  shop: standing(690, 420, shop, 0.92),
  fishery: standing(450, 410, fishery),
  signpost: standing(190, 200, signpost, 0.86),
  stall: standing(360, 220, stall, 0.84),
  farm: standing(390, 200, farm, 0.86),
  bridge: standing(340, 170, bridge),
  "step-lamp": standing(230, 300, stepLamp),
  "lantern-poles": standing(300, 226, lanternPoles),

  shirt: hanging(66, 70, () => icon("t-shirt", 0, 32, 58)),
  socks: hanging(50, 54, () => icon("socks", 0, 25, 42)),
  briefs: hanging(54, 56, () => icon("briefs", 0, 26, 46)),
  jeans: hanging(70, 74, () => icon("jeans", 0, 35, 62)),
  lantern: hanging(66, 80, () => [line("M0,0V22", INK, 4), icon("red-paper-lantern", 0, 46, 58)]),
  smoke: wide(64, 64, 1, () => fill(oval(32, 32, 31), radial("#ffffff@0@.9 #ffffff@.55@.7 #ffffff@1@0"))),
} satisfies Pictures;
