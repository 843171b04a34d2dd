import { type PartMoves, skeleton, thing } from "#engine/figures";
import { at, picture } from "#engine/layout";

/** The y position of the heap in its scene. */
export const GROUND = 1150;

export interface Stone {
  x: number;
  /** Position of its lower edge, with y upwards. */
  y: number;
  width: number;
  height: number;
  colour: string;
  seed: number;
}

/** Sorted from back to front. */
export const STONES: readonly Stone[] = [
  { x: 150, y: 16, width: 214, height: 158, colour: "#b0a9c2", seed: 5 },
  { x: -10, y: 10, width: 286, height: 262, colour: "#bdb6c9", seed: 8 },
  { x: 232, y: -6, width: 156, height: 104, colour: "#d6cfdc", seed: 4 },
  { x: -118, y: -14, width: 168, height: 112, colour: "#cdc5d2", seed: 3 },
  { x: 92, y: -24, width: 206, height: 128, colour: "#cdc5d2", seed: 11 },
  { x: -28, y: -34, width: 130, height: 78, colour: "#d9d2e0", seed: 13 },
];

/** When the pick hits, in percent of an animation. */
const BITE = 56;

/** Each stone jumps when the pick hits. Small and near stones jump higher. */
const jumps = (power: number) =>
  Object.fromEntries(
    STONES.map(({ x, height }, i): [string, PartMoves] => {
      const high = power * Math.max(0.15, (1 - Math.abs(x + 60) / 420) * (150 / height));
      const side = i % 2 ? 1 : -1;
      return [
        `stone${i}`,
        {
          y: [
            0,
            0,
            "hold",
            BITE,
            0,
            "quadOut",
            BITE + 12,
            16 * high,
            "quadIn",
            BITE + 26,
            0,
            BITE + 31,
            4 * high,
            94,
            0,
          ],
          turn: [0, 0, "hold", BITE, 0, BITE + 12, 3.4 * side * high, BITE + 28, -1 * side * high, 96, 0],
        },
      ];
    }),
  );

const digs = (length: number, plays: string, power: number) => ({
  length,
  loop: true,
  moves: { digger: { plays: [0, plays] as const }, ...jumps(power) },
  events: [[BITE - 14, "swing"] as const, [BITE, "blow"] as const],
});

const stone = (i: number) => {
  const { x, y, height } = STONES[i];
  return picture(`stone${i}`, `quarry://stone/${i}`, at(x, y + height / 2));
};

/** The hero digs in a heap of stones. */
export const pick = thing({
  size: [640, 420],
  parts: [
    [0, 1, 2].map(stone),
    skeleton("digger", "quarry://skel/digger", { ...at(-206, -40), pivot: [0.5, 1], scale: 1.1, plays: "idle" }),
    [3, 4, 5].map(stone),
  ],
  animations: {
    idle: { length: 3, loop: true, moves: { digger: { plays: [0, "idle"] } } },
    play1: digs(0.9, "play1", 1),
    play2: digs(0.62, "play2", 1.5),
  },
});
