/*
 * Animates five coins that drop one after another and a glow that flares up where they land. The
 * table of coins supplies both the picture parts and their movements, matched by the names coin0
 * to coin4.
 */
import { type PartMoves, thing } from "#engine/figures";
import { at, picture } from "#engine/layout";

const COINS = [
  { x: -34, from: 0, turn: 260 },
  { x: 30, from: 9, turn: -300 },
  { x: -4, from: 18, turn: 340 },
  { x: 20, from: 28, turn: -220 },
  { x: -20, from: 38, turn: 280 },
];
/**
 * The fall in percent of the animation, here 0.27 seconds. The coins land at 30, 39, 48, 58 and
 * 68; "from" plus this value must stay below 100, where the alpha track ends. The event "clink"
 * fires with the first landing.
 */
const FALL = 30;

/** A coin falls from far above into the bowl. The bowl's opening is at the lower edge. */
const falls = ({ x, from, turn }: (typeof COINS)[number]): PartMoves => ({
  x: [0, x * 3, from, x * 3, from + FALL, 0],
  y: [0, 560, from, 560, "quadIn", from + FALL, 0],
  turn: [0, 0, from, 0, from + FALL, turn],
  alpha: [0, 0, from, 0, from + 2, 1, from + FALL - 1, 1, from + FALL, 0, 100, 0],
});

/** The coins for a beggar. */
export const alms = thing({
  size: [220, 600],
  parts: [
    ...COINS.map(({ x }, i) => picture(`coin${i}`, "publicRes://ui/coin", at(x, 0, 68, 68))),
    picture("glow", "publicRes://ui/spark", at(0, 20, 150, 150)),
  ],
  animations: {
    play: {
      length: 0.9,
      moves: {
        ...Object.fromEntries(COINS.map((coin, i) => [`coin${i}`, falls(coin)])),
        glow: {
          alpha: [0, 0, FALL - 2, 0, FALL + 4, 1, 72, 1, 100, 0],
          scale: [0, 0.3, FALL, 0.3, FALL + 6, 1, 44, 0.6, 52, 1.2, 62, 0.7, 72, 1.4, 100, 0.2],
          turn: [0, 0, 100, 120],
        },
      },
      events: [[FALL, "clink"]],
    },
  },
});
