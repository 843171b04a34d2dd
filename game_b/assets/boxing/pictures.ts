/*
 * Draws the boxing game's pictures and binds them to names, with the street and the passers-by
 * taken from their own files. `fists.ts` asks for `fight/fist` and `fight/sleeve` by name and
 * mirrors them for the right arm, so only a left fist is drawn.
 */
import { box, fill, type Markup, oval, radial } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { draw, form, icon, line } from "../art/kit";
import { wide } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";
import { fans } from "./fans";
import { streetPicture } from "./street";

const SKIN = "#ffcfa5";

/**
 * The path goes down to 230, past the picture's lower edge at 210, so the outline that closes it
 * isn't seen.
 */
const sleeve = () => draw(form("M-56,230C-54,0 -48,-130 -42,-200H46C52,-130 64,0 66,230Z", "#4d8aa0"));

/** The back of the player's left fist, from the player's own view. */
function fist(): string {
  const cuff = form("M-51,17H55V50Q0,62 -51,50Z", "#356b86");
  const thumb = form("M34,20C70,14 82,-20 64,-34C48,-44 36,-24 30,-6Z", SKIN);
  // The first string holds the gaps between the fingers, the second the arcs of the knuckles. They
  // can be joined into one path because each part starts with its own absolute M.
  const knuckles = [
    "M-20,-70C-16,-56 -18,-46 -22,-38M12,-70C14,-56 12,-46 8,-38M42,-62C40,-50 38,-44 34,-36",
    "M-46,-30Q-36,-40 -28,-30M-14,-32Q-4,-42 4,-32M18,-30Q26,-38 34,-28",
  ];
  const hand = form(
    "M-46,30C-68,-4 -66,-50 -52,-66C-44,-80 -26,-80 -20,-70C-12,-84 8,-84 12,-70C20,-82 40,-78 42,-62C58,-54 58,10 46,32Z",
    SKIN,
    { inside: line(knuckles.join(""), "#c97a5c", 5) },
  );
  // The hand comes last, so it covers the top of the cuff and the root of the thumb.
  return draw(cuff, thumb, hand);
}

/** Covers the whole screen when the player is hit. */
const flash = (): Markup =>
  fill(box(0, 0, 188, 406), radial("#ff3a2e@0@0 #ff3a2e@.45@.1 #e8202e@1@.85", [0.5, 0.5, 0.72]));

/** A piece of the opponent's suit. */
const rag = () =>
  draw(
    form("M-30,-22L-8,-30L6,-20L28,-26L34,8L18,28L-2,18L-24,30L-36,4Z", "#5b4668", {
      w: 4,
      by: [-4, -5],
      inside: line("M-26,-12L26,16M-6,-26L32,-4", "#7a6288", 4),
    }),
  );

const button = () => [
  draw(form(oval(0, 0, 13), "#f3b63f", { w: 4, by: [-2, -3] })),
  fill(oval(-3, 0, 2.4) + oval(4, 0, 2.4), "#6a4636"),
];

/** White, so that it can have any colour. */
const confetti = () => draw(form("M-13,-7L13,-9L14,7L-12,9Z", "#ffffff", { w: 0 }));

/**
 * `flash` measures only 188 by 406 although it covers the screen: a smooth gradient bears
 * stretching.
 */
export default {
  street: streetPicture,
  flash: wide(188, 406, 1, flash),
  glove: thing(120, 120, () => icon("boxing-glove", 0, 0, 104, { ring: 5 })),
  hit: thing(230, 230, () => icon("collision", 0, 0, 196, { ring: 6, turn: 10 })),
  confetti: thing(30, 22, confetti),
  fans: piece(270, 320, fans),
  rag: thing(74, 66, rag),
  button: thing(30, 30, button),
  "fight/fist": thing(160, 180, fist),
  "fight/sleeve": thing(160, 420, sleeve),
} satisfies Pictures;
