import { type PartMoves, thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";

/** The sleeve is stretched, since it must extend from the opponent's chin to the lower edge of the screen. */
const fist = (name: string, x: number, way: number) =>
  box(name, { ...at(x, 120), scale: [way * 1.5, 1.5], turn: way * 12 }, [
    picture("sleeve", "boxing://fight/sleeve", at(0, -486, 160, 900)),
    picture("hand", "boxing://fight/fist", at(0, 0)),
  ]);

/**
 * The fist moves back, then forwards to the opponent, where it arrives in the middle of the animation, and back again.
 */
const punch = (way: number): PartMoves => ({
  x: [0, 0, 24, way * 40, "quadIn", 50, way * -130, 60, way * -130, 100, 0],
  y: [0, 0, 24, -80, "quadIn", 50, 690, 60, 676, 100, 0],
  turn: [0, 0, 24, way * 8, 50, way * -16, 100, 0],
  scale: [0, 1, 24, 1.12, "quadIn", 50, 0.7, 60, 0.72, 100, 1],
});
const guard = (way: number): PartMoves => ({
  x: [0, 0, 30, way * -46, 100, 0],
  y: [0, 0, 30, 60, 100, 0],
});
const shaken = (way: number): PartMoves => ({
  x: [0, 0, 16, way * 70, 40, way * 40, 100, 0],
  y: [0, 0, 16, -120, 40, -70, 60, -90, 100, 0],
  turn: [0, 0, 16, way * 22, 40, way * 8, 60, way * 14, 100, 0],
});

/** The player's own fists. A punch hits 0.4 s after it has started. */
export const fists = thing({
  size: [560, 420],
  parts: [fist("left", -190, 1), fist("right", 190, -1)],
  animations: {
    idle: {
      length: 1.1,
      loop: true,
      moves: { left: { y: [0, 0, 50, 18, 100, 0] }, right: { y: [0, 16, 50, 0, 100, 16] } },
    },
    gongji1: { length: 0.8, moves: { right: punch(1), left: guard(-1) }, events: [[50, "hit"]] },
    gongji2: { length: 0.8, moves: { left: punch(-1), right: guard(1) }, events: [[50, "hit"]] },
    win: {
      length: 1,
      moves: {
        left: { y: [0, 0, 12, -50, 30, 330, 50, 240, 70, 330, 100, 260], turn: [0, 0, 30, -10, 100, -6] },
        right: { y: [0, 0, 16, -50, 34, 340, 54, 250, 74, 340, 100, 260], turn: [0, 0, 34, 10, 100, 6] },
      },
    },
    shouji: { length: 0.5, moves: { left: shaken(-1), right: shaken(1) } },
  },
});
