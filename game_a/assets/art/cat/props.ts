// The cat's clothes and accessories.
import { blur, fill, linear, oval, radial, rimmed, stroke, tufted } from "#art/kit";
import type { Pixels } from "#art/recipe";
import { drawCarving, icon } from "../jades/layers";
import { buckle } from "../jades/plain";
import { laidOn } from "../layering";
import { DEEP_RED, RED, RED_SHINE } from "./coat";
import { type CatPart, drawPart } from "./part";

/**
 * Middle and radius of each coin. The cap adds a smaller ring of 0.45 times the radius as the
 * hole.
 */
const COINS = [
  [-122, -22, 15],
  [-52, -28, 21],
  [44, -30, 21],
  [116, -24, 15],
  [-82, -86, 14],
  [0, -92, 17],
  [76, -88, 14],
];

/** A silk cap with woven coins. */
export function cap(): CatPart {
  const dome = tufted([-158, 4, 0.3, -148, -62, 1, -70, -126, 1, 60, -128, 1, 146, -64, 1, 158, 4, 0.3, 0, 40, 1]);
  // Drawn after the dome and its seams, so that it covers their lower ends.
  const hem = tufted([-164, -8, 0.2, 0, 26, 1, 164, -8, 0.2, 162, 18, 0.4, 0, 58, 1, -162, 18, 0.4]);
  const seams = "M-4 -130V20M-30 -128Q-104 -70 -98 20M26 -128Q100 -70 94 20";
  return {
    reach: 190,
    over: [
      fill(dome, radial("#7d4a58 #3a1d28@.45 #14080b", [0.32, 0.25, 0.85])),
      COINS.map(([x, y, size]) => stroke(oval(x, y, size) + oval(x, y, size * 0.45), "#e0a94e", 3, { opacity: 0.3 })),
      stroke(seams, "#0b0305", 3, { opacity: 0.6 }),
      stroke("M-120 -52Q-96 -96 -48 -112", "#ffd9c4", 14, { opacity: 0.4, filter: blur(7) }),
      rimmed(hem, RED, DEEP_RED, 5),
      stroke("M-150 2Q-80 26 6 34", RED_SHINE, 5, { opacity: 0.7 }),
      fill(oval(-2, -140, 30), "#4a0d06"),
      fill(oval(-2, -142, 28), radial("#ff9d84 #cf3a26@.4 #7c1a10", [0.36, 0.3, 0.75])),
      fill(oval(-12, -152, 8, 6), "#fff", { opacity: 0.8 }),
    ],
  };
}

/**
 * The rings are stacked from wide to narrow. The dark one covers radii 91.5 to 124.5 and the brass
 * one 97.5 to 122.5, which leaves a dark rim outside. The glass has an opacity of just 0.05, so
 * that the eye behind it stays visible.
 */
export const loupe = (): CatPart => ({
  reach: 130,
  over: [
    stroke(oval(0, 0, 108), "#3a1a08", 33),
    stroke(oval(0, 0, 110), linear("#fff3c2 #eab04c@.3 #8f5318@.68 #e3a54d", [0, 0, 1, 1]), 25),
    stroke(oval(0, 0, 96), linear("#5c300c #c98a3a@.6 #ffe6a0", [0, 0, 1, 1]), 7),
    stroke(oval(0, 0, 118), "#fff6d0", 2.5, { opacity: 0.8 }),
    fill(oval(0, 0, 94), "#fff8e0", { opacity: 0.05 }),
    stroke("M-76 -22Q-66 -64 -26 -76", "#fff", 11, { opacity: 0.5 }),
  ],
});

/** A jade on a red loop. It swings about the upper end of the loop. */
export function pendant(): Pixels {
  const loop = "M-5 -14L0 36L6 -14";
  // A soft brown shade that makes the jade seem to rest on the fur. It must be the lowest layer.
  const onFur = drawPart({
    reach: 140,
    over: stroke(oval(5, 60, 38), "#6b2a0c", 44, { opacity: 0.5, filter: blur(5) }),
  });
  const cord = drawPart({ reach: 140, over: [stroke(loop, DEEP_RED, 9), stroke(loop, RED, 5)] });
  // The pictures of the parts are 224 pixels wide with the joint at 112. The jade of 102 pixels is
  // centred on it, as 61 + 51 = 112. The cord comes last and passes in front of the jade.
  return laidOn(laidOn(onFur, drawCarving(buckle(), icon, 102), 61, 102), cord);
}
