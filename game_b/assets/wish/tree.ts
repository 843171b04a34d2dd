import { type Keys, type PartMoves, thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";

/** The y position of the tree in its scene. */
export const GROUND = 1230;
/** Height of the middle of each part's picture above the foot of the trunk. */
export const MIDDLE = 350;

/** Positions and lengths of the ribbons, below the lower leaves and on the upper ones. */
const LOW = [
  [-196, 312, 0.8],
  [-122, 300, 0.85],
  [96, 296, 1],
  [172, 302, 1.2],
  [246, 318, 0.9],
];
const HIGH = [
  [-196, 452, 0.95],
  [-104, 440, 1.1],
  [-20, 446, 0.85],
  [66, 438, 1.05],
  [150, 446, 0.9],
];
const LANTERNS = [
  [-152, 402],
  [112, 396],
];

const hung = (kind: string, rows: readonly number[][], first = 0) =>
  rows.map(([x, y, scale = 1], i) =>
    picture(`${kind}${first + i}`, `wish://${kind}`, { ...at(x, y), pivot: [0.5, 0], scale }),
  );

/** Each ribbon swings with a different phase. */
function swings(degrees: number, rounds: number): Record<string, PartMoves> {
  const names = [...[...LOW, ...HIGH].map((_, i) => `ribbon${i}`), ...LANTERNS.map((_, i) => `lantern${i}`)];
  const steps = 8 * rounds;
  const swing = (i: number): Keys =>
    Array.from({ length: steps + 1 }, (_, step) => [
      (100 * step) / steps,
      degrees * Math.sin((step / 8) * 2 * Math.PI + i * 1.9),
    ]).flat();
  return Object.fromEntries(names.map((name, i) => [name, { turn: swing(i) }]));
}

/** The trunk is pulled once to each side, and the leaves follow. */
const shakes = (length: number, power: number) => ({
  length,
  loop: true,
  moves: {
    tree: { turn: [0, 0, 16, -1.4 * power, 34, 1.5 * power, 52, -1.1 * power, 70, 0.7 * power, 86, -0.3, 100, 0] },
    low: {
      x: [0, 0, 22, 12 * power, 40, -13 * power, 58, 9 * power, 76, -5 * power, 100, 0],
      y: [0, 0, 45, -9, 60, 4, 100, 0],
    },
    high: {
      x: [0, 0, 26, 20 * power, 44, -21 * power, 62, 14 * power, 80, -7 * power, 100, 0],
      scaleY: [0, 1, 24, 0.97, 45, 1.03, 66, 0.985, 100, 1],
    },
    ...swings(17 * power, 2),
  },
  events: [[8, "swing"] as const, [44, "blow"] as const],
});

export const tree = thing({
  size: [700, 760],
  parts: [
    box("tree", at(0, 0), [
      box("low", at(0, 0), [picture("", "wish://tree/back", at(0, MIDDLE))]),
      picture("", "wish://tree/trunk", at(0, MIDDLE)),
      hung("ribbon", LOW),
      box("high", at(0, 0), [
        picture("", "wish://tree/front", at(0, MIDDLE)),
        hung("ribbon", HIGH, LOW.length),
        hung("lantern", LANTERNS),
      ]),
    ]),
  ],
  animations: {
    idle: {
      length: 5,
      loop: true,
      moves: { low: { x: [0, -3, 50, 3, 100, -3] }, high: { x: [0, 4, 50, -5, 100, 4] }, ...swings(5, 2) },
    },
    play1: shakes(0.9, 1),
    play2: shakes(0.74, 1.35),
  },
});
