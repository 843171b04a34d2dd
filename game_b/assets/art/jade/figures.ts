/*
 * Builds the figurative jade carvings as strings of markup from a colour and a clarity. Each
 * carving lists its pieces from back to front: gem makes the solid parts, engraved the grooves,
 * and later pieces hide the joints of earlier ones, so the order can't be changed freely. The
 * goddess, the lotus and the vase are shared helpers that a carving places where it needs them,
 * and the Buddhas build on one from PENDANTS. Gold and other accents have fixed colours and
 * clarity, so the grade of the jade shows in the remaining parts.
 */
import { fill, oval, ring } from "#art/kit";
import { at, flow, INK, line, lit } from "../kit";
import type { JadeColour } from "./colours";
import { cord, engraved, type Ornament } from "./engraving";
import { gem } from "./gem";
import { PENDANTS } from "./pendants";

/**
 * A fixed palette in the order gem expects: light, body, deep.
 */
const GOLD: JadeColour = ["#fff3c0", "#f3b63f", "#a8701f"];

/**
 * Raises the clarity of faces and heads above the rest, capped at 1: 0.9 becomes 1, not 1.1. A
 * piece at 0.4 reaches 0.6 and so gains the inner glow that gem adds above 0.5.
 */
const paler = (clear: number) => Math.min(1, clear + 0.2);

const PETAL = "M0,-30C17,-20 20,2 0,18C-20,2 -17,-20 0,-30Z";

/** A lotus with two rows of petals. The middle petals are drawn last, above the others. */
const lotus = (y: number, colour: JadeColour, clear: number) => {
  // Offsets are symmetrical around the middle: five petals give -2 to 2, six give -2.5 to 2.5. The
  // sort puts the largest distance first, so inner petals overlap outer ones. With a step of 34
  // the outermost of five stand at x -68 and 68, are turned by 18 degrees and sit 3 lower than the
  // middle one.
  const row = (count: number, step: number, up: number, size: number) =>
    Array.from({ length: count }, (_, i) => i - (count - 1) / 2)
      .sort((one, other) => Math.abs(other) - Math.abs(one))
      .map((i) =>
        at(i * step, y - up + Math.abs(i) * 1.5, gem(PETAL, colour, clear, { w: 5.5, seed: 3 }), i * 9, size),
      );
  // The row of six is drawn first and higher up, the row of five in front of it and 14 lower. Both
  // are flattened before joining, because a nested array would put commas into the markup.
  return [row(6, 29, 8, 0.95), row(5, 34, -6, 1.08)].flat().join("");
};

/** The goddess of mercy down to her shoulders, with almost closed eyes, a hood and a crown. */
const mercy = (colour: JadeColour, clear: number) => {
  const [light, body, deep] = colour;
  // The hooded body comes first, then the face, and then the hair, whose lower curve leaves the
  // face free. The face uses the palette shifted one step lighter, which sets it off from the
  // hood. The crown and the red dot lie on top.
  return [
    gem(
      "M0,-108C32,-108 46,-84 44,-56C42,-34 60,-22 68,8L58,40H-58L-68,8C-60,-22 -42,-34 -44,-56C-46,-84 -32,-108 0,-108Z",
      colour,
      clear,
      { w: 7, seed: 5 },
    ),
    gem(
      "M0,-86C22,-86 28,-70 27,-54C26,-36 14,-24 0,-24C-14,-24 -26,-36 -27,-54C-28,-70 -22,-86 0,-86Z",
      [lit(light, 0.2), light, body],
      paler(clear),
      { w: 5, seed: 8 },
    ),
    fill("M-28,-54C-31,-96 31,-96 28,-54C24,-70 12,-78 0,-79C-12,-78 -24,-70 -28,-54Z", deep),
    line("M-17,-52Q-10,-46 -4,-52M4,-52Q10,-46 17,-52M-6,-35Q0,-30 6,-35M0,-48V-42", deep, 4),
    line("M-19,-60Q-11,-65 -4,-60M4,-60Q11,-65 19,-60", deep, 2.6, { opacity: 0.6 }),
    gem("M-17,-84Q-13,-96 -15,-102L-6,-98L0,-116L6,-98L15,-102Q13,-96 17,-84Q0,-91 -17,-84Z", GOLD, 0.7, { w: 4 }),
    fill(oval(0, -69, 3), "#e8413c"),
  ].join("");
};

