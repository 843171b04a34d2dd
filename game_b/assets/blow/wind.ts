import { type PartMoves, thing } from "#engine/figures";
import { at, picture } from "#engine/layout";

const blows = (from: number): PartMoves => ({
  x: [0, 60, from, 60, 100, -70],
  scaleX: [0, 0.4, from, 0.4, 60, 1.1, 100, 1.3],
  alpha: [0, 0, from, 0, from + 12, 1, 66, 1, 100, 0],
});

/** Swirls of air from a mouth. They move to the left if `way` is 1, to the right if it is -1. */
export const wind = (way: 1 | -1) =>
  thing({
    size: [200, 200],
    parts: [1, 2, 3].map((curl) =>
      picture(`curl${curl}`, `blow://wind/${curl}`, { ...at(way * -100, 100), scale: [way, 1] }),
    ),
    animations: {
      idle: {
        length: 0.5,
        loop: true,
        moves: Object.fromEntries(
          [10, 0, 18].map((from, i) => {
            const { x, ...rest } = blows(from);
            return [`curl${i + 1}`, { ...rest, x: x!.map((key, at) => (at % 2 ? way * (key as number) : key)) }];
          }),
        ),
      },
    },
  });

/** The rotating whirlwind on the button. */
export const whirl = thing({
  size: [150, 150],
  parts: [picture("tornado", "blow://tornado", at(0, 75))],
  animations: {
    idle: {
      length: 0.7,
      loop: true,
      moves: { tornado: { x: [0, -5, 50, 5, 100, -5], turn: [0, -4, 50, 4, 100, -4] } },
    },
    play: {
      length: 0.3,
      moves: { tornado: { scale: [0, 1, 35, 1.35, 100, 1], turn: [0, 0, 35, 14, 70, -8, 100, 0] } },
    },
  },
});
