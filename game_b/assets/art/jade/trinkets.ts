/*
 * Builds the simpler carvings as functions from a colour and a clarity to a string of markup.
 * Bodies come from `gem` and the lines on them from `engraved`, in painting order. Gold, the
 * bottle's stopper, the cord's bow and the seal's ink have fixed colours and ignore the arguments.
 * `satisfies` checks the signatures but keeps the exact keys, which `ORNAMENTS` passes on to
 * `CARVINGS`.
 */
import { box, fill, oval, ring } from "#art/kit";
import { flow, INK, line } from "../kit";
import { dragonAndPhoenix } from "./dragon-tablet";
import { cord, engraved, type Ornament } from "./engraving";
import { gem } from "./gem";

/** Small and simple carvings. */
export const TRINKETS = {
  leaf: (colour, clear) =>
    gem(flow("-70,92 -88,30 -62,-34 -4,-76 84,-98 78,-14 40,52 -18,84", true, 0.18), colour, clear) +
    engraved(
      "M-66,88Q-20,20 62,-78M-36,44L-70,20M-14,16L-50,-16M8,-14L-20,-50M-30,38L8,56M-6,8L40,24M18,-24L62,-14",
      colour,
    ),
  // The three beans are 0.15 clearer than the pod, capped at 1, so they stand out from it: 0.15
  // becomes 0.3. Seeds 4 to 6 keep them from sharing one.
  pod: (colour, clear) =>
    gem(
      flow("-8,-100 30,-84 46,-36 44,0 48,36 32,84 0,102 -32,84 -46,36 -42,0 -46,-36 -34,-84", true, 0.2),
      colour,
      clear,
    ) +
    [-52, 4, 58]
      .map((y, i) => gem(oval(0, y, 27, 25), colour, Math.min(1, clear + 0.15), { w: 5, seed: i + 4 }))
      .join(""),
  // Each drop is symmetrical about its own centre, so `side` merely moves it to -48 or 48. With 40
  // to either side, a gap of 16 remains between the two.
  earrings: (colour, clear) =>
    [-1, 1]
      .map((side) =>
        [
          gem(ring(side * 48, -70, 17, 9), ["#fff3c0", "#f3b63f", "#a8701f"], 0.2, { w: 6 }),
          gem(
            `M${side * 48},-48C${side * 48 + 14},-20 ${side * 48 + 40},14 ${side * 48 + 40},48C${side * 48 + 40},78 ${side * 48 + 22},96 ${side * 48},96C${side * 48 - 22},96 ${side * 48 - 40},78 ${side * 48 - 40},48C${side * 48 - 40},14 ${side * 48 - 14},-20 ${side * 48},-48Z`,
            colour,
            clear,
            { seed: side + 6 },
          ),
        ].join(""),
      )
      .join(""),
  // The engraved circles keep a margin of 16 from the ring's two radii: 98 - 16 = 82 and 26 + 16 =
  // 42.
  disc: (colour, clear) =>
    gem(ring(0, 0, 98, 26), colour, clear) + engraved(oval(0, 0, 82) + oval(0, 0, 42), colour, 4),
  // The upper oval is as wide as the body, 78 to either side, and hides its curved top. The dark
  // opening must follow it, or it would be covered.
  thumbRing: (colour, clear) =>
    gem("M-78,-52C-78,-90 78,-90 78,-52V52C78,92 -78,92 -78,52Z", colour, clear) +
    gem(oval(0, -52, 78, 30), colour, Math.min(1, clear + 0.2), { w: 6, seed: 8 }) +
    fill(oval(0, -52, 52, 18), "#2f1a2c", { stroke: INK, strokeWidth: 5 }) +
    engraved("M-78,16Q0,52 78,16M-78,34Q0,70 78,34", colour, 4),
  // The engraved frame runs 12 inside the edge on all four sides.
  blankTablet: (colour, clear) =>
    cord(-92) + gem(box(-64, -92, 128, 190, 20), colour, clear) + engraved(box(-52, -80, 104, 166, 12), colour, 4),
  snuffBottle: (colour, clear) =>
    gem(
      "M-16,-66H16V-48C64,-44 78,-12 74,30C70,76 44,92 30,96H-30C-44,92 -70,76 -74,30C-78,-12 -64,-44 -16,-48Z",
      colour,
      clear,
    ) +
    gem(box(-22, -102, 44, 34, 12), ["#ffb0a0", "#e0484a", "#8f1f34"], 0.4, { w: 7 }) +
    engraved("M-30,50Q-34,6 0,-6Q34,6 30,50M0,-6V66M0,30L-22,14M0,40L22,24", colour),
  // The band and then the bow are drawn twice, dark and wide first, then red and narrower. The
  // difference is the outline: 15 and 8 leave 3.5 on either side.
  gourd: (colour, clear) =>
    [
      cord(-92),
      gem(
        "M-12,-92H12C50,-80 52,-36 26,-22C84,-2 92,96 0,98C-92,96 -84,-2 -26,-22C-52,-36 -50,-80 -12,-92Z",
        colour,
        clear,
      ),
      // The character for "luck" on a round seal.
      engraved(oval(0, 42, 36), colour, 4),
      engraved(
        "M-16,22L-10,27M-22,33H-8L-20,48M-14,42V62M-8,44L-4,48M2,24H22M5,31H19V39H5ZM3,45H21V61H3ZM12,45V61M3,53H21",
        colour,
        4,
      ),
      line("M-29,-20Q0,-6 29,-20", INK, 15),
      line("M-29,-20Q0,-6 29,-20", "#e6303f", 8),
      line("M4,-13C-10,-34 -26,-22 -8,-12M4,-13C20,-34 34,-20 12,-12M2,-12L-8,10M5,-12L16,9", INK, 9),
      line("M4,-13C-10,-34 -26,-22 -8,-12M4,-13C20,-34 34,-20 12,-12M2,-12L-8,10M5,-12L16,9", "#e6303f", 4.5),
    ].join(""),
  // The block is drawn after the animal's head and covers its lower edge, which reaches down to 2
  // while the block starts at -6. The ears are a nested array, so `flat()` has to run before
  // `join`.
  seal: (colour, clear) =>
    [
      [-1, 1].map((side) => gem(oval(side * 38, -74, 15, 17), colour, clear, { w: 6.5, seed: side + 5 })),
      gem("M-52,2C-66,-46 -42,-88 0,-88C42,-88 66,-46 52,2Z", colour, clear, { seed: 9 }),
      engraved("M-44,-34q-12,-6 -8,-18M44,-34q12,-6 8,-18M-40,-12q-14,0 -16,-12M40,-12q14,0 16,-12", colour, 5),
      fill(oval(-18, -50, 6) + oval(18, -50, 6), INK),
      gem("M-13,-38Q0,-46 13,-38Q8,-26 0,-26Q-8,-26 -13,-38Z", ["#fff3c0", "#f3b63f", "#a8701f"], 0.5, { w: 4 }),
      engraved("M0,-26V-18M-18,-22Q-8,-10 0,-18Q8,-10 18,-22", colour, 5),
      gem(box(-66, -6, 132, 96, 10), colour, clear),
      engraved("M-66,12H66M-40,28H40V76H-40ZM0,28V76M-40,52H40", colour, 5),
      // Red ink on the used seal.
      gem(box(-60, 88, 120, 16, 5), ["#ff8f80", "#e8303c", "#9f1f34"], 0.3, { w: 6 }),
    ]
      .flat()
      .join(""),
  beads: (colour, clear) =>
    Array.from({ length: 13 }, (_, i) => {
      // Angle 0 is at the bottom, as y grows downwards, so bead 0, the large one, hangs lowest at
      // 0, 72.
      const angle = (i / 13) * 2 * Math.PI;
      const [x, y] = [Math.sin(angle) * 76, Math.cos(angle) * 72];
      // Neighbours are closer together than their radii add up to, so each bead overlaps the one
      // before, and the last also covers part of the first.
      return gem(oval(x, y, i === 0 ? 26 : 20), colour, clear, { w: 7, seed: i + 1 });
    }).join(""),
  tablet: dragonAndPhoenix,
} satisfies Record<string, Ornament>;
