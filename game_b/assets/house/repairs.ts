import { type PartMoves, thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";
import { MENDED_FLOOR, MENDED_WINDOW } from "./mended";

interface Nailed {
  x: number;
  /** Upwards. */
  y: number;
  turn: number;
  width: number;
}

/** Length of the board in the picture. */
const LENGTH = 250;
const SECONDS = 2.7;
const share = (seconds: number) => +((seconds / SECONDS) * 100).toFixed(1);
/**
 * When the boards land and the hammer hits, in percent. Each board gets two blows, with the same timing as the sound
 * "beat".
 */
const LANDS = [0, 1.7].map(share);
const BLOWS = [0.36, 0.72, 2.06, 2.42].map(share);
/** How far the hammer is swung back, in degrees. */
const BACK = 56;

/** Two boards are nailed over 0, 0. Then dust hides the exchange of the pictures behind them. */
function repair(boards: readonly Nailed[]) {
  const spots = boards.flatMap(({ x, y, width }) => [-0.36, 0.36].map((end) => ({ x: x + end * width, y })));
  const along = (key: "x" | "y") => BLOWS.flatMap((time, i) => [time - 7, spots[i][key], time + 3, spots[i][key]]);
  const swing = BLOWS.flatMap((time) => [time - 7, BACK, "quadIn" as const, time, -4, time + 3, 8]);
  const flash = BLOWS.flatMap((time) => [time - 0.5, 0, time, 1, time + 4, 0]);
  const [, second] = LANDS;
  const puff = (across: number) => {
    const start = BLOWS[3];
    return {
      x: [0, 0, "hold", start, 0, "quadOut", 100, across],
      y: [0, 0, "hold", start, 0, "quadOut", 100, 30],
      scale: [0, 0, "hold", start, 0.5, "quadOut", 100, 1.7],
      alpha: [0, 0, "hold", start, 1, 97, 0.85, 100, 0.5],
    } satisfies PartMoves;
  };
  const board = ({ x, y, turn, width }: Nailed, name: string) =>
    box(name, { ...at(x, y), turn }, [
      picture("", "house://shack/board_1", { ...at(0, 0), turn: -2, scale: [width / LENGTH, 1] }),
    ]);
  return thing({
    size: [320, 260],
    parts: [
      board(boards[0], "first"),
      board(boards[1], "second"),
      picture("dustL", "house://repair/dust", at(-60, 0)),
      picture("dustR", "house://repair/dust", at(60, 0)),
      box("blow", at(0, 0), [
        picture("hit", "house://repair/hit", at(0, 0)),
        box("arm", at(150, -40), [picture("hammer", "house://repair/hammer", { ...at(0, 0), turn: -62 })]),
      ]),
    ],
    animations: {
      play: {
        length: SECONDS,
        moves: {
          first: { scale: [0, 1.25, "quadIn", 3, 1], turn: [0, 0, 4, 1.5, 8, 0] },
          second: {
            y: [0, 160, "hold", second - 12, 160, "quadIn", second, 0],
            turn: [0, 14, "hold", second - 12, 14, second, 0],
            alpha: [0, 0, "hold", second - 12, 0, second - 8, 1],
          },
          blow: { x: along("x"), y: along("y") },
          arm: { turn: [0, BACK, ...swing], alpha: [0, 0, 4, 1, 34, 1, 40, 0, 64, 0, 69, 1, 92, 1, 96, 0] },
          hit: { alpha: [0, 0, ...flash, 100, 0] },
          dustL: puff(-90),
          dustR: puff(90),
        },
      },
    },
  });
}

const upwards = ({ x, y, turn, width }: Nailed): Nailed => ({ x, y: -y, turn, width });

export const repairWindow = repair(MENDED_WINDOW.map(upwards));
export const repairFloor = repair(MENDED_FLOOR.map(upwards));
export const repairBed = repair([
  { x: -110, y: 40, turn: -4, width: 240 },
  { x: 110, y: 38, turn: 3, width: 240 },
]);

/** A finger shows how to drag a board to the next thing to repair. Scripts set the position of the part "goal". */
export const finger = thing({
  size: [150, 160],
  parts: [
    box("way", at(0, 0)),
    box("goal", at(0, 400)),
    box("hand", at(0, 0), [
      picture("board", "house://shack/board_1", { ...at(0, 0), alpha: 0.75 }),
      picture("finger", "house://repair/finger", at(56, -62)),
    ]),
  ],
  animations: {
    play2: {
      length: 2,
      loop: true,
      moves: {
        way: { x: [0, 0, 18, 0, "sineInOut", 72, 100, 100, 100] },
        hand: { alpha: [0, 0, 8, 1, 84, 1, 94, 0, 100, 0] },
        finger: { scale: [0, 1.15, 14, 1, 76, 1, 84, 1.15, 100, 1.15] },
        board: { alpha: [0, 0, 12, 0, 18, 1] },
      },
    },
  },
  arrange: (part) => {
    const share = part("way").x / 100;
    const { x, y } = part("goal");
    part("hand").setPosition(x * share, y * share);
  },
});
