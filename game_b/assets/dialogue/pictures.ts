import { box, fill, linear, svg } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, glow, INK, line } from "../art/kit";
import type { Look } from "../art/people/headshot";
import { piece, thing } from "../art/ui/drawing";
import { bust, MOODS } from "../publicRes/faces";
import { feast } from "./feast";

const frame = box(0, 0, 236, 354, 24);

/** The player's portrait for each mood, with the frames for speaking and blinking. */
const speaking = Object.fromEntries(
  MOODS.flatMap((look, i) => {
    const face = (name: string, change: Look) => [
      `hero/${i + 1}-${name}`,
      { ...bust({ ...look, ...change }), atlas: `hero-${i + 1}` },
    ];
    // A wide open mouth looks like a laugh.
    const wide = look.mouth === "oh" ? "mm" : look.frown ? "oh" : "ah";
    return [face("ah", { mouth: wide }), face("oh", { mouth: "oh" }), face("blink", { eyes: "shut" })];
  }),
);

export default {
  ...speaking,
  haze: {
    draw: () => svg(16, 512, fill("M0,0H16V512H0Z", linear("#ffe9c4@0@0 #ffe9c4@.35@.5 #e7b7c9@1@.7"))),
    density: 1,
  },
  glow: { draw: () => svg(300, 300, glow(150, 150, 150, "#fff0c4")), density: 1 },
  "portrait-ground": piece(236, 354, () => [line(frame, INK, 10), fill(frame, linear("#aee7ee #5fb9cf"))]),
  "portrait-frame": piece(236, 354, () => [line(frame, INK, 10), line(frame, "#ffd75e", 5)]),
  flourish: thing(300, 40, () => [
    line("M-140,0Q-80,-12 -26,0M140,0Q80,-12 26,0", "#d9a85a", 3),
    fill("M0,-12L12,0L0,12L-12,0Z", "#ffd75e"),
  ]),
  feast: { draw: () => svg(750, 180, at(0, 170, feast())), density: 1, quality: 80, late: true },
  next: thing(20, 30, () => line("M-5,-9L5,0L-5,9", "#b05a22", 5)),
} satisfies Pictures;
