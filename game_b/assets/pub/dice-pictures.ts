import { box, fill, linear, oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { draw, form, INK, line } from "../art/kit";
import { thing } from "../art/ui/drawing";

const [A, B, C, D, E, F, MIDDLE] = [
  [-1, -1],
  [1, -1],
  [-1, 0],
  [1, 0],
  [-1, 1],
  [1, 1],
  [0, 0],
];
const FACES = [[MIDDLE], [A, F], [A, MIDDLE, F], [A, B, E, F], [A, B, MIDDLE, E, F], [A, B, C, D, E, F]];

const die = (value: number) => () => {
  const ink = value === 1 || value === 4 ? "#e23b4e" : INK;
  const pips = FACES[value - 1].map(([x, y]) => fill(oval(x * 21, y * 20 - 1, value === 1 ? 15 : 8.5), ink));
  return [
    fill(oval(8, 42, 46, 14), "#1d1036", { opacity: 0.4 }),
    draw(form(box(-39, -38, 78, 84, 17), "#cfb9d6", { sh: 0 })),
    fill(box(-39, -38, 78, 74, 17), linear("#ffffff #fff3dc")),
    pips,
  ];
};

/** Upside down over the dice. */
const cup = () =>
  draw(
    form("M-62,56L-46,-62Q0,-82 46,-62L62,56Q0,80 -62,56Z", "#4a3f63", {
      by: [-10, -4],
      inside: line("M-64,30Q0,54 64,30M-52,-38Q0,-18 52,-38", "#f3b63f", 8),
    }),
    form("M-46,-62Q0,-82 46,-62Q0,-42 -46,-62Z", "#6b5a8a", { w: 4 }),
  );

const dice = FACES.map((_, i) => [`img/dice/icon_${i + 1}`, thing(90, 90, die(i + 1))]);

export const dicePictures: Pictures = { ...Object.fromEntries(dice), "img/dice/cup": thing(130, 150, cup) };
