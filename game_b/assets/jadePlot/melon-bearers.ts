/*
 * Joins two figures and a loose melon picture into one animated object. `idle` holds the three
 * parts 230 to the right, `play1` walks them in and drops the melon, and the talking and slapping
 * animations then play at the resting positions. The melon is not attached to the cousin, so both
 * need the same x track to stay together.
 */
import { skeleton, thing } from "#engine/figures";
import { at, picture } from "#engine/layout";

const still = { madam: { plays: [0, "idle"] }, cousin: { plays: [0, "idle"] } } as const;

/** Their initial position at the edge of the scene. */
const FAR = [0, 230] as const;
const CARRIED = [0, 90] as const;
/**
 * Times are percentages of the animation's length: the walk ends at 90 percent of 1.2 s, so after
 * 1.08 s. The melon follows the same track and lands at 94 percent, together with the "thud"
 * event.
 */
const COMES = [0, 230, "quadOut", 90, 0] as const;

/** 钱多珠 on the left, and 钱多宝 with a melon that is painted like a raw stone. */
export const melonBearers = thing({
  size: [440, 400],
  parts: [
    skeleton("madam", "jadePlot://skel/madam", at(-120, 0)),
    skeleton("cousin", "jadePlot://skel/whx", { ...at(110, 0), scale: [-1, 1] }),
    picture("melon", "jadePlot://scene/melon", at(20, 60)),
  ],
  animations: {
    idle: {
      length: 3.8,
      loop: true,
      moves: { madam: { ...still.madam, x: FAR }, cousin: { ...still.cousin, x: FAR }, melon: { x: FAR, y: CARRIED } },
    },
    play1: {
      length: 1.2,
      moves: {
        madam: { plays: [0, "walk", 80, "idle"], x: COMES },
        cousin: { plays: [0, "walk", 84, "idle"], x: COMES },
        melon: { x: COMES, y: [0, 90, 80, 90, "quadIn", 94, 0] },
      },
      events: [[94, "thud"]],
    },
    speak1: { length: 2.6, loop: true, moves: { ...still, madam: { plays: [0, "talk"] } } },
    speak2: { length: 2.6, loop: true, moves: { ...still, cousin: { plays: [0, "talk"] } } },
    play2: {
      length: 1.2,
      moves: { madam: { plays: [0, "slap", 54, "idle"] }, cousin: { plays: [0, "idle", 25, "slapped"] } },
      events: [[25, "da"]],
    },
  },
});
