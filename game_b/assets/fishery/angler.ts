import { person } from "../figures/skeletons";
import { DO, SAD } from "../figures/story/moods";

/** The hero with both hands on a rod. The hands follow the rod's movement. */
export const anglerFigure = person(
  "hero",
  {
    idle: { ...DO.idle, side: [0, 0.35], mouth: [0, "grin"] },
    pull: {
      length: 1.2,
      loop: true,
      side: [0, 0.35],
      lean: [0, -9, 18, -14, 52, -12, 100, -9],
      hipX: [0, -14, 18, -22, 52, -18, 100, -14],
      hipY: [0, 10, 18, 16, 52, 12, 100, 10],
      footRX: [0, 26],
      footLX: [0, -22],
      nod: [0, 2, 18, -5, 52, 0, 100, 2],
      frown: [0, 10],
      mouth: [0, "grit"],
      sign: [0, "sweat"],
    },
    sad: {
      length: 0.6,
      lean: [0, -12, 30, -18, 100, 4],
      nod: [0, -4, 30, -8, 100, 10],
      ...SAD,
      eyes: [0, "wide", 50, "half"],
    },
    glad: {
      length: 0.8,
      lean: [0, -12, 40, -4, 100, -2],
      nod: [0, -4, 40, -8, 100, -4],
      brow: [0, 8],
      eyes: [0, "glad"],
      mouth: [0, "laugh"],
    },
  },
  { holds: false },
);
