/*
 * Draws the rooms of the rich and the furnishings placed in them. `hall` paints the wall, columns
 * and floor and so has to come first; the other exports are separate layers that a page puts on
 * top. They share the page's coordinates, and what hangs from above starts at `SEEN.top`, so that
 * it reaches the upper end of the visible area.
 */
import { box, clipped, fill, linear, oval } from "#art/kit";
import { at, draw, form, glow, INK, icon, line, lit, shade } from "../kit";
import { cloud, skyline } from "./distance";
import { bush } from "./greens";
import { SEEN } from "./scene";

// Rooms of the rich, 750 wide. `floor` is the y position at which the wall ends.

const GOLD = "#fff3c4 #eab24f #a9682f";

/**
 * `x` is the left side of the shaft. The base is 12 wider on both sides, and the gradient runs
 * from left to right to make the shaft look round.
 */
const column = (x: number, width: number, floor: number) => [
  fill(box(x, SEEN.top, width, floor - SEEN.top), linear("#fffdf0 #fff0c4@.4 #f2c877@.8 #d99c4a", [0, 0, 1, 0])),
  [0.25, 0.5, 0.75].map((share) =>
    line(`M${x + width * share},${SEEN.top}V${floor - 40}`, "#d99c4a", 3, { opacity: 0.4 }),
  ),
  fill(`M${x - 12},${floor}l8,-38h${width + 8}l8,38Z`, linear("#fff3c4 #e5a544")),
];

export function hall(height: number, floor: number, wall = "#b5564f") {
  const panels = Array.from({ length: 11 }, (_, i) => `M${i * 75},${SEEN.top}V${floor}`).join("");
  // The joints spread from the middle to suggest depth: for 0.45 the line starts at x 492 by the
  // wall and ends at 780 on the lower edge.
  const joints = [-1.5, -0.9, -0.45, 0, 0.45, 0.9, 1.5].map(
    (k) => `M${375 + k * 260},${floor}L${375 + k * 900},${height}`,
  );
  return [
    fill(box(0, SEEN.top, 750, height - SEEN.top), linear(`${shade(wall, 0.3)} ${wall} ${lit(wall, 0.22)}`)),
    line(panels, shade(wall, 0.35), 3, { opacity: 0.25 }),
    glow(375, floor * 0.52, floor * 0.62, "#ffd98a"),
    column(-26, 70, floor),
    column(706, 70, floor),
    fill(box(0, floor, 750, height - floor), linear("#f7d79a #e3a560@.4 #a5643f")),
    line(joints.join(""), "#a5643f", 3, { opacity: 0.35 }),
    line(`M0,${floor}H750`, "#fff3c4", 7),
  ];
}

/**
 * The cord ends above the middle of the lantern, 27.6 at the usual size, and the icon is drawn
 * over that end.
 */
export const lantern = (x: number, y: number, size = 92) =>
  line(`M${x},${SEEN.top}V${y - size * 0.3}`, INK, 4) + icon("red-paper-lantern", x, y, size);

/** A counter with a green cloth, seen from the customer's side. Its top is `depth` high. */
export function counterTop(y: number, height: number, depth: number) {
  // The curved back edge begins with its own move command, so it can open the cloth's area and
  // also be appended to the outline at the end.
  const brow = `M0,${y + 10}Q375,${y - 12} 750,${y + 10}`;
  // Panels start 44 below the cloth and normally end 26 above the lower edge of the page. A front
  // of 280 gives 210. The minimum of 60 keeps them visible on a low front, where they may run past
  // the page.
  const high = Math.max(60, height - y - depth - 70);
  const panels = [0, 1, 2].map((i) => box(20 + i * 240, y + depth + 44, 230, high, 12));
  return [
    fill(box(0, y + depth, 750, height - y - depth), linear("#8a4b3f #54283c")),
    line(panels.join(""), "#e0a24a", 4, { opacity: 0.5 }),
    fill(`${brow}V${y + depth}H0Z`, linear("#7fd0a4 #45a284 #2c746a")),
    line(`M0,${y + 30}Q375,${y + 8} 750,${y + 30}`, "#c9f2d4", 4, { opacity: 0.6 }),
    fill(box(0, y + depth - 4, 750, 28), linear(GOLD)),
    line(`M0,${y + depth - 4}H750M0,${y + depth + 24}H750${brow}`, INK, 5),
  ];
}

/** A golden wall shelf with small precious things, given as emoji. */
export const shelf = (x: number, y: number, width: number, things: readonly string[]) => [
  things.map((name, i) => icon(name, x + ((i + 0.5) * width) / things.length, y - 32, 62)),
  fill(box(x, y, width, 16), linear("#fff3c4 #d99c4a"), { stroke: INK, strokeWidth: 4, strokeLinejoin: "round" }),
];

/** A round window with a view of the garden. */
export function moonWindow(x: number, y: number, radius: number) {
  const hole = oval(x, y, radius);
  // The two larger ovals leave a dark ring 5 wide around a golden one 13 wide. The view is clipped
  // to the hole, and the last line covers the cut edge.
  return [
    fill(oval(x, y, radius + 18), INK),
    fill(oval(x, y, radius + 13), linear("#fff3c4 #f0b94f #b9702f")),
    clipped(
      hole,
      fill(hole, linear("#5fc0ea #c8eef2 #fff0c4")),
      cloud(x + 30, y - radius * 0.35, 0.6),
      at(x - 170, y + radius, skyline(), 0, 0.8),
      bush(x - radius * 0.66, y + radius + 34),
      bush(x + radius * 0.62, y + radius + 50),
    ),
    line(hole, INK, 5),
  ];
}

/** A sign, 74 high and centred at x. The name on it is a label of the page. */
export const nameBoard = (x: number, y: number, width: number) =>
  at(x - width / 2, y, [
    draw(form(box(0, 0, width, 74), linear("#fff0b0 #eab24f #b9702f"), { sh: 0 })),
    fill(box(9, 9, width - 18, 56), linear("#b5303f #7f2040")),
  ]);
