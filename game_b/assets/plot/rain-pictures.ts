/*
 * Draws the rainy drive that opens the story: a tall valley as background, a road piece that can
 * be repeated sideways, and the parts of the van, its light beam, splashes and rain. The landscape
 * is layered from back to front, with scattered details placed by `dice` and fixed seeds. `VALLEY`
 * and `ROAD` give the picture sizes, but many paths repeat those numbers, so a new size must be
 * carried into the drawings too.
 */
import { box, dice, fill, group, linear, type Markup, oval, svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { at, draw, form, glow, INK, line, lit } from "../art/kit";
import { shanties, skyline } from "../art/scenery";
import { puff } from "../art/scenery/greens";
import { thing } from "../art/ui/drawing";
import { splash } from "./splash";
import { beam, body, cabin, freight, wheel } from "./van";

/** The size of the valley between the city and the river. */
export const VALLEY = { width: 750, height: 2400 };
/** The size of a piece of road, which is repeated. `above` is the height of the part above the wheels. */
export const ROAD = { width: 500, height: 900, above: 150 };

const cloud = (x: number, y: number, across: number, seed: number, colour: string) =>
  fill(puff(x, y, across, across * 0.26, 11, seed, 0.32), linear(`${lit(colour, 0.16)} ${colour}`));

const pine = (x: number, y: number, scale: number, colour: string) =>
  at(x, y, fill("M0,-190L44,-110H24L64,-44H-64L-24,-110H-44ZM-9,-46H9V6H-9Z", colour), 0, scale);

/**
 * Gives each tree its own slot of 800 / count and rolls its place inside it, so trees vary without
 * leaving large gaps. With 11 trees a slot is about 73 wide, and the row runs from -25 to at most
 * 775, past both edges of the 750 wide valley.
 */
function pines(count: number, y: number, scale: number, colour: string, seed: number): Markup {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) =>
    pine(((i + roll()) * 800) / count - 25, y + roll(-20, 24), scale * roll(0.7, 1.2), colour),
  );
}

/** Reflections of windows and lamps on the water. */
function glimmers(from: number, to: number): Markup {
  // Each `roll` takes the next number of this sequence, so adding or reordering calls changes all
  // the strokes after it.
  const roll = dice(17);
  return Array.from({ length: 46 }, () => {
    const [x, y] = [roll(0, 750), roll(from, to)];
    return line(`M${x},${y}h${roll(20, 90)}`, roll() > 0.6 ? "#ffd98a" : "#8fb4e6", roll(3, 7), { opacity: 0.4 });
  });
}

/** Lit windows. */
function lamps(): Markup {
  const roll = dice(31);
  return Array.from({ length: 16 }, () => glow(roll(20, 730), roll(890, 1060), roll(14, 30), "#ffcf6a"));
}

/**
 * The ridge path that starts at 860 is filled twice with the two rows of shanties between, so its
 * second fill lies over the houses and ties them to the slope. Lamps follow it to stay bright, and
 * the nearer hills then cover whatever reaches below them.
 */
const valley = () => [
  fill(box(0, 0, 750, 2400), linear("#181a40 #2b3672@.16 #6a5f9c@.36 #33406f@.5 #1d2950")),
  glow(560, 170, 210, "#c9d6ff"),
  fill(oval(560, 170, 62), linear("#fffbe8 #e6e2f5")),
  cloud(120, 120, 260, 3, "#343c78"),
  cloud(700, 250, 250, 5, "#3b4482"),
  cloud(220, 330, 300, 8, "#474f92"),
  glow(390, 800, 560, "#ff9a5a", 360),
  group({ opacity: 0.86 }, at(46, 880, skyline(), 0, 1.62)),
  fill(box(0, 360, 750, 620), linear("#3a2f7a@0@0 #4a3a86@1@.55")),
  fill("M0,860Q150,780 330,830T640,810T750,780V1300H0Z", "#3d3f7c"),
  at(-10, 940, shanties(9, 780, 8, 0.1)),
  at(-30, 1040, shanties(8, 820, 21, 0), 0, 1.15),
  fill("M0,860Q150,780 330,830T640,810T750,780V1300H0Z", linear("#2b2c66@0@.25 #252a5c@1@.7")),
  lamps(),
  fill("M0,1120Q200,1060 420,1110T750,1080V1500H0Z", "#28305c"),
  pines(11, 1170, 0.9, "#1f2850", 4),
  fill("M0,1250Q260,1190 480,1240T750,1220V2400H0Z", linear("#20294f #1a2145")),
  pines(8, 1300, 1.25, "#181f42", 9),
  fill("M0,1370Q300,1340 750,1380V2400H0Z", linear("#4a63a0 #2b4480@.2 #1b2d5f")),
  glimmers(1390, 2100),
];

