/*
 * Draws the dinner scene: the dining room, the threshold with its view of the night, and the loose
 * objects that move in front of them. Objects are drawn around 0, 0 and placed with `at`, and
 * later shapes cover earlier ones, so the order of each list is its depth. The exported table
 * wraps the two rooms in `set` and the small objects in `thing` or `piece`, whose sizes must leave
 * space for the whole drawing.
 */
import { box, clipped, fill, linear, type Markup, oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, flow, form, glow, INK, icon, line } from "../art/kit";
import { hall, SEEN, shanties } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";
import { finger } from "../art/ui/marks";
import { closedDoor, lanterns, openDoor } from "./house-door";
import { set } from "./news-pictures";

/** The y position at which the dining room's wall ends. */
const FLOOR = 900;

/** A clothes pole with a forgotten sock. */
const pole = () => {
  const bamboo = form("M-190,-9H190V9H-190Z", "#e0a860", {
    by: [-2, -6],
    inside: line("M-120,-10V10M-40,-10V10M44,-10V10M126,-10V10", "#a9713a", 5),
  });
  const sock = form(flow("-15,0 15,0 16,44 40,62 34,82 -2,80 -16,52"), "#e8574a", {
    inside: line("M-20,14H20M-20,30H20", "#fff3d6", 8),
  });
  // The sock comes first, so that the bamboo covers its top edge and it seems to hang over the
  // pole.
  return at(96, 4, draw(sock)) + draw(bamboo);
};

/**
 * Positions are relative to the table, whose top is an oval around 0, -14. A dish further down the
 * list covers those before it where they overlap.
 */
const DISHES: [name: string, x: number, y: number, size: number][] = [
  ["steaming-bowl", -168, -36, 88],
  ["poultry-leg", -96, -58, 84],
  ["lobster", 6, -70, 112],
  ["fish", -40, -8, 88],
  ["dumpling", 88, -10, 76],
  ["teapot", 172, -40, 84],
];

/** The dinner table. */
const table = (): Markup => [
  fill(oval(0, 176, 240, 40), "#43215f", { opacity: 0.3 }),
  draw(
    form("M-236,0Q-250,120 -210,170L-150,150L-90,178L-20,154L50,180L120,154L210,172Q250,110 236,0Z", "#c8384a", {
      inside: line("M-150,20V160M-20,30V160M120,20V160", "#8f2440", 6, { opacity: 0.5 }),
    }),
    form(oval(0, -14, 244, 62), "#fff0d2", { by: [-4, -6] }),
  ),
  DISHES.map(([name, x, y, size]) => icon(name, x, y, size, { ring: 4 })),
];

/**
 * The photo reaches from -66 to 66. The pale strip from 46 to 66 is painted after the people, so
 * it cuts into the shoulder of the third, which reaches 36 + 22 = 58, and the jagged line then
 * follows the cut.
 */
const familyPicture = (x: number, y: number) =>
  at(x, y, [
    draw(form(box(-82, -62, 164, 124, 8), "#f0b94f")),
    fill(box(-66, -46, 132, 92), "#7a5a86"),
    [-40, -2, 36].map((dx, i) => [
      fill(oval(dx, 26, 22, 24), ["#c8384a", "#41506f", "#58aca4"][i]),
      fill(oval(dx, -8, 17), "#ffd9b8"),
      fill(`M${dx - 18},-10a18,18 0 0 1 36,0Z`, "#3d2a3a"),
    ]),
    // One person has been cut out of the picture.
    fill(box(46, -46, 20, 92), "#fff0d2"),
    line("M46,-46l6,18l-6,18l6,18l-6,18l6,20", INK, 3),
  ]);

/**
 * The table's origin is 156 above the floor line, but its cloth hangs about 180 * 1.28 = 230 below
 * that origin, so it stands in front of the wall and covers part of the door.
 */
const diningRoom = () => [
  hall(SEEN.foot, FLOOR, "#8f5a4f"),
  at(168, FLOOR, closedDoor(), 0, 0.86),
  familyPicture(590, 400),
  lanterns(250, 190),
  at(452, FLOOR - 156, table(), 0, 1.28),
];

/** The view through the door. The page adds the rain. */
const night = (): Markup =>
  clipped(
    box(-190, -520, 380, 520),
    fill(box(-190, -520, 380, 520), linear("#1b1d46 #3a3f86@.6 #5a5f9c")),
    glow(90, -420, 90, "#c9d6ff"),
    at(-200, -120, shanties(5, 420, 8, 0)),
    fill(box(-190, -330, 380, 250), "#2b2c66", { opacity: 0.4 }),
    fill(box(-190, -84, 380, 90), linear("#4a4870 #6f6a94")),
    line("M-150,-50h90M10,-30h110M-80,-14h60", "#a9b8e6", 6, { opacity: 0.6 }),
  );

/**
 * The patch of light starts at 160 to 590 because the opening is 380 * 1.14, about 433 wide around
 * 375. Changing the door's scale means changing this path too.
 */
const threshold = () => [
  hall(SEEN.foot, FLOOR + 40, "#7a4a6b"),
  at(375, FLOOR + 40, openDoor(night()), 0, 1.14),
  lanterns(316, 300),
  fill("M160,945L590,945L690,1150H60Z", "#8fa0d8", { opacity: 0.28 }),
  draw(form("M190,1000H560L610,1090H140Z", "#c8384a", { inside: line("M170,1030H580M156,1062H596", "#f0b94f", 6) })),
];

const husk = () =>
  draw(
    form("M0,-24Q22,-6 12,24Q0,32 -12,24Q-22,-6 0,-24Z", "#fff3d6", {
      w: 4,
      by: [-2, -3],
      inside: line("M-5,-14V20M5,-14V20", "#5a4a5a", 5),
    }),
  );

const soup = () => draw(form("M0,-20Q22,4 12,15Q0,24 -12,15Q-22,4 0,-20Z", "#ffb347", { w: 3.5, by: [-3, -4] }));

export const dinnerPictures = {
  "dinner/pole": { ...thing(400, 180, pole), late: true },
  "dinner/husk": { ...thing(60, 76, husk), late: true },
  /** A separate copy, since the finger of the other pages is in an atlas that the opening story doesn't need. */
  "dinner/finger": { ...piece(130, 140, () => at(30, 10, finger())), late: true },
  "dinner/drop": { ...thing(48, 48, soup), late: true },
  "dinner/hit": { ...thing(240, 240, () => icon("collision", 0, 0, 200, { ring: 6, turn: 10 })), late: true },
  "dinner/fist": { ...thing(110, 110, () => icon("oncoming-fist-light", 0, 0, 92, { ring: 4.5 })), late: true },
  "set/dining-room": set(diningRoom),
  "set/threshold": set(threshold),
} satisfies Pictures;
