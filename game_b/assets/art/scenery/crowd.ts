/*
 * Draws a row of six guests from behind, to stand in front of a scene. `crowd` sets the place,
 * height and index of a guest, and `guest` derives coat, hair and head from that index.
 */
import { fill, type Markup, oval } from "#art/kit";
import { at, draw, form, line, shade } from "../kit";
import { puff } from "./greens";

const HAIR = ["#5b4a63", "#7a4a4f", "#4a4658", "#8a6a55", "#6b5f75", "#5a3f5c"];
const COATS = ["#7a4a86", "#3f6f78", "#8f3f52", "#4f6b5a", "#8a5a3a", "#4a5a86"];

const HEADS: ((colour: string) => Markup)[] = [
  (colour) => draw(form(puff(0, -84, 76, 70, 10, 5, 0.1), colour)),
  (colour) => [
    draw(form(oval(0, -150, 30, 28), colour, { w: 5 })),
    draw(form(oval(0, -82, 70, 66), colour, { inside: line("M-58,-60Q0,-110 58,-60", shade(colour, 0.25), 5) })),
  ],
  (colour) => [
    draw(form(oval(0, -78, 68, 64), colour)),
    draw(form("M-96,-92Q-60,-112 -52,-116Q-50,-168 0,-170Q50,-168 52,-116Q60,-112 96,-92Q0,-62 -96,-92Z", "#b5763f")),
  ],
  (colour) => draw(form("M-74,-60Q-80,-148 0,-152Q80,-148 74,-60L86,20Q0,44 -86,20Z", colour)),
];

/**
 * Stepping by 3 through four head shapes gives neighbours different heads: the indexes 0 to 5 pick
 * the shapes 1, 0, 3, 2, 1, 0.
 */
const guest = (i: number) => [
  draw(form("M-118,150Q-112,0 -40,-14H40Q112,0 118,150Z", COATS[i % COATS.length], { by: [-6, -8] })),
  fill(oval(0, -24, 34, 26), "#d9a38a"),
  HEADS[(i * 3 + 1) % HEADS.length](HAIR[i % HAIR.length]),
];

/** Guests seen from behind, 750 wide. They stand at y 0, and the tallest is about 210 high. */
export const crowd = (): Markup =>
  [-10, 146, 302, 452, 604, 760].map((x, i) => at(x, [-34, -4, 10, 4, -10, -38][i], guest(i), 0, 0.92));
