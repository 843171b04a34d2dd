/*
 * Draws the third home, and separately the door and the chandelier that can be added to it.
 * `grand` cuts three windows and a doorway out of the wall, then stacks frames, columns,
 * panelling, marble, carpet and sofa from back to front. `door` uses the same room coordinates and
 * repeats the hinges and a piece of the sofa's back, because its picture lies over a room that
 * already contains them. The positions 134, 318 and 502 recur in windows, glows, bars and
 * reflections and must change together.
 */
import { box, clipped, fill, linear, oval, radial } from "#art/kit";
import { at, cast, draw, form, glow, INK, line, lit, shade } from "../art/kit";
import { SEEN } from "../art/scenery";
import { dusk, walled } from "./drawing";
import { FLOOR, GROUND, ROOM, SEAT } from "./places";

// The third home: a large hall without a door, until the player buys one.

const GOLD = "#f3b63f";

/** An arch that stands on y `foot`. */
const arch = (x: number, foot: number, w: number, h: number) =>
  `M${x - w / 2},${foot}V${foot - h + w / 2}A${w / 2},${w / 2} 0 0 1 ${x + w / 2},${foot - h + w / 2}V${foot}Z`;

/**
 * Each arch is 142 wide and rises from 752 to 380, so the first spans 63 to 205 and the second 247
 * to 389. The columns at 226 and 410 stand in the middle of the gaps of 42.
 */
const WINDOWS = [134, 318, 502].map((x) => arch(x, 752, 142, 372));
/**
 * Its round top is centred on y 516, as is that of `OPENING`, with radii 64 and 48. The frame's
 * dark line is 36 wide and reaches inwards to radius 46, its gold to 51, so the edge of the door
 * at 48 lies under the dark rim.
 */
const DOORWAY = arch(676, FLOOR + 6, 128, 404);
/** What the gilded frame leaves open. The edge is hidden in the frame's outline. */
const OPENING = arch(676, FLOOR - 10, 96, 372);

const gilded = (edge: string, width = 30) => [
  line(edge, INK, width + 10),
  line(edge, GOLD, width),
  line(edge, lit(GOLD, 0.6), 5, { opacity: 0.9, transform: "translate(-4 -4)" }),
];

/**
 * The crossbar at 566 is halfway between the arch's top at 380 and its foot at 752, and 71 is half
 * its width. `grand` draws the bars before the gilded frames, which cover their ends.
 */
const bars = (x: number) => {
  const outline = `M${x},752V382M${x - 71},566H${x + 71}`;
  return [line(outline, INK, 15), line(outline, GOLD, 7)];
};

/** The hinges of the missing door. */
const hinges = () =>
  [520, 680].map((y) => [
    draw(
      form(box(608, y, 26, 46, 5), "#fff3dc", { w: 4, by: [-2, -3] }),
      form(box(630, y - 5, 11, 56, 5), "#fff3dc", { w: 4, by: [-2, -3] }),
    ),
    fill(oval(619, y + 13, 3) + oval(619, y + 33, 3), INK),
  ]);

/**
 * The capital and the base are drawn after the shaft and hide both of its ends.
 */
const column = (x: number) =>
  at(x, 0, [
    draw(
      form(box(-19, 250, 38, FLOOR - 250), "#fff3dc", {
        by: [-5, -2],
        inside: line(`M-7,250V${FLOOR}M7,250V${FLOOR}`, "#e0c8a8", 4),
      }),
    ),
    draw(
      form("M-32,226H32L24,262H-24Z", GOLD, { by: [-3, -4] }),
      form(box(-30, FLOOR - 30, 60, 34, 6), GOLD, { by: [-3, -4] }),
    ),
  ]);

/** Polished stone that reflects the windows. */
const marble = () => {
  const across = (i: number, y: number) => 375 + i * (96 + (150 * (y - FLOOR)) / (ROOM.h - FLOOR));
  // Lines between the rows of tiles. The gaps grow from 34 to 240 to suggest depth. The last row
  // ends at 1700, below the room's foot at 1624, so its smaller gap of 150 doesn't show as a whole
  // tile there.
  const rows = [0, 34, 86, 166, 286, 460, 700, 850].map((y) => FLOOR + y);
  // The last line is only a lower edge, so eight lines give seven rows.
  const tiles = rows.slice(0, -1).flatMap((y, row) =>
    Array.from({ length: 10 }, (_, at) => {
      // `at` is the column here and hides the imported function of that name. Columns run from -5
      // to 4, which covers -105 to 855 at the wall.
      const [i, end] = [at - 5, rows[row + 1]];
      const edge = `M${across(i, y)},${y}L${across(i + 1, y)},${y}L${across(i + 1, end)},${end}L${across(i, end)},${end}Z`;
      return fill(edge, (at + row) % 2 ? "#fff0d8" : "#e9bd8c");
    }),
  );
  // The reflections lean away from the middle of the room: the one for 134 spans 72 to 196 at the
  // wall and -82.5 to 109.5 at its lower end.
  return [
    tiles,
    [134, 318, 502].map((x) =>
      fill(
        `M${x - 62},${FLOOR}H${x + 62}L${x + 96 + (x - 375) * 0.5},${FLOOR + 360}H${x - 96 + (x - 375) * 0.5}Z`,
        linear("#e8fbff@0@.62 #e8fbff@1@0"),
      ),
    ),
    fill(box(0, FLOOR, ROOM.w, 100), linear("#5a2a4e@0@.34 #5a2a4e@1@0")),
    line(`M0,${FLOOR}H750`, INK, 6),
  ];
};

