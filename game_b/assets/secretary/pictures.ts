/*
 * Draws the pictures of the secretary page: an office behind each secretary in two states, the
 * hall, a golden frame, an arrow and two page dots. The offices are data, and their picture names
 * and recipes are generated from the list, so adding an entry there adds two pictures. The
 * remaining pictures are listed by hand.
 */
import { box, clipped, fill, linear, type Markup, stroke, svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { draw, form, glow, INK, line, lit, rays, shade } from "../art/kit";
import { hall, shelf } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";

const [WIDTH, HEIGHT] = [470, 960];

interface Office {
  wall: string;
  /**
   * Rows of icon names, the upper shelf first. The drawing reads exactly two rows, so a third
   * would not appear.
   */
  shelves: readonly (readonly string[])[];
}

/**
 * The order matters, because the index plus one becomes the number in the picture name.
 */
const OFFICES: Office[] = [
  {
    wall: "#8fc99a",
    shelves: [
      ["books", "potted-plant", "alarm-clock"],
      ["crayon", "open-book", "hot-beverage"],
    ],
  },
  {
    wall: "#8fb4dc",
    shelves: [
      ["card-file-box", "card-index-dividers", "trophy"],
      ["tulip", "telephone", "books"],
    ],
  },
  {
    wall: "#c4a0cf",
    shelves: [
      ["scroll", "amphora", "scroll"],
      ["teapot", "ledger", "candle"],
    ],
  },
];

/** The office of a secretary. It is bright after the secretary has been hired. */
function office({ wall, shelves }: Office, isHired: boolean): Markup {
  // Nine stripes 59 apart run from x 0 to 472, so the outer two lie on the edges of the 470 wide
  // picture and are half cut off.
  const stripes = Array.from({ length: 9 }, (_, i) => `M${i * 59},0V${HEIGHT}`).join("");
  return [
    fill(box(0, 0, WIDTH, HEIGHT), linear(`${lit(wall, 0.35)} ${lit(wall, 0.1)}@.55 ${shade(wall, 0.16)}`)),
    line(stripes, shade(wall, 0.2), 22, { opacity: 0.22 }),
    isHired ? rays(235, 470, 620, "#ffe58a") : glow(235, 440, 330, "#fff6de"),
    shelf(26, 196, 418, shelves[0]),
    shelf(26, 350, 418, shelves[1]),
  ];
}

const portrait = (index: number, isHired: boolean): PictureRecipe => ({
  draw: () => svg(WIDTH, HEIGHT, office(OFFICES[index], isHired)),
  atlas: "secretary/offices",
  density: 1,
  quality: 84,
});

const FRAME = { size: 200, rim: 22 };

/** A golden frame with a transparent opening. */
function frame(): Markup {
  const { size, rim } = FRAME;
  const outer = box(0, 0, size, size, 56);
  const inner = box(rim, rim, size - 2 * rim, size - 2 * rim, 38);
  // The clip joins a box reaching 30 beyond the frame, so that the outer outline is kept, with the
  // opening of 156 by 156, so that the frame's fill stays out of it. The ink stroke follows
  // afterwards, unclipped, and covers the cut edge.
  return [
    clipped(`${box(-30, -30, size + 60, size + 60)}${inner}`, draw(form(outer, "#f3b63f", { by: [-5, -7] }))),
    stroke(inner, INK, 6),
    stroke(box(rim / 2, rim / 2, size - rim, size - rim, 46), "#fff0b0", 3, { opacity: 0.7 }),
  ];
}

/**
 * The circles end .1 beside their starting point because SVG draws nothing for an arc whose two
 * ends coincide.
 */
const arrow = () => [
  fill("M0,-46a46,46 0 1 0 .1,0Z", INK, { transform: "translate(0 8)" }),
  fill("M0,-41a41,41 0 1 0 .1,0Z", "#23629a", { transform: "translate(0 5)" }),
  fill("M0,-41a41,41 0 1 0 .1,0Z", linear("#7fdcf0 #35a3d3")),
  line("M-11,-22L13,0L-11,22", INK, 19),
  line("M-11,-22L13,0L-11,22", "#fff8e6", 10),
];

const dot = (colour: string) => () => fill("M0,-9a9,9 0 1 0 .1,0Z", colour, { stroke: INK, strokeWidth: 4 });

/**
 * Three offices give six names, icon_1_1 to icon_3_2. The suffix 1 is the hired, bright state and
 * 2 the state before hiring.
 */
export default {
  ...Object.fromEntries(
    OFFICES.flatMap((_, index) => [
      [`img/_icon/icon_${index + 1}_1`, portrait(index, true)],
      [`img/_icon/icon_${index + 1}_2`, portrait(index, false)],
    ]),
  ),
  hall: { draw: () => svg(750, 1760, hall(1760, 1320, "#4f7fa8")), late: true, quality: 84 },
  frame: piece(FRAME.size, FRAME.size, frame, 70),
  arrow: thing(100, 108, arrow),
  dot: thing(26, 26, dot("#d9c2a0")),
  "dot-on": thing(26, 26, dot("#e8574a")),
} satisfies Pictures;