/** A vase with a willow twig, held by two hands. */
const vase = (x: number, y: number, colour: JadeColour) =>
  at(x, y, [
    line("M2,-16C2,-40 20,-44 26,-34M2,-22C-4,-40 -16,-40 -20,-32", INK, 7),
    line("M2,-16C2,-40 20,-44 26,-34M2,-22C-4,-40 -16,-40 -20,-32", colour[0], 3),
    gem("M-7,-18H7L5,-8C17,0 16,20 7,26H-7C-16,20 -17,0 -5,-8Z", ["#ffffff", "#eef6ea", "#a9cbb8"], 0.9, { w: 4.5 }),
  ]);

/** Guanyin on a lotus in front of a golden halo. */
const guanyin: Ornament = (colour, clear) =>
  [
    gem(ring(0, -42, 72, 60), GOLD, 0.7, { w: 6 }),
    fill(oval(0, -42, 60), colour[0], { opacity: 0.3 }),
    gem(flow("-98,50 -64,24 0,34 64,24 98,50 78,76 0,84 -78,76", true, 0.2), colour, clear, { w: 7, seed: 2 }),
    mercy(colour, clear),
    engraved("M-40,-8Q0,30 40,-8M-52,12Q-40,44 -8,54M52,12Q40,44 8,54", colour),
    line("M-28,-14Q0,12 28,-14", "#f3b63f", 4, { strokeDasharray: "1 8" }),
    gem("M-82,84H82L68,112H-68Z", GOLD, 0.6, { w: 6 }),
    lotus(84, colour, clear),
    vase(0, 30, colour),
  ].join("");

/** A drop of jade with the goddess as a relief. */
const guanyinPendant: Ornament = (colour, clear) => {
  // The engraved line further down follows this outline at a smaller size and is written out
  // separately, so a change here needs one there too.
  const drop = "M0,-118C40,-104 92,-44 92,16C92,76 54,110 0,112C-54,110 -92,76 -92,16C-92,-44 -40,-104 0,-118Z";
  // The drop is slightly less clear than the relief on it. At clarity 0.55 it gets 0.495 and stays
  // without the inner glow, while the goddess has it. The golden cap comes after the cord and
  // spans y -126 to -104, which hides the cord's end at -112.
  return [
    cord(-112),
    gem(drop, colour, clear * 0.9, { seed: 4 }),
    engraved("M0,-96C32,-84 74,-36 74,16C74,64 44,92 0,94C-44,92 -74,64 -74,16C-74,-36 -32,-84 0,-96Z", colour, 4),
    at(0, 26, mercy(colour, clear), 0, 0.86),
    at(0, 2, lotus(88, colour, clear), 0, 0.82),
    engraved("M-34,22Q0,50 34,22", colour, 4),
    gem("M-12,-126H12L9,-104H-9Z", GOLD, 0.7, { w: 4.5 }),
    vase(0, 54, colour),
  ].join("");
};

/** A golden string of beads around a round belly. */
const beads = [
  line("M-44,-6C-30,34 30,34 44,-6", INK, 11, { strokeDasharray: "0.1 12" }),
  line("M-44,-6C-30,34 30,34 44,-6", "#f7c04a", 7, { strokeDasharray: "0.1 12" }),
].join("");

