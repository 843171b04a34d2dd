import { box, clipped, fill, linear, relief, stroke } from "#art/kit";
import { frame } from "./frame";
import { brass, cloth, drawing, shade } from "./materials";
import { paper } from "./paper";
import { wood } from "./wood";

const insetsOf = (width: number, height: number) => (by: number, corner: number) =>
  box(by, by, width - 2 * by, height - 2 * by, corner);

/** A recessed lacquer field with a brass rim, behind numbers, sliders and switches. */
export function pill(width: number, height: number): string {
  const inset = insetsOf(width, height);
  return drawing(
    width,
    height,
    fill(inset(-3.5, height), "#140803", { opacity: 0.6 }),
    fill(inset(-2.5, height), linear("#8a5a1e #f3cf83@.3 #b47d31@.6 #fbe3a6")),
    fill(inset(0, height), linear("#080301 #1d0e07 #4a2a17")),
  );
}

/** Dark lacquer with a brass rim, the background of all numbers whose colour changes. */
export function slate(width: number, height: number): string {
  const inset = insetsOf(width, height);
  const face = inset(6, 17);
  return drawing(
    width,
    height,
    shade(inset(4, 18), 4.5, [0, 11], 0.75),
    brass(inset(0, 22), { bevel: 2 }),
    fill(face, linear("#2c150b #170a05 #24110a")),
    fill(face, linear("#fff@0@.1 #fff@.5@0")),
    stroke(face, "#000", 3, { opacity: 0.5 }),
  );
}

/** A wooden rim around dark felt, for small things. */
export function tray(width: number, height: number): string {
  const inset = insetsOf(width, height);
  return drawing(
    width,
    height,
    shade(inset(4, 20), 4, [0, 10], 0.7),
    clipped(inset(0, 24), wood(0, 0, width, height, { kind: "elm", seed: 9, ring: 13 })),
    stroke(inset(0, 24), "#ffdf9a", 2, { opacity: 0.45 }),
    cloth(inset(12, 16), linear("#2d160d #482617"), { grain: 0.8 }),
    stroke(inset(12, 16), "#150803", 4, { opacity: 0.8 }),
  );
}

/** Paper in a wooden frame, the background of every window. */
export function framedPaper(width: number, height: number): string {
  const inset = insetsOf(width, height);
  return drawing(
    width,
    height,
    shade(inset(4, 30), 9, [0, 14], 0.8),
    paper(inset(18, 16), 31),
    frame(width, height, 30),
  );
}

/** A sign of red lacquer and brass for the shop's name. */
export function nameBoard(width: number, height: number): string[] {
  const inset = insetsOf(width, height);
  return [
    shade(inset(0, 22), 10, [3, 15], 0.8),
    brass(inset(0, 22), { bevel: 2.6 }),
    relief(inset(11, 15), linear("#a83220 #6e150c"), { bevel: 3, height: 3, shine: 0.35 }),
    stroke(inset(23, 9), "#ffcf7a", 2.4, { opacity: 0.6 }),
  ];
}

/** The cord on which the sign hangs. It can be stretched up to the page's upper edge. */
export function cord(): string {
  return drawing(10, 24, fill(box(0.5, 0, 9, 24), "#3a1c0c"), fill(box(2, 0, 4, 24), "#c98f3a"));
}

/** The bar at the top of a page, behind gold, dues and buttons. */
export function beam(width: number, height: number): string {
  const edge = height - 5;
  return drawing(
    width,
    height,
    clipped(box(0, edge, width, 44), shade(box(-40, 0, width + 80, height), 9, [0, 8], 0.85)),
    wood(0, 0, width, height, { kind: "ebony", seed: 21, ring: 22 }),
    fill(box(0, edge, width, 5), "#9c6a2a"),
    fill(box(0, edge, width, 1.6), "#ffe2a0"),
  );
}
