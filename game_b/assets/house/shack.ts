/*
 * Draws the first home, the view behind its window, and the broken and mended states of what can
 * be repaired. `shack` leaves a hole in the wall for the view and contains neither window frame
 * nor floor damage; those are pictures around their own middle, laid over the room. The mended
 * states take their boards from the same lists as the repair animation, so the boards that are
 * nailed on match the picture that replaces them.
 */
import { box, fill, linear, oval, radial } from "#art/kit";
import { at, draw, form, glow, INK, icon, line } from "../art/kit";
import { patch, quad, tin, wood } from "../art/materials";
import { mendingBoard, SEEN, shanties, skyline } from "../art/scenery";
import { boards, dusk, walled } from "./drawing";
import { MENDED_FLOOR, MENDED_WINDOW } from "./mended";
import { FLOOR, OUTSIDE, WINDOW } from "./places";

// The first home. Everything that can be repaired is a separate picture.

/** The view from every window: the slum and the golden city. */
export const outside = () => {
  const { h } = OUTSIDE;
  // Painted from far to near. The pale haze comes after the skylines and before the hills, so it
  // veils only the distant city. The hills close at `h`, the lower edge of the picture.
  return [
    fill(box(0, 0, 750, h), linear("#3fa9e4 #7fd0f2@.35 #d9f0e6@.62 #ffedbf@.8")),
    glow(620, 40, 260, "#ffffff"),
    at(196, 400, skyline(), 0, 0.74),
    at(500, 414, skyline(), 0, 0.6),
    at(-40, 414, skyline(), 0, 0.52),
    fill(box(0, 270, 750, 170), linear("#fff0c8@0@0 #fff0c8@1@.75")),
    fill(`M0,400Q160,352 330,388T750,366V${h}H0Z`, "#cfe0b0"),
    at(0, 412, shanties(13, 760, 8, 0.42)),
    fill(`M0,440Q200,410 420,440T750,430V${h}H0Z`, "#a9cf86"),
    at(-10, 486, shanties(10, 780, 4, 0.12)),
    fill(box(0, 500, 750, h - 500), "#8fbf70"),
  ];
};

/**
 * Spans 208 to 444 across and 448 to 672 down. The window pictures are centred on 0, 0 with the
 * same size, so they fit when placed at WINDOW.
 */
const hole = box(WINDOW.x - WINDOW.w / 2, WINDOW.y - WINDOW.h / 2, WINDOW.w, WINDOW.h);

/** Daylight between two boards. */
export const slit = () => [
  fill(oval(0, 0, 16, 74), radial("#bfe6ff@0@.5 #bfe6ff@1@0")),
  line("M0,-60v120", "#e8f8ff", 4, { opacity: 0.85 }),
];

/**
 * The board comes after the things and hides their lowest parts. It sinks from 694 to 698 towards
 * the right, and its end at 760 is outside the room.
 */
const shelf = () => [
  icon("teapot", 606, FLOOR - 184, 70),
  icon("candle", 668, FLOOR - 190, 66),
  icon("potted-plant", 722, FLOOR - 190, 70),
  wood(quad(566, FLOOR - 156, 760, FLOOR - 152, 760, FLOOR - 132, 566, FLOOR - 136), 1, "#a8714c", {
    seed: 3,
    lying: true,
    w: 5,
  }),
  line(`M590,${FLOOR - 134}l26,34M722,${FLOOR - 132}l-20,32`, INK, 9),
  line(`M590,${FLOOR - 134}l26,34M722,${FLOOR - 132}l-20,32`, "#8a5a48", 4),
];

/** A newspaper that hangs on the wall. */
export const paper = () =>
  at(
    0,
    0,
    [
      draw(
        form("M-46,-58L44,-60L48,52L20,60L-44,56Z", "#efe2c4", {
          w: 4,
          by: [-3, -4],
          inside: [
            line("M-32,-40H30M-32,-26H30", "#6b5360", 6),
            fill(box(-32, -12, 28, 30), "#a9969a"),
            line("M4,-8H30M4,2H30M4,12H30M-32,28H30M-32,38H16", "#a08c90", 3.4),
          ],
        }),
      ),
      fill(box(-12, -70, 24, 16), "#f2d27a", { opacity: 0.9 }),
    ],
    -5,
  );

/** Beams below a sloping roof. */
const rafters = () => [
  fill("M0,-70H750V190L375,120L0,214Z", "#3a2440"),
  fill("M0,-70H750V170L375,100L0,194Z", linear("#523050 #6b4258")),
  [
    wood(quad(-20, 196, 380, 96, 384, 136, -20, 240), 1, "#9a6a50", { seed: 4, lying: true, w: 6 }),
    wood(quad(366, 96, 780, 180, 780, 222, 366, 136), 1, "#a8714c", { seed: 6, lying: true, w: 6 }),
    wood(quad(352, -80, 398, -80, 396, 156, 354, 156), 1, "#8a5a48", { seed: 2, w: 6 }),
  ],
];

/**
 * The violet tint follows the planks directly, so it dulls them but not the tin, patches, shelf or
 * rafters, which are added later. The floor then covers the foot of the wall, and `dusk` comes
 * last to darken the whole room.
 */
