import { oval } from "#art/kit";
import { flow } from "../kit";
import { cord, engraved, type Ornament } from "./engraving";
import { gem } from "./gem";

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
      flow(
        "-52,-70 -60,-44 -50,-22 -40,-34 -24,-14 0,-8 24,-14 40,-34 50,-22 60,-44 52,-70 40,-66 34,-96 0,-108 -34,-96 -40,-66",
      ),
      colour,
      clear,
      { w: 7, seed: 3 },
    ),
    engraved(
      "M-26,-62Q-17,-74 -8,-62M8,-62Q17,-74 26,-62M-18,-40Q0,-20 18,-40M0,40v4M-60,84Q-20,72 0,92Q20,72 60,84",
      colour,
      5.5,
    ),
  ].join("");

/** Carvings that are worn. */
export const PENDANTS = {
  zodiacTablet: (colour, clear) =>
    cord(-92) +
    gem("M-58,-92H58Q70,-92 70,-80V86Q70,100 56,100H-56Q-70,100 -70,86V-80Q-70,-92 -58,-92Z", colour, clear) +
    engraved(
      "M-52,-74H52V82H-52ZM-20,46Q-44,30 -34,0Q-30,-26 -4,-34L4,-56L18,-36Q40,-22 34,6Q30,30 12,44M-10,-6h1M16,-6h1M-4,12Q4,18 12,12M12,44Q34,60 40,34",
      colour,
    ),
  buddha: (colour, clear) => cord(-100) + sittingBuddha(colour, clear),
  sittingBuddha,
  lock: (colour, clear) =>
    cord(-84) +
    gem(
      flow(
        "0,-86 28,-66 66,-70 98,-36 84,6 92,48 58,84 24,78 0,98 -24,78 -58,84 -92,48 -84,6 -98,-36 -66,-70 -28,-66",
        true,
        0.2,
      ),
      colour,
      clear,
    ) +
    engraved(
      "M-58,-34Q0,-60 58,-34Q70,10 46,46Q0,66 -46,46Q-70,10 -58,-34ZM-26,-10H26M0,-28V36M-18,34H18M-22,12h44",
      colour,
    ),
  bangle: (colour, clear) => gem(oval(0, 0, 98, 90) + oval(0, 2, 62, 56), colour, clear),
} satisfies Record<string, Ornament>;
