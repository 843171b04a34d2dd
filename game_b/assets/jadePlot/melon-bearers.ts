import { skeleton, thing } from "#engine/figures";
import { at, picture } from "#engine/layout";

const still = { madam: { plays: [0, "idle"] }, cousin: { plays: [0, "idle"] } } as const;

/** 钱多珠, on the left, and 钱多宝 with a melon that is painted like a raw stone. */
export const melonBearers = thing({
  size: [440, 400],
  parts: [
    skeleton("madam", "figures://madam", at(-120, 0)),
    skeleton("cousin", "jadePlot://skel/whx", { ...at(110, 0), scale: [-1, 1] }),
    picture("melon", "jadePlot://scene/melon", at(20, 60)),
  ],
  animations: {
    idle: { length: 3.8, loop: true, moves: still },
    play1: {
      length: 1.2,
      moves: {
        madam: { plays: [0, "walk", 80, "idle"], x: [0, 420, "quadOut", 90, 0] },
        cousin: { plays: [0, "walk", 84, "idle"], x: [0, 420, "quadOut", 90, 0] },
        melon: { x: [0, 420, "quadOut", 90, 0], y: [0, 90, 80, 90, "quadIn", 94, 0] },
      },
      events: [[94, "thud"]],
    },
    speak1: { length: 2.6, loop: true, moves: { ...still, madam: { plays: [0, "talk"] } } },
    speak2: { length: 2.6, loop: true, moves: { ...still, cousin: { plays: [0, "talk"] } } },
    play2: {
      length: 1.2,
      moves: { madam: { plays: [0, "slap", 86, "idle"] }, cousin: { plays: [0, "idle", 42, "slapped"] } },
      events: [[42, "da"]],
    },
  },
});
