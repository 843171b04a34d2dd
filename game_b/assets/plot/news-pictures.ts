/*
 * Draws the news pictures of the story: the van in the river, the studio that reports it, and the
 * family's gate with its new lock. Each is a function that returns layers from back to front, and
 * `set` turns it into a full-page recipe. The studio shows the same van again on its screen, and
 * the gate combines the door, lock and lanterns from the door drawings.
 */
import { box, clipped, fill, linear, type Markup, oval } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { at, draw, form, glow, INK, icon, line } from "../art/kit";
import { headshot } from "../art/people/headshot";
import { EVERYWHERE, puff, SEEN, scene } from "../art/scenery";
import { thing } from "../art/ui/drawing";
import type { PersonRecipe } from "../figures/drawing/recipe";
import { closedDoor, lanterns, newLock } from "./house-door";
import { splash } from "./splash";
import { wholeVan } from "./van";

/**
 * `alone` is set after the spread, so it holds whatever `scene` returns. The dinner rooms use this
 * wrapper as well.
 */
export const set = (draw: () => Markup): PictureRecipe => ({ ...scene(1, draw), alone: true });

/** The van after the accident, with its front in the river. */
const river = () => {
  // The surface of the river. The van's clip box starts at -100 and is `water + 100` high, so it
  // ends exactly here and nothing of the van shows below the surface. The water's own rectangle
  // starts at the same line, so move both by changing this number; the splash, ripples and bubbles
  // have fixed positions.
  const water = 960;
  return [
    fill(EVERYWHERE, linear("#1b1d46 #4a4f8f@.45 #8a6f9f@.6")),
    glow(420, 700, 430, "#ffb87a"),
    fill("M-10,560L120,590L210,760L250,1010H-10Z", "#2c2a55"),
    fill(puff(40, 590, 150, 44, 9, 4, 0.3), "#3f6f66"),
    line("M-10,500L84,520M120,450L176,560", INK, 34),
    line("M-10,500L84,520M120,450L176,560", "#d3d0e0", 22),
    clipped(box(-60, -100, 900, water + 100), at(300, 850, wholeVan(), 68, 0.84)),
    fill(box(0, water, 750, SEEN.foot - water), linear("#6a96d4 #2f4f94@.3 #1b2a5c")),
    splash(440, 950),
    line("M40,1090H220M500,1130H700M120,1210H330M420,1270H560M60,1330H180", "#a9d0f0", 9, { opacity: 0.5 }),
    icon("collision", 250, 760, 200, { ring: 7, turn: 12 }),
    at(
      170,
      1150,
      draw(form("M-70,0Q-64,-50 0,-54Q66,-50 70,0Z", "#5a86a9"), form("M-20,-4H110L96,18H-30Z", "#41688f")),
      -9,
    ),
    icon("mobile-phone", 590, 1210, 84, { ring: 4, turn: 38 }),
    BUBBLES.map(([x, y, size]) => line(oval(x, y, size), "#dff2ff", 5)),
  ];
};

/**
 * Declared after `river`, which works because `river` first gets used in `newsPictures` at the
 * end, when this list already exists. All bubbles lie below the surface at 960.
 */
const BUBBLES = [
  [550, 1130, 18],
  [586, 1094, 11],
  [640, 1120, 14],
  [668, 1080, 9],
];

const READER: PersonRecipe = {
  role: "person",
  body: "lanky",
  skull: "long",
  hair: "neat",
  hairColour: "#3d3550",
  glasses: "clear",
  wear: "suit",
  colour: "#3f5f9f",
  trim: "#e8574a",
};

/**
 * The desk is painted after the reader and hides the lower edge of the portrait. On the screen, a
 * strip of water from 448 down is painted over the tilted van, which makes it look sunk without a
 * second clip.
 */
const studio = () => [
  fill(EVERYWHERE, linear("#1b3f8f #2f7fc0@.45 #173a7a")),
  line(
    "M-40,300Q375,120 790,300M-40,520Q375,360 790,520M-40,760Q375,640 790,760M166,-80Q60,500 150,1100M584,-80Q690,500 600,1100",
    "#6fc0ee",
    5,
    {
      opacity: 0.4,
    },
  ),
  glow(250, 560, 420, "#8fd8ff"),
  draw(form(box(396, 270, 320, 250, 18), "#fff0cf", { w: 7 })),
  clipped(
    box(412, 286, 288, 218, 8),
    fill(box(412, 286, 288, 218), linear("#2b3672 #5a86c4")),
    at(560, 470, wholeVan(), 52, 0.36),
    fill(box(400, 448, 310, 70), "#5a86c4"),
    line("M420,462H520M560,480H680", "#dff2ff", 6),
  ),
  at(270, 760, headshot(READER, { turn: 0.25, mouth: "ah", brow: 8 }), 0, 1.28),
  draw(
    form("M-20,1010H770V1720H-20Z", "#2f6fb4", {
      by: [-8, -10],
      w: 7,
      inside: [
        fill(box(-20, 1000, 800, 62), "#f4f8fb"),
        fill(box(-20, 1062, 800, 26), "#e8574a"),
        line("M125,1088V1720M625,1088V1720", "#1b3f7a", 8, { opacity: 0.5 }),
        glow(375, 1270, 230, "#8fd8ff"),
      ],
    }),
  ),
  draw(
    form("M420,1004L520,960L640,990L560,1024Z", "#ffffff", {
      inside: line("M470,990L560,980M490,1002L580,992", "#a9a3b8", 5),
    }),
  ),
  icon("newspaper", 375, 1270, 230, { ring: 7, turn: -6 }),
  icon("studio-microphone", 120, 956, 120, { ring: 5 }),
];

/** The family's gate. Its notice says "Deeply grieved, and has changed the lock". */
const gate = () => [
  fill(EVERYWHERE, linear("#4a2f6a #8f4a6a@.5 #c8745a")),
  line(
    Array.from({ length: 15 }, (_, i) => `M0,${(i - 1) * 76}H750`).join("") +
      Array.from(
        { length: 15 },
        (_, i) => `M${170 - (i % 2) * 80},${(i - 1) * 76}v76M${660 - (i % 2) * 70},${(i - 1) * 76}v76`,
      ).join(""),
    "#3b2136",
    4,
    { opacity: 0.22 },
  ),
  glow(375, 600, 470, "#ffcf7a"),
  at(375, 1000, [closedDoor(), newLock()], 0, 1.12),
  lanterns(300, 330),
  fill(box(0, 1000, 750, 700), linear("#f0c890 #b9735a@.4 #7a4a5c")),
  fill(box(70, 1000, 610, 40), "#fff0cf"),
  line("M0,1000H750M70,1040H680", INK, 6),
];

/**
 * The band's fill is 80 high in a picture of 92, which leaves space for its 6 wide border lines,
 * since half of each lies outside the fill.
 */
export const newsPictures = {
  "crash/river": set(river),
  "news/studio": set(studio),
  "news/gate": set(gate),
  /** The background of the news ticker. */
  "news/band": {
    ...thing(900, 92, () => [
      fill(box(-450, -40, 900, 80), linear("#f0523d #b92f45")),
      line("M-450,-40H450M-450,40H450", "#fff3c4", 6),
    ]),
    density: 1,
    late: true,
  },
} satisfies Pictures;
