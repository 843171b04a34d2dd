import { skeleton, thing } from "#engine/figures";
import { at, picture } from "#engine/layout";

/** 小舅 and 林远 fight for a clothes pole, until 林远 gets it. */
export const grabStick = thing({
  size: [460, 400],
  parts: [
    // Behind both figures, so that their fists cover it.
    picture("pole", "plot://dinner/pole", at(0, 180)),
    skeleton("uncle", "plot://skel/youngUncle", { ...at(-124, 0), skin: "empty", plays: "pull" }),
    skeleton("hero", "plot://skel/hero", { ...at(124, 0), scale: [-1, 1], plays: "pull" }),
  ],
  animations: {
    play1: {
      length: 1.3,
      loop: true,
      moves: {
        uncle: { plays: [0, "pull"], x: [0, 0, 50, -16, 100, 0] },
        hero: { plays: [0, "pull"], x: [0, 0, 50, -16, 100, 0] },
        pole: {
          x: [0, 10, 50, -24, 100, 10],
          y: [0, 0, 26, 16, 52, 18, 76, 15, 100, 0],
          turn: [0, -2, 50, 3, 100, -2],
        },
      },
    },
    play2: {
      length: 1.2,
      moves: {
        uncle: { plays: [0, "fall"] },
        hero: { plays: [0, "pull", 24, "cheer"] },
        pole: { x: [0, 0, 30, 150], y: [0, 0, 20, 0, "backOut", 46, 190], turn: [0, 0, 20, 0, 46, -12, 100, -8] },
      },
      events: [[30, "won"]],
    },
  },
});