/** Repeats a drawing at both neighbouring positions, so that parts that cross an edge continue at the other. */
const repeated = (drawing: Markup) => [-1, 0, 1].map((i) => at(i * ROAD.width, 0, drawing));

/**
 * The slope under the road. Stones and tufts may cross the edges at 0 and 500, for instance the
 * tuft at 40, which reaches back to -26; the caller repeats the whole bank so that the missing
 * part appears at the other side.
 */
function bank(): Markup {
  const roll = dice(6);
  const stones = Array.from({ length: 13 }, (_, i) => {
    // Only x and size are random. The rows go down in steps of 52, from 40 to 664, so that the
    // stones cover the slope evenly.
    const [x, y, size] = [roll(0, 500), 40 + i * 52, roll(34, 84)];
    return fill(puff(x, y, size, size * 0.6, 7, i + 2, 0.12), i % 2 ? "#3d3a66" : "#35335c");
  });
  const tufts = [40, 210, 380].map((x, i) =>
    draw(form(puff(x, 22, 66 + i * 12, 30, 9, i + 4, 0.3), "#3f6f66", { w: 4, by: [-4, -5] })),
  );
  return [stones, tufts];
}

/**
 * Everything that recurs along the road has a period of 250, half the width of the piece. The
 * posts at 60 and 310 are therefore followed by one at 560, which is the first post of the next
 * piece, and the dashes continue in the same way. The rail is drawn from -20 to 520 so that its
 * ends fall outside the picture.
 */
const road = () => {
  const rail = [
    [0, 250].map((x) => draw(form(box(x + 60, -126, 22, 90, 4), "#a9a3b8", { w: 4 }))),
    line("M-20,-104H520", INK, 36),
    line("M-20,-104H520", "#d3d0e0", 26),
    line("M-20,-104H520", "#8f8aa8", 6),
    [0, 250].map((x) => fill(oval(x + 71, -104, 8), "#ff8a5a")),
  ];
  // Inside this group y = 0 is the line of the wheels. The shift of 150 makes space for the rail,
  // whose posts begin at -126.
  return at(0, ROAD.above, [
    fill(box(0, -48, 500, 800), "#2a2850"),
    repeated(bank()),
    fill(box(0, -50, 500, 100), linear("#5f5c84 #4a4870")),
    fill(box(0, 44, 500, 12), "#8f8ab0"),
    line("M0,56H500M0,-50H500", INK, 6),
    line("M50,8H170M300,8H420", "#f4e6b8", 9),
    fill(oval(240, 26, 84, 9) + oval(470, -24, 50, 6), "#8fa6dc", { opacity: 0.45 }),
    rail,
  ]);
};

/**
 * For pictures drawn from their top left corner, unlike the van's parts, which are centred on 0,
 * 0.
 */
const scenery = (size: { width: number; height: number }, density: number, draw: () => Markup): PictureRecipe => ({
  draw: () => svg(size.width, size.height, draw()),
  density,
  quality: 80,
  alone: true,
});

/** The first pictures that a new player sees, so none of them may be loaded late. */
export const rainPictures = {
  "rain/valley": scenery(VALLEY, 0.6, valley),
  "rain/road": scenery(ROAD, 1, road),
  "rain/cabin": { ...thing(720, 1000, cabin), density: 1 },
  "rain/body": { ...thing(740, 1040, body), density: 1.5 },
  "rain/freight": thing(330, 330, () => at(0, 50, freight())),
  "rain/wheel": thing(126, 126, wheel),
  "rain/beam": { ...thing(1250, 360, beam), density: 0.4 },
  "rain/splash": thing(230, 230, () => at(0, 0, splash(0, 0), 0, 0.33)),
  "rain/drop": { draw: () => svg(8, 64, fill("M3,0H5L6,64H2Z", linear("#dfeaff@0@0 #dfeaff@1@.9"))) },
} satisfies Pictures;
