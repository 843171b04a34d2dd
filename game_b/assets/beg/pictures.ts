/*
 * Draws the props of the begging game: bowl, sign, shadow, egg, drop and impact marks. The
 * background comes ready-made from the wall module, and the rest are small drawings around their
 * own middle.
 */
import { fill, oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, form, icon, line } from "../art/kit";
import { board } from "../art/scenery";
import { thing } from "../art/ui/drawing";
import { wallPicture } from "./wall";

/** Its opening is 26 above its middle. */
const bowl = () => [
  fill(oval(0, 40, 84, 14), "#43215f", { opacity: 0.28 }),
  draw(
    form("M-74,-26Q0,-50 74,-26L50,34Q0,50 -50,34Z", "#d9825a", {
      inside: line("M-70,-4Q0,22 70,-4", "#fff0d2", 7),
    }),
    form("M-74,-26Q0,-50 74,-26Q0,0 -74,-26Z", "#7a4a4e", { by: [3, 5] }),
  ),
];

/**
 * A broken egg: the white is an irregular blot, and the yolk is passed second so that it lies on
 * top.
 */
const splash = () =>
  draw(
    form(
      "M-70,8C-92,-20 -56,-30 -50,-44C-34,-78 -14,-50 4,-62C30,-80 44,-54 54,-40C84,-34 82,-6 66,10C76,40 40,40 30,48C22,84 0,60 -12,46C-40,60 -62,40 -70,8Z",
      "#ffffff",
      { w: 4.5 },
    ),
    form(oval(2, -6, 28, 26), "#ffbf2e", { w: 4 }),
  );

/**
 * The post of the sign is drawn before the board, which therefore hides its upper end. The shadow
 * uses the same colour as the one under the bowl, a little stronger (0.3 against 0.28).
 */
export default {
  alley: wallPicture,
  bowl: thing(170, 110, bowl),
  board: thing(220, 170, () => [line("M0,60V150", "#8a5a48", 14), at(0, 0, board(200, 150, "#e0b27a", 6))]),
  shade: { ...thing(440, 60, () => fill(oval(0, 0, 214, 26), "#43215f", { opacity: 0.3 })), density: 1 },
  drop: thing(24, 28, () => draw(form("M0,-11Q12,2 8,8Q0,14 -8,8Q-12,2 0,-11Z", "#ffffff", { w: 3 }))),
  egg: thing(56, 70, () =>
    draw(
      form("M0,-32C18,-32 26,-4 24,10C22,28 8,32 0,32C-8,32 -22,28 -24,10C-26,-4 -18,-32 0,-32Z", "#fff3e0", {
        w: 4.5,
      }),
    ),
  ),
  splash: thing(190, 170, splash),
  hit: thing(200, 200, () => icon("collision", 0, 0, 170, { ring: 5.5, turn: 10 })),
} satisfies Pictures;
