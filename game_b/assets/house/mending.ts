/*
 * Draws the aids for the repair scenes: outlines that mark the next task, the hammer, the dust,
 * the flash of a blow and the loose boards.
 */
import { box, fill } from "#art/kit";
import { draw, form, INK, line } from "../art/kit";
import { cloud, mendingBoard } from "../art/scenery";

// The things with which the player repairs the home.

/** A blinking outline around the next thing to repair. */
const highlight = (edge: string) => [
  line(edge, "#fff3a8", 34, { opacity: 0.4 }),
  line(edge, INK, 22),
  line(edge, "#ffe14f", 13),
  line(edge, "#fffbe0", 4, { opacity: 0.9 }),
];
export const windowLight = () => highlight(box(-152, -146, 304, 304, 26));
export const bedLight = () => highlight(box(-314, -150, 628, 300, 40));
export const floorLight = () => highlight(box(-160, -84, 320, 178, 40));

/**
 * The grip ends near 0, 0, the point around which the repair animation swings the arm.
 */
export const hammer = () => [
  draw(
    form("M-9,-150L9,-150L13,-40Q18,0 0,4Q-18,0 -13,-40Z", "#e8574a", {
      by: [-3, -3],
      inside: line("M-16,-56H16M-16,-44H16", "#fff0d2", 5),
    }),
  ),
  draw(
    form("M-14,-182H22Q52,-184 66,-154Q40,-164 22,-146H-14Z", "#8f9bb5", { by: [-4, -5] }),
    form("M-52,-186H-12V-142H-52Z", "#c9d6e6", { by: [-4, -5] }),
    form("M-66,-192H-48V-136H-66Z", "#a9b4c9", { by: [-3, -4] }),
  ),
];
export const dust = () => cloud(0, 10, 0.62);
export const hit = () => [
  draw(form("M0,-54L14,-20L50,-34L28,0L56,24L18,24L4,58L-14,24L-52,34L-28,4L-56,-22L-18,-18Z", "#ffd75e", { w: 5 })),
  fill("M0,-26L8,-8L26,-14L14,2L28,14L8,12L0,28L-8,12L-26,16L-14,2L-28,-12L-8,-8Z", "#fffbe0"),
];
/**
 * Returns a function because the recipes call it to draw. The number goes where `mendingBoard`
 * takes the turn, so 2, -3 and 5 tilt the boards. The width of 250 must equal LENGTH in the repair
 * animation, which scales the board by it.
 */
export const boardPicture = (seed: number) => () => mendingBoard(0, 0, seed, 250);
