import { box, clipped, fill, linear, type Markup, stroke, svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { at, draw, form, glow, INK, line, lit, mix, soft } from "../art/kit";
import { cloud, shanties, skyline } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";
import { STAGE, STAGE_COUNT, stageScene } from "./stages";

/** The card of a stage. It has an arrow that points to the stairs, and space for a title below its picture. */
const CARD = { width: 306, height: 242 };

function frame(side: "left" | "right", isReached: boolean): string[] {
  const { width, height } = CARD;
  const colour = isReached ? "#ffc64a" : "#a99cb5";
  const edge = box(0, 0, width, height, 26);
  const tongue = `M${width - 8},92L${width + 22},116L${width - 8},140Z`;
  const card = [
    soft(edge, 8, 7),
    draw(form(tongue, colour, { by: [-3, -4] }), form(edge, colour, { by: [-5, -7] })),
    fill(box(9, 9, width - 18, height - 22, 18), isReached ? linear("#fffaec #ffe9bf") : linear("#ece6ef #cfc5d8")),
  ];
  return side === "left" ? card : [at(width, 0, card, 0, -1, 1)];
}

const dot = (isReached: boolean) =>
  draw(
    form(box(-30, -20, 60, 40, 20), isReached ? "#ffc64a" : "#b9aec4", { by: [-4, -6] }),
    form(box(-14, -10, 28, 18, 9), isReached ? "#fff3c4" : "#857a92", { w: 0, sh: 0 }),
  );

/** Stairs that lead down in curves to the left and back. They begin 9 to the right of the middle. */
function stair(): string {
  const steps = Array.from({ length: 8 }, (_, i) => {
    const [y, x] = [i * 21, 9 - Math.sin(((i + 0.5) / 8) * Math.PI) * 18];
    return form(box(x - 40, y, 80, 25, 6), mix("#e8c18a", "#fff0cc", (i % 2) * 0.4), { w: 4, by: [-2, -8], sh: 0.34 });
  });
  return draw(...steps.reverse());
}

const [WIDTH, HEIGHT] = [750, 2600];

/** A hill. `y` is the height of its left end. The hills lead from the slum down to the golden city. */
const hill = (y: number, colours: string, rise = 40) =>
  fill(`M0,${y}Q190,${y - rise * 1.6} 400,${y - rise * 0.6}T750,${y - rise}V${HEIGHT}H0Z`, linear(colours));
const mist = (y: number, colour: string) =>
  fill(box(0, y, WIDTH, 260), linear(`${colour}@0@0 ${colour}@.6@.5 ${colour}@1@0`));

const way = () => [
  fill(box(0, 0, WIDTH, HEIGHT), linear("#4f5f9c #8fa3cf@.1 #f3c9a4@.2 #ffe7b8@.26")),
  cloud(150, 130, 0.8, 0.5),
  cloud(610, 220, 0.6, 0.5),
  // The slum
  hill(430, "#d9b48f #c99a78"),
  at(0, 420, shanties(10, 760, 4, 0.5)),
  hill(560, "#e3bf8e #cf9f70"),
  at(0, 548, shanties(8, 760, 12, 0.34), 0, 1, 1.15),
  hill(700, "#efcf97 #dba871"),
  mist(600, "#fff0c8"),
  // Fields and water
  hill(930, "#cfe08c #8fc766", 60),
  line("M0,1010Q190,960 400,1000T750,980M0,1060Q190,1010 400,1050T750,1030", "#a9d97a", 12, { opacity: 0.7 }),
  hill(1130, "#b5dc7c #6fb85c", 50),
  fill("M0,1290Q200,1240 430,1270T750,1236V1400Q520,1440 300,1400T0,1420Z", linear("#8fe0f2 #4fb3dd")),
  line("M90,1330h90M420,1310h120M260,1372h70", "#ffffff", 5, { opacity: 0.6 }),
  hill(1440, "#a5d98a #5cae74", 40),
  mist(1500, "#fff3c9"),
  // The golden city
  fill(box(0, 1640, WIDTH, HEIGHT), linear("#ffe9a8@0@0 #ffdf94@.25")),
  glow(375, 1980, 420, "#fff3b8"),
  at(-30, 2060, skyline(), 0, 1.05),
  at(390, 2080, skyline(), 0, 1.05),
  hill(2070, "#ffe3a0 #f2c06a", 30),
  at(-60, 2330, skyline(), 0, 1.1),
  at(420, 2350, skyline(), 0, 1.1),
  hill(2350, "#ffedb9 #eeb65e", 26),
  fill(box(0, 0, WIDTH, HEIGHT), "#fff6dc", { opacity: 0.16 }),
];

const late = (recipe: PictureRecipe): PictureRecipe => ({ ...recipe, late: true });
const card = (draw: () => Markup) => piece(CARD.width, CARD.height, draw);

export default {
  way: late({ draw: () => svg(WIDTH, HEIGHT, way()), density: 1, quality: 82 }),
  "img/_frame/icon_1_1": card(() => frame("left", false)),
  "img/_frame/icon_1_2": card(() => frame("left", true)),
  "img/_frame/icon_2_1": card(() => frame("right", false)),
  "img/_frame/icon_2_2": card(() => frame("right", true)),
  "img/_dot/icon_1": thing(64, 44, () => dot(false)),
  "img/_dot/icon_2": thing(64, 44, () => dot(true)),
  stair: piece(120, 172, () => at(60, 0, stair())),
  ...Object.fromEntries(
    Array.from({ length: STAGE_COUNT }, (_, index) => [
      `img/_icon/p${index + 1}`,
      {
        draw: () =>
          svg(STAGE.width, STAGE.height, [
            stageScene(index),
            clipped(
              box(0, 0, STAGE.width, STAGE.height, 16),
              stroke(box(0, 0, STAGE.width, STAGE.height, 16), INK, 7),
              line(`M20,7H${STAGE.width - 20}`, lit("#ffffff", 1), 2.5, { opacity: 0.5 }),
            ),
          ]),
        density: 2,
        quality: 80,
      },
    ]),
  ),
} satisfies Pictures;
