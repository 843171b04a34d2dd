import { thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";

/** When the mallet hits, in percent of the animation. */
const BLOWS = [18, 38, 58, 84];

const swings = BLOWS.flatMap((blow, index) => {
  const windUp = index === BLOWS.length - 1 ? 62 : 40;
  return [blow - 9, windUp, "quadIn" as const, blow, -4, blow + 3, 10];
});

/** A mallet drives a chisel into the jade. The middle of the jade is 80 above the lower edge. */
export const carving = thing({
  size: [360, 420],
  parts: [
    box("tools", at(0, 0), [
      box("chisel", { ...at(26, 112), turn: 32 }, [picture("steel", "jadeSculpture://chisel", at(0, 104))]),
      box("arm", { ...at(300, 180), turn: -58 }, [picture("mallet", "jadeSculpture://mallet", at(0, 0))]),
    ]),
  ],
  animations: {
    play: {
      length: 1.25,
      moves: {
        tools: { alpha: [0, 0, 7, 1, 92, 1, 100, 0], y: [0, 60, "quadOut", 10, 0] },
        arm: { turn: [0, 20, ...swings, 100, 40] },
        chisel: {
          x: [0, 0, 22, 0, 30, -34, 42, -34, 50, 8, 62, 8, 70, -8, 100, -8],
          y: [0, 0, 17, 0, 19, -9, 24, 0, 37, 0, 39, -9, 44, 0, 57, 0, 59, -9, 64, 0, 83, 0, 85, -14, 90, 0, 100, 0],
        },
      },
      events: BLOWS.map((blow): [number, string] => [blow, "blow"]),
    },
  },
});