const carpet = () => [
  fill("M64,1060H690L760,1196H-14Z", INK),
  fill("M70,1064H684L750,1190H-4Z", "#b8324a"),
  line("M98,1080H656L708,1174H42Z", "#ffd75e", 7),
  fill(oval(375, 1126, 150, 30), "#d9566a"),
];

const SOFA = "#d9475e";
/** Where the seats of the sofa begin. */
const SEATS = [-76, 110, 296, 482];

/** The backs of these seats. */
const sofaBacks = (seats: number[]) => {
  // Each back is 186 wide, the same as the distance between the entries of `SEATS`, so neighbours
  // meet without a gap.
  const backs = seats.map((x) => `M${x},40V-120Q${x + 8},-186 ${x + 93},-190Q${x + 178},-186 ${x + 186},-120V40Z`);
  const buttons = seats.flatMap((x) => [40, 93, 146].map((across) => oval(x + across, across === 93 ? -96 : -130, 6)));
  // The gold piping repeats only the sides and the top of the outline; stroking `backs` would also
  // draw it along the bottom, behind the seats.
  return [
    backs.map((edge) => draw(form(edge, SOFA, { by: [-8, -9] }))),
    line(seats.map((x) => `M${x},-120Q${x + 8},-186 ${x + 93},-190Q${x + 178},-186 ${x + 186},-120`).join(""), GOLD, 9),
    fill(buttons.join(""), GOLD, { stroke: INK, strokeWidth: 3 }),
  ];
};

/** The left end is outside the picture. The front edge of the seat begins at 0, 0. */
const longSofa = () => [
  sofaBacks(SEATS),
  SEATS.map((x) => draw(form(`M${x},0Q${x + 93},-16 ${x + 186},0V62H${x}Z`, lit(SOFA, 0.12), { by: [-6, -8] }))),
  draw(form("M-90,58H668V92H-90Z", "#a82f4a", { by: [-3, -5], inside: line("M-90,76H668", GOLD, 6) })),
  [24, 210, 396, 640].map((x) =>
    draw(form(`M${x - 14},92H${x + 14}L${x + 7},114H${x - 7}Z`, GOLD, { w: 4, by: [-2, -2] })),
  ),
  draw(
    form("M620,92V-40Q620,-84 654,-84T688,-40V92Z", SOFA, { by: [-6, -7] }),
    form(oval(654, -44, 22), GOLD, { w: 4, by: [-3, -4] }),
  ),
];

export const grand = () => {
  // The wall paint and the glows are inside `walled`, so they leave the openings free. The frames
  // come afterwards, uncut, and hide the edges of the holes. The marble follows the columns and
  // the panelling, both of which reach a little below FLOOR.
  return [
    walled(
      [...WINDOWS, DOORWAY].join(""),
      fill(box(0, SEEN.top, 750, FLOOR + 10 - SEEN.top), linear("#5f3a6e #a8567a@.4 #e0907a")),
      Array.from({ length: 28 }, (_, i) =>
        at(50 + (i % 7) * 108 + (Math.floor(i / 7) % 2) * 54, 290 + Math.floor(i / 7) * 130, [
          fill("M0,-26Q20,0 0,26Q-20,0 0,-26Z", "#ffd98a", { opacity: 0.2 }),
        ]),
      ),
      [134, 318, 502].map((x) => glow(x, 570, 190, "#ffe9b8", 300)),
    ),
    [134, 318, 502].map(bars),
    WINDOWS.map((edge) => gilded(edge, 20)),
    gilded(DOORWAY, 26),
    hinges(),
    draw(form(box(-20, 206, 790, 34), GOLD, { by: [-2, -6] })),
    fill(box(0, SEEN.top, 750, 204 - SEEN.top), linear("#43264f #6e4068")),
    Array.from({ length: 13 }, (_, i) =>
      at(i * 62, 240, draw(form("M-22,0H22V10A22,20 0 0 1 -22,10Z", lit(GOLD, 0.2), { w: 4, by: [-2, -3] }))),
    ),
    [42, 226, 410, 589].map(column),
    draw(
      form(box(-20, FLOOR - 84, 634, 92), "#7a3b5e", {
        w: 4,
        by: [-2, -5],
        inside: line(Array.from({ length: 7 }, (_, i) => box(i * 92 - 10, FLOOR - 64, 72, 46, 5)).join(""), GOLD, 4),
      }),
    ),
    marble(),
    carpet(),
    cast(`M-20,${GROUND}H690L720,${GROUND + 18}H-20Z`, 0.32),
    at(0, GROUND - SEAT, longSofa()),
    at(
      556,
      GROUND - SEAT - 46,
      draw(
        form(box(-46, -46, 92, 92, 22), GOLD, { inside: line("M-46,-46L46,46M46,-46L-46,46", shade(GOLD, 0.3), 6) }),
      ),
      14,
    ),
    dusk("#43215f", 0.24),
  ];
};