/** Figures, animals and plants: the most expensive carvings. */
export const FIGURES = {
  guanyin,
  guanyinPendant,
  // Halo and seat lie behind the Buddha, the beads in front. The jade grade affects the figure and
  // the tint within the halo, while the gold keeps a clarity of 0.7. Parameter types here come
  // from the satisfies clause at the end.
  goldenBuddha: (colour, clear) =>
    [
      gem(ring(0, -46, 66, 55), GOLD, 0.7, { w: 6 }),
      fill(oval(0, -46, 55), colour[0], { opacity: 0.3 }),
      gem("M-92,88H92L78,114H-78Z", GOLD, 0.7, { w: 7 }),
      PENDANTS.sittingBuddha(colour, clear),
      engraved("M-70,102H70", GOLD, 4),
      beads,
    ].join(""),
  // The Buddha is reduced and raised by 10 to make room for the lotus. Unlike the golden seat, the
  // base and petals are drawn after the figure and cover its lower edge. The beads aren't moved
  // along with it.
  lotusBuddha: (colour, clear) =>
    at(0, -10, PENDANTS.sittingBuddha(colour, clear), 0, 0.94) +
    beads +
    gem("M-84,84H84L70,112H-70Z", colour, clear, { w: 6 }) +
    lotus(86, colour, clear),
  // Legs and head come before the shell, which hides where they join. The last part of the
  // engraving, a stroke 3 long at -98, -14, is the eye.
  turtle: (colour, clear) =>
    [
      gem("M-78,46C-100,40 -110,58 -92,72L-64,70ZM60,52L92,74C104,60 92,46 78,42Z", colour, clear, { w: 7, seed: 4 }),
      gem(flow("-70,20 -112,14 -116,-18 -96,-36 -72,-28 -60,2", true, 0.2), colour, clear, { w: 7, seed: 6 }),
      gem("M-80,48C-76,-26 -30,-62 14,-62C64,-62 100,-16 98,48Q10,72 -80,48Z", colour, clear, { seed: 3 }),
      engraved(
        "M-78,34Q10,56 96,34M-20,-50L-34,-10L0,12L36,-10L26,-54M-34,-10L-66,8M0,12V46M36,-10L82,6M-98,-14v3",
        colour,
        6,
      ),
    ].join(""),
  // The leaves take the colour of the jade, but the stalk in front of them is always whitish. Only
  // its clarity follows the grade.
  cabbage: (colour, clear) =>
    [
      gem(
        flow(
          "-48,-10 -86,-40 -76,-78 -44,-70 -30,-102 0,-84 28,-104 46,-72 80,-78 86,-38 50,-8 30,20 -28,20",
          true,
          0.2,
        ),
        colour,
        clear,
        { seed: 4 },
      ),
      gem(
        flow("-40,-20 -18,-46 0,-20 20,-48 42,-18 48,40 28,96 -26,96 -48,40", true, 0.17),
        ["#ffffff", "#e4f6e0", "#9fcbb0"],
        clear,
        { w: 6, seed: 2 },
      ),
      engraved(
        "M0,-18V90M-22,-28Q-30,30 -16,88M22,-28Q30,30 16,88M-56,-56L-38,-30M56,-56L38,-30M-24,-84L-16,-50M26,-84L18,-52",
        colour,
      ),
    ].join(""),
  pixiu: (colour, clear) => {
    // The seeds run from 2 to 6, so neighbouring curls have different clouds. Later curls overlap
    // earlier ones.
    const curls = [
      [10, -66],
      [24, -44],
      [26, -18],
      [12, 4],
      [-12, 12],
    ].map(([x, y], i) => gem(oval(x, y, 17), colour, clear, { w: 5.5, seed: i + 2 }));
    // Goes from the cord and tail over body, legs and wing to the head. The curls and the golden
    // horn come just before the head, which covers their inner ends. As curls is itself an array,
    // the list must be flattened before joining, or commas would end up in the markup.
    return [
      cord(-90),
      gem(flow("58,52 92,26 80,-4 104,-40 114,2 104,44 76,72", true, 0.2), colour, clear, { w: 6.5, seed: 7 }),
      gem("M-26,-16C12,-36 62,-8 78,44C86,72 80,96 74,98H-8L-30,40Z", colour, clear, { seed: 3 }),
      gem("M-62,98C-66,86 -52,84 -50,78L-54,14H-6L-12,98Z", colour, clear, { w: 7, seed: 5 }),
      engraved("M26,96C20,62 54,46 66,66C74,82 58,92 50,82M-48,98v-9M-34,98v-9M38,98v-9M54,98v-9", colour, 5),
      gem(
        "M8,16C14,-18 44,-40 88,-44C76,-32 82,-26 70,-20C78,-12 62,-6 60,0C64,8 46,12 40,18C28,26 12,26 8,16Z",
        colour,
        clear,
        { w: 6, seed: 4 },
      ),
      engraved("M24,12C36,0 46,-10 66,-20M22,2C34,-12 46,-22 72,-32", colour, 4),
      curls,
      gem("M-26,-82C-22,-100 -8,-110 6,-110C-2,-100 -2,-90 -4,-78Z", GOLD, 0.7, { w: 5.5 }),
      gem(
        flow("-36,-86 -2,-76 8,-44 -4,-14 -34,2 -74,-6 -88,-28 -84,-46 -70,-56 -60,-78", true, 0.17),
        colour,
        paler(clear),
        { w: 7, seed: 6 },
      ),
      fill(oval(-38, -50, 10, 11), "#fffdf0", { stroke: INK, strokeWidth: 4 }),
      fill(oval(-41, -49, 4.6), INK),
      line("M-54,-66Q-40,-74 -24,-62", colour[2], 7),
      line("M-84,-24Q-54,-6 -18,-24M-76,-40v1", colour[2], 6),
      fill("M-70,-18l6,12l7,-9ZM-46,-13l6,12l7,-12Z", "#fffdf0", { stroke: INK, strokeWidth: 3 }),
    ]
      .flat()
      .join("");
  },
  // The handle comes first and the cloud-shaped head covers its upper end. The two golden scrolls
  // repeat the first two curves of the engraving exactly, so both paths must be changed together.
  // The pendant at the lower end has a fixed clarity of 0.2 and therefore never gets the inner
  // glow.
  sceptre: (colour, clear) =>
    [
      gem(
        flow("-22,-46 -8,-20 -22,14 8,54 60,76 96,62 100,84 56,102 -12,78 -50,20 -38,-20 -50,-40", true, 0.17),
        colour,
        clear,
        { seed: 3 },
      ),
      gem(
        flow("-38,-108 -10,-104 6,-84 34,-80 38,-52 12,-34 -26,-28 -70,-34 -96,-56 -88,-84 -62,-86", true, 0.2),
        colour,
        clear,
        { w: 7, seed: 6 },
      ),
      engraved(
        "M-66,-52C-76,-72 -46,-82 -44,-62C-42,-50 -56,-50 -56,-60M14,-50C24,-70 -6,-80 -8,-60C-10,-48 4,-48 4,-58M-26,-44Q-24,-70 -26,-92M-18,34Q10,72 62,88",
        colour,
      ),
      line(
        "M-66,-52C-76,-72 -46,-82 -44,-62C-42,-50 -56,-50 -56,-60M14,-50C24,-70 -6,-80 -8,-60C-10,-48 4,-48 4,-58",
        "#f7c04a",
        4.5,
      ),
      gem(oval(-28, -84, 9, 8), ["#ffc0b0", "#e8413c", "#8f1f34"], 0.9, { w: 4 }),
      gem(oval(-30, 2, 8, 14), GOLD, 0.8, { w: 4 }),
      line("M92,76Q108,84 104,96", "#f3b63f", 5),
      gem("M96,94H112L116,122H92Z", ["#ff8f80", "#e8413c", "#8f1f34"], 0.2, { w: 4 }),
    ].join(""),
} satisfies Record<string, Ornament>;
