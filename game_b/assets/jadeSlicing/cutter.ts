import { thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";

const ARM = 1300;
/** Height of the blade's middle above the lower edge of the stone. */
const HIGH = 400;
/** How far it moves down. */
const DEEP = 236;

/** A saw above the bench. Its events are "bite" when it touches the stone, and "through" when the stone is cut. */
export const cutter = thing({
  size: [300, 640],
  parts: [
    box("saw", at(0, HIGH), [
      picture("blade", "jadeSlicing://saw/blade", at(0, 0)),
      picture("blur", "jadeSlicing://saw/blur", at(0, 0)),
      picture("arm", "jadeSlicing://saw/arm", at(0, ARM / 2)),
    ]),
  ],
  animations: {
    idle: {
      length: 3.2,
      loop: true,
      moves: { saw: { y: [0, 0, 50, 7, 100, 0] }, blade: { turn: [0, 0, 50, 5, 100, 0] }, blur: { alpha: [0, 0] } },
    },
    play: {
      length: 1.3,
      moves: {
        blade: { turn: [0, 0, "quadIn", 16, 420], alpha: [0, 1, 14, 1, 18, 0, 94, 0, 98, 1] },
        blur: { alpha: [0, 0, 12, 0, 18, 1, 94, 1, 99, 0], turn: [0, 0, "linear", 100, 2900] },
        saw: {
          y: [
            0,
            0,
            "quadOut",
            14,
            34,
            "quadIn",
            24,
            -54,
            "linear",
            68,
            -170,
            "quadIn",
            74,
            -DEEP,
            80,
            -DEEP,
            "backOut",
            100,
            0,
          ],
          x: [0, 0, 24, 0, 28, 5, 32, -5, 36, 4, 40, -6, 44, 6, 48, -4, 52, 6, 56, -6, 60, 5, 64, -5, 68, 4, 72, 0],
        },
      },
      events: [
        [24, "bite"],
        [74, "through"],
      ],
    },
  },
});
