/*
 * Draws the two layers of a progress bar, the groove and the coloured filling, both with fully
 * rounded ends and from 0, 0.
 */
import { box, fill, linear } from "#art/kit";
import { draw, form, line, soft } from "../kit";

/** The background of a progress bar. The filling is 7 smaller on each side. */
export function groove(width: number, height: number): string[] {
  const edge = box(0, 0, width, height, height / 2);
  // The radius shrinks by the same 7 as the sides, which keeps the rims parallel: a height of 40
  // gives radii of 20 and 13. The height must exceed 14.
  const inside = box(7, 7, width - 14, height - 14, height / 2 - 7);
  return [
    soft(edge, 6, 5),
    draw(form(edge, "#fff0d2", { by: [0, -4] })),
    fill(inside, "#5b3358"),
    line(inside, undefined, 3.5),
  ];
}

export const FILLINGS = {
  sun: "#fff27a #ffb52e #e8642e",
  leaf: "#d3f58a #7fcf4f #2f9a55",
  sky: "#c9f6ff #5fc3ea #2b7fc0",
};

export function filling(width: number, height: number, colours: string): string[] {
  const edge = box(0, 0, width, height, height / 2);
  // The highlight is inset by 0.3 of the height at both ends, so the width has to stay above 0.6
  // of the height.
  return [
    fill(edge, linear(colours)),
    fill(box(height * 0.3, height * 0.18, width - height * 0.6, height * 0.2, height), "#ffffff", { opacity: 0.5 }),
  ];
}
