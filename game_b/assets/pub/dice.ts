import { thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";

/** y positions in the scene: the upper edge of the bar, and the middle of the player's tray. */
export const [BAR, TRAY] = [820, 1166];

/** A die that rolls until the page shows the result. */
export const die = thing({
  size: [90, 90],
  parts: [
    box(
      "die",
      at(0, 45),
      [1, 4, 2, 6, 3, 5].map((value) => picture(`${value}`, `pub://img/dice/icon_${value}`, at(0, 0))),
    ),
  ],
  animations: {
    play: {
      length: 0.6,
      loop: true,
      moves: {
        die: {
          shows: [0, "1", 16, "4", 33, "2", 50, "6", 66, "3", 83, "5"],
          turn: [0, 0, "linear", 100, 360],
          y: [0, 0, "quadOut", 25, 26, "quadIn", 50, 0, "quadOut", 75, 16, "quadIn", 100, 0],
        },
      },
      events: [
        [0, "knock"],
        [50, "knock"],
      ],
    },
  },
});

const SIDEWAYS = [0, 0, 25, -30, 75, 30, 100, 0] as const;
const HOPS = [0, 0, 25, 22, 50, 0, 75, 22, 100, 0] as const;
const TILTS = [0, 0, 25, -4, 75, 4, 100, 0] as const;
const SHAKEN = { x: SIDEWAYS, y: HOPS, turn: TILTS };

/** The cup is lowered onto the tray, both are shaken five times, and the cup is lifted. */
export const cup = thing({
  size: [560, 260],
  parts: [picture("tray", "pub://tray", at(0, 130)), picture("cup", "pub://cup", at(0, 176))],
  animations: {
    gaishang: {
      length: 0.35,
      moves: {
        tray: { alpha: [0, 0] },
        cup: {
          y: [0, 430, "quadIn", 76, 0, 86, 12, 100, 0],
          turn: [0, 16, 76, 0],
          alpha: [0, 0, 24, 1],
          scaleY: [0, 1, 76, 1, 84, 0.94, 100, 1],
        },
      },
      events: [[76, "lands"]],
    },
    play: { length: 0.24, loop: true, moves: { tray: SHAKEN, cup: SHAKEN } },
    dakai: {
      length: 0.45,
      // The page shows its own tray with the dice again, at most a tenth of a second before they become visible.
      moves: {
        tray: { alpha: [0, 0] },
        cup: { y: [0, 0, "quadOut", 60, 350, 100, 470], turn: [0, 0, 100, 24], alpha: [0, 1, 50, 1, 94, 0] },
      },
    },
  },
});
