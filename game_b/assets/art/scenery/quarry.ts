import { fill } from "#art/kit";
import { at, cast, draw, form, INK, icon, line } from "../kit";
import { quad, rock, wood } from "../materials";

/** Jade that is visible in the rock. */
const vein = () =>
  at(-30, -4, [
    fill("M-52,-60L-30,-86L4,-78L26,-52L8,-30L-30,-32Z", "#2f8f6b", {
      stroke: INK,
      strokeWidth: 4,
      strokeLinejoin: "round",
    }),
    fill("M-52,-60L-30,-86L-18,-58L-30,-32Z", "#58c794"),
    fill("M-30,-86L4,-78L-2,-58L-18,-58Z", "#b4f2cf"),
    fill("M-18,-58L-2,-58L8,-30L-30,-32Z", "#3aa67c"),
  ]);

/** A heap of stones below a hoist, about 420 wide and 280 high, standing on 0, 0. */
export const quarry = () => [
  cast("M-220,10L200,-4L330,4Q330,30 140,44Q-140,48 -220,10Z"),
  wood(quad(-112, -258, -94, -260, -150, 0, -172, 0), 1, "#c98a4b", { seed: 1 }),
  wood(quad(-100, -262, -84, -258, -34, -20, -54, -16), 1, "#c98a4b", { seed: 2 }),
  at(-98, -252, wood(quad(-30, -12, 214, -10, 214, 8, -30, 8), 1, "#c98a4b", { seed: 3 }), -9),
  line("M104,-280V-196", INK, 7),
  line("M104,-280V-196", "#f0cf8e", 3),
  rock(-150, 0, 130, 96, { colour: "#b0a9c2", seed: 3 }),
  rock(-30, -4, 190, 176, { colour: "#bdb6c9", seed: 8, vein: vein() }),
  rock(120, 6, 150, 110, { colour: "#c5bccb", seed: 5 }),
  draw(form("M74,-196H134L126,-150Q104,-140 82,-150Z", "#7fb3bd", { inside: line("M76,-184H132", "#cddcbe", 4) })),
  rock(104, -194, 44, 24, { colour: "#d6cfdc", seed: 4 }),
  rock(52, 14, 130, 84, { colour: "#cdc5d2", seed: 11 }),
  rock(-98, 20, 100, 60, { colour: "#d6cfdc", seed: 13 }),
  icon("pick", 150, -56, 104, { turn: 20 }),
];