export const shack = () => [
  walled(
    hole,
    wood(quad(-20, -90, 770, -90, 770, FLOOR + 20, -20, FLOOR + 20), 11, "#c0926a", { seed: 5 }),
    fill(box(0, SEEN.top, 750, FLOOR - SEEN.top), "#4b2a6b", { opacity: 0.22 }),
    fill(oval(WINDOW.x, WINDOW.y, 330, 330), radial("#cfeeff@0@.5 #cfeeff@.5@.18 #cfeeff@1@0")),
    tin(quad(590, 470, 712, 462, 720, 566, 586, 560), 6, "#7fa9b0", 5),
    patch(96, 556, 92, 84, -7, "#58aca4"),
    patch(520, 330, 84, 74, 6, "#c9826a"),
    shelf(),
    rafters(),
    icon("spider-web", 706, 262, 90, { ring: 0.01 }),
    fill(box(0, FLOOR - 120, 750, 130), linear("#3a1746@0@0 #3a1746@1@.4")),
  ),
  boards("#b07c54"),
  fill(oval(430, 1120, 330, 90), radial("#cfeeff@0@.28 #cfeeff@1@0")),
  dusk("#2f1a4a", 0.42),
];

/** The window frame, centred at 0, 0. Its opening is above that of the wall. */
const frame = (colour: string) => {
  const { w, h } = WINDOW;
  const edge = box(-w / 2, -h / 2, w, h, 6);
  const bars = `M0,${-h / 2}V${h / 2}M${-w / 2},0H${w / 2}`;
  // The crossing bars come first, so the outer frame covers their ends. Its dark line of 40
  // reaches 20 to either side of the edge, which hides the rim of the hole in the wall; the
  // coloured 28 on top leaves 6 of it visible on each side.
  return [
    line(bars, INK, 20),
    line(bars, colour, 10),
    line(edge, INK, 40),
    line(edge, colour, 28),
    line(`M${-w / 2 - 10},${h / 2}V${-h / 2 - 10}H${w / 2}`, "#f0c890", 4, { opacity: 0.75 }),
    draw(form(box(-w / 2 - 34, h / 2 + 8, w + 68, 26, 8), colour, { by: [-3, -4] })),
  ];
};

const glass = (opacity: number) => fill(box(-WINDOW.w / 2, -WINDOW.h / 2, WINDOW.w, WINDOW.h), "#bfe3f7", { opacity });

/** Two of its panes are missing, and the others have cracks. */
export const brokenWindow = () => {
  const shard = (outline: string) =>
    fill(outline, "#dff4ff", { opacity: 0.78, stroke: "#ffffff", strokeWidth: 4, strokeLinejoin: "round" });
  // The shards run to the edge of the opening at 118 and 112. The frame has to come last to cover
  // their outer sides, so that they seem to be held by it.
  return [
    fill(box(-118, -112, 236, 224), "#2b4a86", { opacity: 0.3 }),
    shard("M-118,-112H-14L-40,-84L-70,-92L-88,-50L-118,-36Z"),
    shard("M-118,-14V-2H-10V-30L-46,-10Z"),
    shard("M118,-112V-60L92,-78L70,-40L44,-84L10,-92V-112Z"),
    shard("M10,112V66L34,84L60,50L80,92L118,40V112Z"),
    shard("M-118,10H-10V112H-118Z"),
    line("M-96,30l36,24l-14,30l40,22M-60,54l34,-22", "#5f86b8", 5),
    frame("#a8714c"),
  ];
};

/** The window with boards, and sunlight between them. */
export const mendedWindow = () => [
  glass(0.14),
  line("M-96,-20L-50,-84M-70,-14L-36,-60M30,96L84,20", "#ffffff", 8, { opacity: 0.55 }),
  frame("#b9773f"),
  MENDED_WINDOW.map(({ x, y, turn, width }) => mendingBoard(x, y, turn, width)),
];

/**
 * Measured from the middle of the hole, from -124 to 132 across. The mending boards, 276 and 290
 * wide, are longer than this width of 256 and so reach past both ends.
 */
const brokenFloorEdge = "M-124,2L-70,-36L-34,-22L40,-46L104,-24L132,8L108,40L46,44L4,66L-64,44L-98,40Z";
/**
 * `by` is positive here and negative for the other shapes of this home, which puts the shading on
 * the opposite side and makes the shape look sunken.
 */
export const brokenFloor = () => [
  draw(form(brokenFloorEdge, "#2a1834", { by: [7, 11], sh: 0.1, w: 6 })),
  line("M-100,8l46,10l-12,14M128,6l-44,10l10,12M-30,-20l16,26M42,-42l-6,26", "#d9a06a", 9),
];
export const mouse = () => icon("mouse-face", 0, 0, 54);

/**
 * Uses y downwards as listed, while the repair animation flips the sign: the first board is at -26
 * here and at 26 there, which is the same place on the screen.
 */
export const mendedFloor = () => MENDED_FLOOR.map(({ x, y, turn, width }) => mendingBoard(x, y, turn, width));
