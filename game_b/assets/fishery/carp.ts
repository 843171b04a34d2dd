import { thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";

/** The fish on the hook. Its mouth is at the node's position. */
export const carp = thing({
  size: [170, 300],
  parts: [
    box("carp", at(0, 0), [
      box("tail", at(0, -206), [picture("", "fishery://carp/tail", at(0, -42))]),
      picture("", "fishery://carp/body", at(0, -110)),
    ]),
  ],
  animations: {
    play: {
      length: 0.9,
      loop: true,
      moves: {
        carp: { turn: [0, 7, 25, -6, 50, 9, 75, -8, 100, 7], scaleX: [0, 1, 12, 0.9, 25, 1, 62, 0.9, 75, 1] },
        tail: { turn: [0, -22, 25, 24, 50, -26, 75, 24, 100, -22], scaleX: [0, 1, 12, 0.7, 25, 1, 62, 0.7, 75, 1] },
      },
    },
  },
});