/** The door that the player buys. It stands behind the sofa, and looks like the one in the shop. */
export const door = () => {
  const stud = ([x, y]: number[]) => oval(x, y, 4.5);
  // The step from 612 to 716 leaves room for the knockers, which take up 647 to 680.
  const rows = [556, 584, 612, 716, 744, 772, 800];
  const studs = rows.flatMap((y) => [650, 666, 686, 702].map((x) => stud([x, y])));
  // At 112 the band is wider than the opening of 96; the clipping trims both ends.
  const band = (y: number) => draw(form(box(620, y, 112, 12), GOLD, { w: 4, by: [-2, -3] }));
  const knocker = (x: number) => [
    line(oval(x, 668, 9, 12), INK, 9),
    line(oval(x, 668, 9, 12), GOLD, 4),
    draw(form(oval(x, 655, 8), GOLD, { w: 3.5, by: [-2, -2] })),
  ];
  // Inside the clipping, the hinges and the last seat's back come after the door leaf and so
  // appear in front of it. The sofa's arm isn't needed, since it starts at y 854 and the opening
  // ends at 840. The right hinges are the left ones mirrored around x 676: 608 becomes 2 * 676 -
  // 608 = 744.
  return [
    clipped(
      OPENING,
      draw(form(OPENING, "#b5203a", { by: [-5, -7] })),
      line("M676,516L644,470M676,516L660,462M676,516L692,462M676,516L708,470", GOLD, 5),
      draw(form("M659,520A17,17 0 0 1 693,520Z", GOLD, { w: 4, by: [-3, -3] })),
      band(518),
      band(824),
      line("M676,534V822", INK, 5),
      fill(studs.join(""), "#ffd54a", { stroke: INK, strokeWidth: 2.5 }),
      [661, 691].map(knocker),
      hinges(),
      at(0, GROUND - SEAT, sofaBacks(SEATS.slice(-1))),
    ),
    at(2 * 676, 0, hinges(), 0, -1, 1),
  ];
};

/** Hangs from the middle of its upper edge. */
export const chandelier = () => {
  // The outer arms rise to 214 and 212, where the candles end. The crystals below follow a shallow
  // curve: 276 in the middle, then 271 and 266.
  const arms = [-104, -56, 0, 56, 104];
  return [
    line("M0,-190V150", INK, 11),
    line("M0,-190V150", GOLD, 5),
    fill(oval(0, 220, 200, 130), radial("#fff6c8@0@.8 #ffe29a@.5@.3 #ffe29a@1@0")),
    line("M-104,214Q-100,262 0,254Q100,262 104,214M-56,212Q-50,250 0,246Q50,250 56,212M0,150V262", INK, 15),
    line("M-104,214Q-100,262 0,254Q100,262 104,214M-56,212Q-50,250 0,246Q50,250 56,212M0,150V262", GOLD, 7),
    arms.map((x) => [
      draw(form(box(x - 9, 182, 18, 32, 4), "#fffdf0", { w: 4 })),
      fill(`M${x},150Q${x + 14},168 ${x},182Q${x - 14},168 ${x},150Z`, "#ffb13d", { stroke: INK, strokeWidth: 3 }),
    ]),
    [-80, -40, 0, 40, 80].map((x, i) =>
      draw(form(`M${x},${276 - Math.abs(i - 2) * 5}l9,16l-9,18l-9,-18Z`, "#bff0ff", { w: 3, by: [-2, -3] })),
    ),
  ];
};
