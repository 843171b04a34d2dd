import { oval } from "#art/kit";
import { flow } from "../kit";
import type { JadeColour } from "./colours";
import { cord, engraved, type Ornament } from "./engraving";
import { gem } from "./gem";
import { PENDANTS } from "./pendants";

const GOLD: JadeColour = ["#fff3c0", "#f3b63f", "#a8701f"];

const guanyin: Ornament = (colour, clear) =>
  [
    gem(flow("-60,100 -66,74 -34,68 0,76 34,68 66,74 60,100 0,108", true, 0.2), colour, clear, { w: 7, seed: 2 }),
    gem(
      flow("0,-112 34,-92 44,-56 40,-30 54,10 46,78 0,88 -46,78 -54,10 -40,-30 -44,-56 -34,-92", true, 0.17),
      colour,
      clear,
      { w: 7, seed: 5 },
    ),
    gem(oval(0, -58, 25, 28), colour, Math.min(1, clear + 0.2), { w: 5, seed: 8 }),
    gem("M-8,-98Q0,-118 8,-98L4,-86H-4Z", GOLD, 0.6, { w: 4 }),
    engraved(
      "M-12,-60q5,-4 9,0M4,-60q5,-4 9,0M-5,-46Q0,-42 5,-46M-34,-22Q0,12 34,-22M-26,2Q0,34 26,2M-30,34Q0,60 30,34M0,10V78M-26,-80Q0,-98 26,-80",
      colour,
    ),
    gem("M30,-8L40,-8L42,16C50,24 46,40 35,40C24,40 20,24 28,16Z", colour, Math.min(1, clear + 0.1), { w: 5, seed: 3 }),
  ].join("");

/** Carvings of beings and of what grows: the dearest. */
export const FIGURES = {
  guanyin,
  guanyinPendant: (colour, clear) => cord(-112) + guanyin(colour, clear),
  goldenBuddha: (colour, clear) =>
    gem("M-92,88H92L78,116H-78Z", GOLD, 0.7, { w: 7 }) +
    PENDANTS.sittingBuddha(colour, clear) +
    engraved("M-70,102H70", GOLD, 4),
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
  pixiu: (colour, clear) =>
    [
      cord(-86),
      gem("M28,-8C40,-52 92,-62 104,-34C84,-34 92,-16 70,-10C84,-4 70,12 52,14Z", colour, clear, { w: 7, seed: 7 }),
      gem("M-52,20C-60,-10 0,-36 50,-14C92,2 100,50 88,84H50L44,62H-10L-14,84H-54Z", colour, clear, { seed: 3 }),
      gem(flow("-22,-86 14,-74 18,-34 -4,-4 -44,4 -90,-4 -98,-34 -76,-50 -64,-80 -50,-62", true, 0.16), colour, clear, {
        w: 7,
        seed: 5,
      }),
      engraved(
        "M-54,-44v4M-84,-28v3M-92,-12Q-66,4 -40,-14M4,-60Q24,-40 10,-12M58,34Q76,44 66,66M-44,84v-12M-32,84v-12M62,84v-12M74,84v-12M14,4Q44,0 56,24",
        colour,
        6,
      ),
    ].join(""),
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
    ].join(""),
} satisfies Record<string, Ornament>;
