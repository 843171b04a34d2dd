/*
 * Draws a night sky of moon and stars behind a lattice and plays its passing into a sunrise. The
 * dark layers and the orange glow are siblings, so the dark box can fade out while the glow is
 * still swelling.
 */
import { box, middle, picture, shape } from "#engine/layout";
import { ease } from "#engine/time";
import { component, timeline } from "#engine/ui";
import { ui } from "../../pieces";

/** The sky rotates about a point this far below the window's middle. */
const POLE = 300;
/**
 * Entries are x, y and size, measured from the window's middle. The sky box lies POLE lower, so
 * POLE is subtracted again: -30 becomes -330 in the box.
 */
const STARS = [
  [-170, -30, 16],
  [-120, -190, 20],
  [150, -150, 24],
  [160, 10, 14],
  [20, -240, 14],
];

/**
 * The times overlap on purpose: the glow starts at 1.5, before the dark begins to fade at 1.6, and
 * outlasts it until 2.7.
 */
const passes = timeline({
  dark: [
    [1.6, { alpha: 1 }],
    [2, { alpha: 0 }, ease.sineInOut],
  ],
  "dark/sky": [
    [0, { turn: -14 }],
    [2, { turn: 22 }],
  ],
  sun: [
    [1.5, { alpha: 0 }],
    [1.9, { alpha: 0.7 }, ease.sineOut],
    [2.7, { alpha: 0 }, ease.sineInOut],
  ],
});

/** Its position is the middle of the round window. */
export const night = component("night", { bound: false, touchable: false, transitions: { passes } }, [
  box("dark", {}, [
    shape("", { ...middle(0, 0, 4096, 4096), fill: "#0c0812", alpha: 0.95 }),
    picture("", "kelto://shop/price-glow", { ...middle(0, 0, 1300, 1300), tint: "#4a5cb8", alpha: 0.4 }),
    picture("", "kelto://shop/moon-sky", middle(0, 0)),
    box("sky", { y: POLE }, [
      STARS.map(([x, y, size]) => ui("sparkle", middle(x, y - POLE, size, size))),
      picture("", "kelto://shop/moon", middle(0, -60 - POLE)),
    ]),
    picture("", "kelto://shop/moon-lattice", middle(0, 0)),
  ]),
  picture("sun", "resources://ui/glow", {
    ...middle(-300, -480, 2200, 2200),
    blend: "screen",
    tint: "#ff9a50",
    alpha: 0,
  }),
]);
