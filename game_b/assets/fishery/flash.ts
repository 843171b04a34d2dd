import { type ThingMotion, thing } from "#engine/figures";
import { at, picture } from "#engine/layout";

const COLOURS = ["green", "red"] as const;

/** Light that expands from the dial, green for a hit and red for a miss. */
function shines(colour: (typeof COLOURS)[number], length: number): ThingMotion {
  const dark = COLOURS.filter((other) => other !== colour).map((other) => [other, { alpha: [0, 0] }]);
  return {
    length,
    moves: {
      [colour]: { alpha: [0, 0, 14, 1, 45, 0.8, 100, 0], scale: [0, 0.86, "quadOut", 100, 1.12] },
      ...Object.fromEntries(dark),
    },
  };
}

export const flash = thing({
  size: [520, 520],
  parts: COLOURS.map((colour) => picture(colour, `fishery://flash/${colour}`, at(0, 0))),
  animations: { green: shines("green", 0.45), red: shines("red", 0.6) },
});
