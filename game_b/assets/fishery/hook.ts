import { thing } from "#engine/figures";
import { at, box } from "#engine/layout";

/** The hook, which the catch pulls to and fro. The part of this name carries what hangs on it. */
export const hook = thing({
  size: [170, 300],
  parts: [box("hook", at(0, 0))],
  animations: {
    play: {
      length: 0.9,
      loop: true,
      moves: { hook: { turn: [0, 7, 25, -6, 50, 9, 75, -8, 100, 7] } },
    },
  },
});
