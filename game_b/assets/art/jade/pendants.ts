/*
 * Builds the jewellery carvings as functions that take a colour and a clarity and return one
 * string of markup. Pieces are stacked from back to front, so a later one covers the edges of an
 * earlier one. Bells, clasps and the vine keep fixed colours whatever the jade is, apart from the
 * small gem in a clasp. `ORNAMENTS` merges the exported table with the other carvings, and
 * `CARVINGS` picks from there by key.
 */
import { fill, oval } from "#art/kit";
import { at, flow, INK, line } from "../kit";
import type { JadeColour } from "./colours";
import { cord, engraved, type Ornament } from "./engraving";
import { gem } from "./gem";

/**
 * The ears come before the head, which hides their inner edges. The belly is 0.15 clearer than the
 * rest, capped at 1: a clarity of 0.8 gives 0.95, and 0.95 gives 1 instead of 1.1.
 */
const sittingBuddha: Ornament = (colour, clear) =>
  [
    gem(flow("-98,78 -92,44 -50,34 0,44 50,34 92,44 98,78 60,102 0,106 -60,102", true, 0.2), colour, clear, {
      w: 7,
      seed: 2,
    }),
    gem(flow("-34,-34 34,-34 80,-6 88,44 56,58 0,66 -56,58 -88,44 -80,-6", true, 0.2), colour, clear, {
      w: 7,
      seed: 5,
    }),
    gem(flow("0,-10 46,10 52,46 0,74 -52,46 -46,10", true, 0.24), colour, Math.min(1, clear + 0.15), {
      w: 5,
      seed: 8,
    }),
    gem(
      "M-40,-74C-58,-84 -66,-60 -58,-40C-54,-22 -42,-18 -38,-30ZM40,-74C58,-84 66,-60 58,-40C54,-22 42,-18 38,-30Z",
      colour,
      clear,
      { w: 7, seed: 4 },
    ),
    gem(
      "M0,-112C34,-112 48,-90 47,-60C47,-26 28,-8 0,-8C-28,-8 -47,-26 -47,-60C-48,-90 -34,-112 0,-112Z",
      colour,
      clear,
      {
        w: 7,
        seed: 3,
      },
    ),
    engraved(
      "M-26,-62Q-17,-74 -8,-62M8,-62Q17,-74 26,-62M-18,-40Q0,-20 18,-40M0,40v4M-60,84Q-20,72 0,92Q20,72 60,84",
      colour,
      5.5,
    ),
  ].join("");

const GOLD: JadeColour = ["#fff3c0", "#f3b63f", "#a8701f"];

/**
 * The inner oval sits 2 lower than the outer one, which leaves a band 36 thick at the sides and
 * the top and 32 at the bottom. The vine's radii of 80 and 73 follow the middle of that band, so
 * change both together.
 */
const bangle: Ornament = (colour, clear) => gem(oval(0, 0, 98, 90) + oval(0, 2, 62, 56), colour, clear);

const bell = (x: number, y: number) =>
  [
    gem(oval(x, y + 14, 13), GOLD, 0.6, { w: 5 }),
    line(`M${x - 7},${y + 18}H${x + 7}M${x},${y + 18}V${y + 25}`, INK, 3.5),
    line(`M${x},${y - 12}V${y + 2}`, "#e8413c", 5),
  ].join("");

/** A golden clasp with a gem. */
const clasp = (colour: JadeColour, reach: number) =>
  at(0, -reach, [
    gem("M-17,-22Q0,-27 17,-22L14,20Q0,16 -14,20Z", GOLD, 0.8, { w: 5 }),
    engraved("M-11,-14Q0,-18 11,-14M-9,12Q0,9 9,12", GOLD, 3),
    gem(oval(0, -2, 7, 8), colour, 1, { w: 3.5 }),
  ]);

/**
 * Nine twigs at steps of 40 degrees close the circle. Turn 0 is the top, because the cosine is
 * negated and y grows downwards. The odd count puts the last and the first twig on the same side.
 */
const vine = Array.from({ length: 9 }, (_, i) => {
  const [turn, side] = [i * 40, i % 2 ? 1 : -1];
  const [x, y] = [Math.sin((turn * Math.PI) / 180) * 80, -Math.cos((turn * Math.PI) / 180) * 73];
  const twig = `M-26,${side * 7}Q-8,${side * -12} 12,${side * -2}Q24,${side * 6} 28,${side * -7}`;
  const leaf = `M2,${side * -4}q6,${side * -15} 17,${side * -9}q-2,${side * 11} -17,${side * 9}Z`;
  // The leaf lies between the two strokes of the twig: it covers the dark one, and the bright one
  // runs across it. Widths of 8 and 4 leave an outline of 2 on either side.
  return at(
    x,
    y,
    [line(twig, INK, 8), fill(leaf, "#ffd75e", { stroke: INK, strokeWidth: 3 }), line(twig, "#f7c04a", 4)],
    turn,
  );
}).join("");

/** Carvings that are worn as jewellery. */
export const PENDANTS = {
  zodiacTablet: (colour, clear) =>
    cord(-92) +
    gem("M-58,-92H58Q70,-92 70,-80V86Q70,100 56,100H-56Q-70,100 -70,86V-80Q-70,-92 -58,-92Z", colour, clear) +
    engraved(
      "M-52,-74H52V82H-52ZM-20,-14C-38,-52 -26,-68 -16,-60C-8,-52 -6,-34 -6,-20M20,-14C38,-52 26,-68 16,-60C8,-52 6,-34 6,-20M-6,-20Q0,-22 6,-20M-20,-14C-44,2 -40,44 0,44C40,44 44,2 20,-14M-15,8v3M15,8v3M-5,20Q0,26 5,20M-14,28Q-6,32 0,25Q6,32 14,28M-28,62C-18,52 -12,70 0,60C12,70 18,52 28,62",
      colour,
    ),
  buddha: (colour, clear) => cord(-100) + sittingBuddha(colour, clear),
  sittingBuddha,
  // The bells come before the lock so that it hides the upper ends of their red straps. They form
  // a nested array, hence `flat()`: without it, `join` would put commas between them.
  lock: (colour, clear) =>
    [
      cord(-84),
      [-44, 0, 44].map((x) => bell(x, x === 0 ? 92 : 80)),
      gem(
        flow(
          "0,-86 30,-64 66,-66 96,-34 86,4 90,40 56,72 24,68 0,82 -24,68 -56,72 -90,40 -86,4 -96,-34 -66,-66 -30,-64",
          true,
          0.2,
        ),
        colour,
        clear,
      ),
      engraved("M-62,-30Q0,-58 62,-30Q74,8 50,42Q0,62 -50,42Q-74,8 -62,-30Z", colour, 4),
      // The character for "peace".
      engraved(
        "M0,-36V-27M-27,-12V-24H27V-12M-31,4H31M-5,-16C-12,4 -14,10 -18,16L22,38M16,4C10,20 -8,34 -26,38",
        colour,
        6.5,
      ),
    ]
      .flat()
      .join(""),
  bangle,
  /** A bangle with golden clasps. */
  claspedBangle: (colour, clear) =>
    bangle(colour, clear) +
    [-52, 52, 180].map((turn) => at(0, 0, clasp(colour, turn === 180 ? 73 : 76), turn)).join(""),
  /** A bangle with a golden vine. */
  vineBangle: (colour, clear) => [bangle(colour, clear), vine].join(""),
} satisfies Record<string, Ornament>;
