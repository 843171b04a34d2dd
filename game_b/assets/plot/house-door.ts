/*
 * Draws the red double door, closed or open, with the lock and the lanterns that go with it. Both
 * forms share one frame and one leaf drawing, so they match in size.
 */
import { box, fill, linear, type Markup } from "#art/kit";
import { at, draw, form, INK, icon, line } from "../art/kit";
import { lantern } from "../art/scenery";

const [WIDE, HIGH] = [190, 520];

/**
 * `side` is -1 for the left leaf and 1 for the right. They meet at x = 0 and stand on y = 0, and
 * the handle moves to whichever edge is next to that seam.
 */
const leaf = (side: number) => {
  const panels = [44, 206, 368].map((y) => box(26, y, WIDE - 52, 126, 10));
  return at(side < 0 ? -WIDE : 0, -HIGH, [
    draw(
      form(box(0, 0, WIDE, HIGH), "#b5303f", {
        inside: [
          fill(panels.join(""), "#8f2440"),
          line(panels.join(""), "#f0b94f", 6),
          [0, 1, 2, 3].map((i) => fill(box(8, 30 + i * 130, 10, 34, 4), "#f0b94f")),
        ],
      }),
    ),
    draw(form(box(side < 0 ? WIDE - 34 : 14, 248, 20, 60, 10), "#ffd75e", { w: 4, by: [-2, -3] })),
  ]);
};

const frame = [
  fill(box(-238, -HIGH - 60, 476, HIGH + 60), linear("#fff3c4 #eab24f #a9682f")),
  line(box(-238, -HIGH - 60, 476, HIGH + 60), INK, 6),
];

/** The door of the rich family, 476 wide. Its foot is at 0, 0. */
export const closedDoor = (): Markup => [frame, leaf(-1), leaf(1)];

/** The open door, with a view of the night. */
export const openDoor = (night: Markup): Markup => [
  frame,
  night,
  line(box(-WIDE, -HIGH, WIDE * 2, HIGH), INK, 6),
  [-1, 1].map((side) => at(side * 236, 0, at(side < 0 ? WIDE * 0.36 : 0, 0, leaf(side), 0, 0.36, 1.05))),
];

/** The new lock on the door. */
export const newLock = () => [
  line("M-150,-330L150,-190M150,-330L-150,-190", INK, 30),
  line("M-150,-330L150,-190M150,-330L-150,-190", "#a9a3b8", 18, { strokeDasharray: "22 12" }),
  icon("locked", 0, -262, 190, { ring: 6 }),
];

/**
 * Hangs one lantern on either side of 375, the middle of a picture 750 wide, so a reach of 250
 * gives 125 and 625.
 */
export const lanterns = (reach: number, y: number) => [lantern(375 - reach, y, 110), lantern(375 + reach, y, 110)];
