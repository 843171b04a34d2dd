import { thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";

/** A die that rolls on the spot, until the page shows what has come up. */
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

/** The cup comes down over the dice, shakes them (five times a throw), and lifts. */
export const cup = thing({
  size: [130, 150],
  parts: [picture("cup", "pub://img/dice/cup", at(0, 75))],
  animations: {
    gaishang: {
      length: 0.35,
      moves: { cup: { y: [0, 320, "quadIn", 80, 0, 90, 10, 100, 0], turn: [0, 24, 80, 0], alpha: [0, 0, 30, 1] } },
      events: [[80, "knock"]],
    },
    play: {
      length: 0.24,
      loop: true,
      moves: {
        cup: {
          x: [0, 0, 25, -34, 75, 34, 100, 0],
          y: [0, 0, 25, 14, 50, 0, 75, 14, 100, 0],
          turn: [0, 0, 25, -13, 75, 13, 100, 0],
        },
      },
      events: [
        [25, "rattle"],
        [75, "rattle"],
      ],
    },
    dakai: {
      length: 0.5,
      moves: { cup: { y: [0, 0, "backIn", 100, 340], turn: [0, 0, 30, -6, 100, 30], alpha: [0, 1, 70, 1, 100, 0] } },
    },
  },
});
