import { box, dice, fill, linear, type Markup, oval, ring } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { cast, draw, form, INK, line, soft } from "../art/kit";
import { awning, patch, quad, wood } from "../art/materials";
import { distance, sand, wide } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";

/** The y position at which the ground begins. */
const GROUND = 480;
const STREET = 1760;

const street = () => [distance(GROUND), sand(GROUND + 24, STREET)];

function pavement(): Markup {
  const roll = dice(7);
  const edge = "M0,40Q190,28 380,40T750,36";
  const pebbles = Array.from({ length: 34 }, () =>
    fill(oval(roll(0, 750), roll(70, 330), roll(7, 20), roll(3, 7)), roll() > 0.4 ? "#dcae72" : "#fff8dc", {
      opacity: 0.6,
    }),
  );
  return [
    fill(`${edge}V340H0Z`, linear("#fff3cf #f3d296 #e2b273")),
    line(edge, "#c98f55", 6, { opacity: 0.5, transform: "translate(0 -7)" }),
    line(edge, "#fffbe8", 6),
    pebbles,
  ];
}

const STAND = { w: 750, h: 600 };

/** Boards behind the shelves, below an old awning. */
const stand = (): Markup => [
  cast("M-10,566H760L720,600H30Z", 0.3),
  line("M34,60V560M716,60V560", INK, 24),
  line("M34,60V560M716,60V560", "#c98a4b", 14),
  wood(quad(20, 70, 730, 70, 738, 562, 12, 562), 10, "#a9683f", { seed: 7 }),
  fill(box(20, 70, 710, 120), linear("#3b1f4b@0@.55 #3b1f4b@1@0")),
  wood(quad(4, 540, 746, 540, 750, 578, 0, 578), 2, "#d99a58", { seed: 3, lying: true }),
  awning(8, 6, 734, 88, { stripes: 12, sag: 6 }),
  patch(188, 48, 50, 42, 8, "#f2b53c"),
  patch(566, 56, 44, 38, -10, "#58aca4"),
];

const SLOT = { w: 218, h: 186 };
const CRATE = `M6,0H${SLOT.w - 6}L${SLOT.w},${SLOT.h - 16}H0Z`;

const crate = (colour: string, inside: string) => [
  soft(CRATE, 6, 5),
  wood(quad(6, 0, SLOT.w - 6, 0, SLOT.w, SLOT.h - 16, 0, SLOT.h - 16), 3, colour, { seed: 5, lying: true }),
  fill(box(16, 13, SLOT.w - 32, SLOT.h - 42, 14), linear(inside), { stroke: INK, strokeWidth: 4 }),
];

const plus = () => [
  draw(form(oval(0, 0, 34), "#ffffff", { by: [-2, -4], sh: 0.12 })),
  line("M0,-16V16M-16,0H16", "#e0843a", 11),
];

const BUBBLE = "M75,166L56,137C-24,130 -22,2 75,2C172,2 174,130 94,137Z";
const hoop = (colours: string) => fill(ring(0, 0, 58, 44), linear(colours));

export default {
  street: wide(750, STREET, 1, street),
  pavement: { ...piece(750, 340, pavement), density: 1.5, late: true },
  stand: { ...piece(STAND.w, STAND.h, stand), density: 1.5, late: true },
  crate: piece(SLOT.w, SLOT.h, () => crate("#e2ab66", "#fff6de #ffe0a8")),
  shut: piece(SLOT.w, SLOT.h, () => crate("#8f6a6f", "#4a3049 #5b3f58")),
  plus: thing(76, 76, plus),
  wish: piece(150, 166, () => [soft(BUBBLE, 6, 4), draw(form(BUBBLE, "#fffaf0", { by: [-3, -5], sh: 0.12 }))]),
  track: thing(118, 118, () => hoop("#e3d3d8 #efe3e6")),
  patient: thing(118, 118, () => hoop("#8ae06a #3fb24d")),
  hurried: thing(118, 118, () => hoop("#ff7a5c #e0303c")),
} satisfies Pictures;
