/*
 * Draws the scenery of the pub: the wall with its shelves, the table, a lamp and a cushion, and
 * passes on the pictures of the dice. The wall uses scene coordinates, while the table is drawn
 * relative to the upper edge of the bar, so positions such as the tray's are converted with `TRAY
 * - BAR`. Both depend on the constants shared with the animated dice.
 */
import { box, fill, linear, type Markup, oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, form, glow, icon, line } from "../art/kit";
import { quad, wood } from "../art/materials";
import { hanging, SEEN, scene, wide } from "../art/scenery";
import { thing } from "../art/ui/drawing";
import { BAR, TRAY } from "./dice";
import { dicePictures } from "./dice-pictures";

/**
 * The y position in the scene where the table ends, so its picture is 1730 - 820 = 910 high.
 */
const HIGH = 1730;
/**
 * Entries that start with # are the colours of bottles, and the others are names of icons.
 */
const SHELF = [
  "#58c7a4",
  "wine-glass",
  "#e8574a",
  "#f3b63f",
  "teapot",
  "#7fb9ea",
  "#b57af0",
  "trophy",
  "#6cbf55",
  "#e58fb0",
];

const bottle = (colour: string) => [
  draw(form("M-9,-74H9V-50C22,-42 22,-34 22,-20V0H-22V-20C-22,-34 -22,-42 -9,-50Z", colour, { w: 4, by: [-4, -2] })),
  fill("M-16,-28H16V-10H-16Z", "#fff3d0"),
];

const shelf = (y: number, first: number): Markup => [
  SHELF.map((_, i) => {
    // Steps of 3 through ten entries meet each one exactly once, so no shelf repeats a thing. With
    // `first` 4 the row begins with entries 4, 7 and 0. Another length must not be divisible by 3.
    const thing = SHELF[(i * 3 + first) % SHELF.length];
    return at(48 + i * 73, y, thing.startsWith("#") ? bottle(thing) : icon(thing, 0, -34, 66, { ring: 3 }));
  }),
  wood(quad(-10, y, 760, y, 760, y + 18, -10, y + 18), 1, "#a5643f", { seed: 3 }),
  fill(box(0, y + 20, 750, 16), "#241c52", { opacity: 0.35 }),
];

/**
 * Reaches 20 below the bar's edge, behind the table, whose wood begins 6 below it. Without this
 * overlap a gap would show.
 */
const wall = () => [
  fill(box(0, SEEN.top, 750, BAR + 20 - SEEN.top), linear("#343a80 #4a5aa8@.5 #6b5a9f")),
  Array.from({ length: 8 }, (_, i) => fill(box(i * 98 - 4, SEEN.top, 5, BAR - SEEN.top), "#2b2f6d", { opacity: 0.35 })),
  glow(375, 420, 420, "#d9a8ee"),
  shelf(BAR - 330, 4),
  shelf(BAR - 190, 0),
  glow(570, BAR - 60, 190, "#e6c4f5"),
];

/** Gold lines on the cloth around the dice of the host and of the player. */
const place = (y: number, width: number, height: number, r: number) => [
  line(box(375 - width / 2, y - height / 2, width, height, r), "#ffd98a", 5, { opacity: 0.6 }),
  line(box(387 - width / 2, y - height / 2 + 12, width - 24, height - 24, r - 8), "#ffd98a", 2, { opacity: 0.6 }),
];

/**
 * The shadow grows with the size and is drawn first, so that the icon stands on it.
 */
const snack = (name: string, x: number, y: number, size: number) => [
  fill(oval(x + 10, y + size * 0.42, size * 0.56, size * 0.15), "#10383a", { opacity: 0.4 }),
  icon(name, x, y, size),
];

/** Relative to the upper edge of the bar. */
const table = () => [
  wood(quad(-10, 6, 760, 6, 760, 72, -10, 72), 1, "#b06a3f", { seed: 5 }),
  fill(`M0,66H750V${HIGH - BAR}H0Z`, linear("#2f9a7c #23806c@.5 #17574f")),
  fill(box(0, 66, 750, 18), "#10383a", { opacity: 0.35 }),
  place(144, 694, 112, 36),
  place(TRAY - BAR, 572, 280, 58),
  // Only visible on taller phones, between the tray and the buttons.
  snack("peanuts", 66, TRAY - BAR + 232, 74),
  snack("peanuts", 122, TRAY - BAR + 240, 82),
  snack("beer-mug", 668, TRAY - BAR + 240, 100),
];

const lamp = () => [
  line("M0,-10V96", "#3b2136", 7),
  glow(0, 170, 150, "#ffe9a8"),
  draw(form("M-16,92H16L46,146Q0,160 -46,146Z", "#f3b63f")),
  fill(oval(0, 150, 26, 8), "#fffbe0"),
];

const cushion = () =>
  draw(
    form("M-88,-12Q0,-36 88,-12L96,22Q0,44 -96,22Z", "#d8394b", { inside: line("M-92,10Q0,32 92,10", "#ffd75e", 5) }),
  );

export default {
  ...dicePictures,
  wall: scene(1.2, wall, BAR + 20),
  table: wide(750, HIGH - BAR, 1.2, table),
  lamp: hanging(320, 330, lamp),
  cushion: thing(200, 84, cushion),
} satisfies Pictures;
