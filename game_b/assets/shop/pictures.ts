/*
 * Draws the shop from a wall, a counter and a hanging lamp, together with the compartments that
 * hold the goods. Wall and counter are separate pictures, so the counter can be laid over the
 * wall. One outline is shared by the compartments, the halo and the sold-out shade, which
 * therefore fit on top of each other without any offset.
 */
import { box, clipped, fill, linear, type Markup, oval, shadow, svg } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, form, glow, INK, icon, line, lit, shade, soft } from "../art/kit";
import { patch, quad, tin, wood } from "../art/materials";
import { piece } from "../art/ui/drawing";

// Everything is aligned with the lower edge of the screen. Taller phones show more of the wall.
const HIGH = 1760;
/**
 * Measured from the lower edge of the wall picture: 1760 - 944 puts the counter line at y 816.
 */
const COUNTER = 944;
const CUPBOARD = 1000;

/**
 * Divides the width into equal slots and centres an icon in each. Three things on a plank at x 40
 * with width 250 have slots of about 83, the first centred near 82. The icons are 66 high around y
 * - 34, so they stand on the plank's upper edge. The x also seeds the wood, so planks with
 * different x get different seeds.
 */
const plank = (x: number, y: number, width: number, things: readonly string[]) => [
  fill(box(x + 6, y + 14, width - 12, 20), "#4b2a3b", { opacity: 0.35 }),
  things.map((name, i) => icon(name, x + ((i + 0.5) * width) / things.length, y - 34, 66)),
  wood(quad(x, y, x + width, y - 3, x + width, y + 16, x, y + 18), 1, "#e0a860", { seed: x, lying: true }),
  [x + 24, x + width - 34].map((at) => fill(box(at, y + 16, 10, 26), "#7a4a35", { stroke: INK, strokeWidth: 3 })),
];

/** Garlic or peppers on a string. */
const bunch = (x: number, y: number, thing: string, count: number) => [
  line(`M${x},${y - 60}V${y + count * 34}`, "#7a4a35", 5),
  Array.from({ length: count }, (_, i) =>
    icon(thing, x + (i % 2 ? 13 : -13), y + i * 34, 52, { turn: i % 2 ? 20 : -20 }),
  ),
];

function wall(): Markup {
  // Heights on the wall are counted upwards from this line, so the shelves, the glow and the
  // strings move along when the counter's height changes.
  const floor = HIGH - COUNTER;
  return [
    wood(quad(-30, -60, 780, -60, 780, HIGH + 60, -30, HIGH + 60), 9, "#b9764a", { seed: 6 }),
    fill(box(0, 0, 750, HIGH), linear("#4b2a6b@0@.35 #ffb45a@.3@.2 #4b2a6b@1@.55")),
    glow(400, floor - 200, 360, "#ffc86a"),
    patch(120, floor - 470, 92, 70, -7, "#58aca4"),
    plank(40, floor - 400, 250, ["jar", "honey-pot", "canned-food"]),
    plank(470, floor - 400, 250, ["teapot", "amphora", "jar"]),
    plank(24, floor - 190, 210, ["basket", "bread"]),
    bunch(196, floor - 590, "garlic", 3),
    bunch(516, floor - 600, "hot-pepper", 3),
  ];
}

/** The counter: a tin edge, and the cupboard with the goods. */
const counter = (): Markup => [
  wood(quad(-20, 30, 770, 30, 770, CUPBOARD + 80, -20, CUPBOARD + 80), 9, "#8a5048", { seed: 4 }),
  fill(box(0, 40, 750, CUPBOARD), linear("#3b1f4b@0@.6 #3b1f4b@.3@.25 #3b1f4b@1@.55")),
  tin(quad(-10, 10, 760, 2, 764, 50, -14, 54), 22, "#7fb3bd", 4),
];

/**
 * Spans 216 by 232, the same as the canvas of the three kinds of picture that use it. Change both
 * together.
 */
const CASE = "M0,18L10,0H206L216,18V218L204,232H12L0,218Z";
/**
 * The index of a cloth becomes the number in the picture name, frame-0 to frame-2.
 */
const CLOTHS = ["#a8434f", "#3f6fa0", "#3f8a62"];

/** A compartment with a cloth at its back. */
const showcase = (cloth: string) => () => [
  soft(CASE, 7, 5),
  draw(form(CASE, "#d99a58", { by: [-5, -7] })),
  fill(box(15, 17, 186, 144, 8), linear(`${shade(cloth, 0.45)} ${lit(cloth, 0.06)}`), { stroke: INK, strokeWidth: 4 }),
  clipped(box(17, 19, 182, 140, 6), glow(108, 92, 104), line("M17,26H200", "#2d1838", 14, { opacity: 0.3 })),
  fill(oval(108, 148, 64, 9), "#2d1838", { opacity: 0.28 }),
];

/**
 * The shade is painted last and hides the upper half of the bulb, which spans y 360 to 408. The
 * cord begins at -20, so the caller shifts the lamp down by 20 to bring it to the top edge of the
 * canvas.
 */
const lamp = () => [
  line("M60,-20V330", INK, 7),
  line("M60,-20V330", "#7a4a55", 3),
  glow(60, 396, 84, "#ffd27a"),
  fill(oval(60, 384, 24), "#fff6c8", { stroke: INK, strokeWidth: 4 }),
  draw(form("M60,318L112,376Q60,394 8,376Z", "#3f9a78", { by: [-5, -6] })),
];

export default {
  wall: { draw: () => svg(750, HIGH, wall()), late: true, quality: 84 },
  counter: { draw: () => svg(750, CUPBOARD, counter()), late: true, quality: 84 },
  lamp: { ...piece(120, 490, () => at(0, 20, lamp())), density: 1.5 },
  /** The glow around an item that a task needs. */
  halo: piece(216, 232, () => shadow(CASE, "#ffdf5a", { blur: 9, opacity: 1 })),
  "sold-out": piece(216, 232, () => fill(CASE, "#3a2250", { opacity: 0.5 })),
  ...Object.fromEntries(CLOTHS.map((cloth, column) => [`frame-${column}`, piece(216, 232, showcase(cloth))])),
} satisfies Pictures;
