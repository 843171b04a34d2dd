/*
 * Animates the life below and on the water as two looping things. A fish starts at x -470, beyond
 * the left edge of the 750 wide scene at -375, and an offset of 940 takes it to 470, beyond the
 * right edge. "hold" then keeps it there until it jumps back unseen. `far0` crosses in 60 % of 26
 * s, or 15.6 s. The weeds have no moves and stand still.
 */
import { type ThingMotion, thing } from "#engine/figures";
import { at, picture } from "#engine/layout";

/**
 * Tilts from one side to the other and back, ending where it began so that the loop has no jerk. A
 * negative `by` mirrors it: with 4 and -4 the ducks tilt in opposite directions.
 */
const sways = (by: number) => ({ turn: [0, -by, 50, by, 100, -by] });

/** Water plants and other fish. Align the node's lower edge with that of the scene. */
export const deepLife = thing({
  size: [750, 1140],
  parts: [
    picture("far0", "fishery://far/fish", at(-470, 860)),
    picture("far1", "fishery://far/tropical", { ...at(-470, 740), scale: [-1, 1] }),
    picture("far2", "fishery://far/fish", { ...at(-470, 610), scale: 0.6 }),
    picture("weed0", "fishery://weed", { ...at(-330, 60), pivot: [0.5, 1], scale: 1.7 }),
    picture("weed1", "fishery://weed", { ...at(-262, 50), pivot: [0.5, 1], scale: [-1.1, 1.2] }),
    picture("weed2", "fishery://weed", { ...at(338, 70), pivot: [0.5, 1], scale: [-1.8, 1.9] }),
    picture("weed3", "fishery://weed", { ...at(262, 56), pivot: [0.5, 1], scale: 1.2 }),
  ],
  animations: {
    play: {
      length: 26,
      loop: true,
      moves: {
        far0: { x: [0, 0, "linear", 60, 940, "hold", 100, 0], y: [0, 0, 20, 26, 40, -10, 60, 20] },
        far1: { x: [0, 940, "hold", 24, 940, "linear", 96, 0, "hold", 100, 940], y: [0, 0, 40, 30, 70, -16, 100, 0] },
        far2: { x: [0, 0, "hold", 40, 0, "linear", 88, 940, "hold", 100, 0], y: [40, 0, 60, 18, 88, -8] },
      },
    } satisfies ThingMotion,
  },
});

/** Ducks that move on the lake. */
export const lakeLife = thing({
  size: [750, 200],
  parts: [
    picture("duck0", "fishery://duck", { ...at(150, 0), pivot: [0.5, 0.62] }),
    picture("duck1", "fishery://duck", { ...at(262, 36), pivot: [0.5, 0.62], scale: 0.72 }),
  ],
  animations: {
    play: {
      length: 9,
      loop: true,
      moves: {
        duck0: {
          x: [0, 0, 50, 46, 100, 0],
          y: [0, 0, 12, 4, 25, 0, 37, 4, 50, 0, 62, 4, 75, 0, 87, 4, 100, 0],
          ...sways(4),
        },
        duck1: { x: [0, 0, 40, 60, 100, 0], y: [0, 3, 14, 0, 30, 3, 44, 0, 58, 3, 74, 0, 88, 3, 100, 3], ...sways(-4) },
      },
    },
  },
});
