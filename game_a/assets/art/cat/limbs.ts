/*
 * Describes the waving arm, its paw and the arm at rest, and draws a separate picture of a
 * pointing paw. The first three are returned as parts for `drawPart`. The pointing paw reuses
 * `paw`, adds a short forearm and returns finished pixels, so a change to the paw shows in both
 * places.
 */
import { blur, fill, group, oval, radial, smoothstep, stalk, turned } from "#art/kit";
import type { Pixels } from "#art/recipe";
import { clearSheet, laidOn } from "../layering";
import { band, bothHalves, CREAM, crease, DARK, hollow, within } from "./coat";
import { type CatPart, drawPart } from "./part";

/** The waving arm. Its upper end fades into the chest. */
export function arm(): CatPart {
  // Starts at the shoulder, the joint, and ends at the wrist. The soft hollow in `holes` lies over
  // the start, which is what makes the fur fade there.
  const raised = stalk([0, 0, 76, 124, 40, 68, 224, -26, 60, 250, -126, 55]);
  return {
    reach: 340,
    pelt: {
      comb: [-160, 160, 0.1, -0.1],
      hairLength: 20,
      coat: fill(raised, CREAM),
      forms: [[raised, 0.95]],
      shade: hollow(oval(-60, -70, 90, 60), 26, 0.8),
      holes: hollow(oval(-66, -14, 62, 110), 16, 1),
    },
  };
}

const TOES = [
  [-24, -66, -120],
  [-8, -24, -154],
  [8, 24, -154],
  [24, 66, -120],
];
/**
 * Puts ovals of a given half width and half height on the four toes. Relief, pads and shines call
 * it with different sizes and therefore keep the same centres.
 */
const toes = (across: number, down: number) =>
  TOES.map(([degrees, x, y]) => turned(oval(0, 0, across, down), degrees, x, y));

/** The paw with the cuff. */
export function paw(): CatPart {
  const glove = bothHalves([
    0, -196, 1, 34, -188, 1, 48, -166, 0.8, 78, -160, 1, 100, -122, 1, 88, -70, 1, 66, -20, 1, 58, 34, 1, 0, 44, 1,
  ]);
  const pads = [...toes(17, 22), bothHalves([0, -108, 1, 32, -92, 1, 48, -56, 1, 26, -40, 1, 0, -46, 1])];
  const shines = [...toes(6, 8), oval(-6, -86, 16, 7)].map((shine) => fill(shine, "#fff"));
  return {
    reach: 240,
    pelt: {
      comb: [0, 70, 0, 0],
      hairLength: 15,
      coat: fill(glove, CREAM),
      forms: [[glove, 0.8], ...toes(34, 42).map((toe) => [toe, 0.35] as const)],
      shade: [crease("M-46 -170L-40 -140M0 -190V-150M46 -170L40 -140", 8, 5, 0.7), hollow(pads.join(""), 5, 0.6)],
    },
    over: [
      pads.map((pad) => fill(pad, radial("#f9c3b2 #de8d7b@.65 #b3594a", [0.38, 0.28, 0.8]))),
      group({ opacity: 0.35, transform: "translate(-4 -6)", filter: blur(2.5) }, shines),
      band("M-60 2Q0 26 60 2", 24, "M-52 -4Q-20 10 14 10"),
    ],
  };
}

/** The arm that rests on the stone. */
export function restingArm(): CatPart {
  const lying = stalk([0, 0, 72, -78, 76, 62, -92, 146, 55, -66, 176, 56]);
  // The two creases below run at x -87 and -37, halfway between neighbouring knuckles, and must
  // move with them.
  const knuckles = [oval(-112, 204, 37, 42), oval(-62, 212, 37, 42), oval(-12, 204, 37, 42)];
  return {
    reach: 300,
    pelt: {
      comb: [30, -300, 0, 0],
      hairLength: 20,
      coat: [[lying, ...knuckles].map((part) => fill(part, CREAM)), within(lying, fill(oval(-110, 40, 80, 84), DARK))],
      forms: [[lying, 0.95], ...knuckles.map((knuckle) => [knuckle, 0.6] as const)],
      shade: [crease("M-87 252V210M-37 252V210", 8, 5, 0.8), hollow(oval(40, -60, 100, 50), 28, 0.8)],
      holes: hollow(oval(66, -10, 60, 100), 16, 1),
    },
  };
}

/**
 * The paw that shows a new player where to touch. Its tip is in the middle of the upper edge, and the arm fades out.
 */
export function pointingPaw(): Pixels {
  const forearm = stalk([0, 0, 56, 14, 190, 64]);
  const fading: CatPart = {
    reach: 240,
    pelt: {
      comb: [0, -400, 0, 0],
      hairLength: 18,
      coat: fill(forearm, CREAM),
      forms: [[forearm, 0.95]],
      shade: hollow(oval(0, 20, 80, 24), 12, 0.8),
    },
  };
  // Both parts have a reach of 240, so their pictures are 384 pixels wide and their joints
  // coincide at 192. Shifted by -92, the joint comes to x 100, the middle of the sheet. The paw is
  // laid over the forearm and hides where it begins.
  const sheet = laidOn(clearSheet(200, 300), laidOn(drawPart(fading), drawPart(paw())), -92, -21);
  // Steps through the alpha values, each the fourth byte of a pixel. The position in the data
  // serves as the height: on 300 rows the fading starts near row 204 and is complete near row 294.
  for (let at = 3; at < sheet.data.length; at += 4)
    sheet.data[at] *= 1 - smoothstep(0.68, 0.98, at / sheet.data.length);
  return sheet;
}
