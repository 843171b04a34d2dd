import { type PartMoves, thing } from "#engine/figures";
import { at, picture } from "#engine/layout";

/** The origin is in the middle of the lower edge, which is aligned with that of the plot. */
const SIZE = [250, 260] as const;
const ACROSS = [-84, -50, -16, 18, 52, 86];

const bits = (kind: string, height: number) =>
  ACROSS.map((x, i) => picture(`bit${i}`, `farm://care/${kind}`, at(x * 0.9, height)));

/** The particles fall one after the other, and disappear on the ground. */
const rain = (from: number, step: number, depth: number): Record<string, PartMoves> =>
  Object.fromEntries(
    ACROSS.map((x, i) => {
      const start = from + step * i;
      const end = start + 22;
      const keys = { alpha: [0, 0, "hold", start, 1, end - 3, 1, end, 0] as const };
      return [
        `bit${i}`,
        {
          ...keys,
          y: [0, 0, "hold", start, 0, "quadIn", end, -depth - (i % 2) * 34],
          x: [0, 0, start, 0, end, x * 0.06],
        },
      ];
    }),
  );

/** The tool appears from above, moves across the plot while it is tilted, and disappears. */
const poured = (tip: number): PartMoves => ({
  x: [0, 50, 16, 44, 78, -42, 100, -50],
  y: [0, 40, 16, 0, 80, 0, 100, 36],
  turn: [0, 0, 22, tip, 76, tip, 94, 0],
  scale: [0, 0.5, "backOut", 16, 1.15, 82, 1.15, 100, 0.6],
  alpha: [0, 0, 8, 1, 86, 1, 100, 0],
});

const tool = (stage: number, height = 176) => picture("tool", `farm://care/${stage}`, at(30, height));

const water = thing({
  size: SIZE,
  parts: [bits("drop", 120), tool(1)],
  animations: { play2: { length: 0.9, moves: { tool: poured(-34), ...rain(20, 10, 96) } } },
});

const manure = thing({
  size: SIZE,
  parts: [bits("grain", 126), tool(2)],
  animations: { play: { length: 0.8, moves: { tool: poured(-118), ...rain(20, 10, 104) } } },
});

const puff = (start: number, aside: number): PartMoves => ({
  x: [0, 0, "hold", start, 0, "quadOut", start + 36, aside],
  y: [0, 0, "hold", start, 0, "quadOut", start + 36, -52],
  scale: [0, 0.2, "hold", start, 0.2, "quadOut", start + 36, 1.7],
  alpha: [0, 0, "hold", start, 0.95, start + 36, 0],
});

const spray = thing({
  size: SIZE,
  parts: [
    [0, 1, 2].map((i) => picture(`mist${i}`, "farm://care/mist", at(26, 150))),
    picture("tool", "farm://care/3", at(72, 140)),
  ],
  animations: {
    play: {
      length: 0.8,
      moves: {
        tool: {
          scale: [0, 0.5, "backOut", 14, 1.1, 20, 1, 26, 1.1, 42, 1, 48, 1.1, 62, 1, 68, 1.1, 88, 1.1, 100, 0.6],
          turn: [0, 0, 20, -14, 26, -4, 42, -14, 48, -4, 62, -14, 68, -4, 100, 0],
          alpha: [0, 0, 8, 1, 88, 1, 100, 0],
        },
        mist0: puff(20, -60),
        mist1: puff(42, -110),
        mist2: puff(62, -84),
      },
    },
  },
});

/** A long cut from right to left. */
const sickle = thing({
  size: SIZE,
  parts: [
    picture("sweep", "farm://care/sweep", at(0, 84)),
    bits("leaf", 70),
    picture("tool", "farm://care/4", at(96, 110)),
  ],
  animations: {
    play: {
      length: 0.6,
      moves: {
        tool: {
          x: [0, 0, 28, 26, "cubicIn", 52, -168, 100, -176],
          y: [0, 0, 28, 26, "cubicIn", 52, -20, 100, 10],
          turn: [0, 0, 28, 34, "cubicIn", 52, -80, 100, -66],
          scale: [0, 0.6, "backOut", 22, 1.2, 74, 1.2, 100, 0.8],
          alpha: [0, 0, 8, 1, 76, 1, 100, 0],
        },
        sweep: { alpha: [0, 0, "hold", 42, 0.95, 66, 0], scale: [0, 0.8, 42, 0.9, 66, 1.15] },
        ...Object.fromEntries(
          ACROSS.map((x, i): [string, PartMoves] => [
            `bit${i}`,
            {
              alpha: [0, 0, "hold", 46, 1, 84, 1, 100, 0],
              x: [0, 0, "hold", 46, 0, "quadOut", 100, x * 0.7 - 20],
              y: [0, 0, "hold", 46, 0, "quadOut", 76, 74 + (i % 3) * 26, "quadIn", 100, 30],
              turn: [0, 0, 46, 0, 100, (i % 2 ? 1 : -1) * 260],
            },
          ]),
        ),
      },
    },
  },
});

/** By the stage of a crop: watering, fertilising, spraying and cutting. */
export const careSkeletons = {
  "skel/care1": water,
  "skel/care2": manure,
  "skel/care3": spray,
  "skel/care4": sickle,
};
