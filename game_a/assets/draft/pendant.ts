import { thing } from "#engine/figures";
import { at, picture } from "#engine/layout";

/** A jade pendant on its cord. */
export const pendant = thing({
  size: [128, 150],
  parts: [picture("jade", "resources://icon", { ...at(0, 140), pivot: [0.5, 0.05] })],
  animations: {
    swing: { length: 1.6, loop: true, moves: { jade: { turn: [0, -22, 50, 22, 100, -22] } } },
    spin: { length: 1.2, loop: true, moves: { jade: { scaleX: [0, 1, 50, -1, 100, 1] } } },
  },
});
