/*
 * Draws the carp as two pictures, so that the tail can swing on its own joint.
 */
import { fill, type Markup, oval } from "#art/kit";
import { draw, form, INK, line } from "../art/kit";

/**
 * Shared by the body's fins and the tail, so the two pictures match.
 */
const FIN = "#ff8a3d";

/** It hangs from its mouth at 0, 0. */
export function carpBody(): Markup {
  // Each number is the height at which a row of two scales starts.
  const scales = [96, 124, 152, 180].map((y) =>
    line(`M-24,${y}q12,14 24,0q12,14 24,0`, "#d9642c", 4, { opacity: 0.7 }),
  );
  const belly = fill("M-70,0C-10,60 -20,160 -10,230H-80Z", "#fff3d6", { opacity: 0.75 });
  // The eye is stacked from large to small: white of radius 11.5 on dark of radius 15 leaves a rim
  // of 3.5.
  return [
    draw(
      form("M40,70C86,84 96,130 84,160C66,150 50,130 38,120Z", FIN, { w: 4 }),
      form("M-42,100C-84,116 -88,150 -78,172C-60,160 -44,150 -36,136Z", FIN, { w: 4 }),
      form("M-14,4C-60,40 -64,140 -16,214Q0,222 16,214C64,140 60,40 14,4Q0,-8 -14,4Z", "#ffb347", {
        by: [-10, -6],
        inside: [belly, scales],
      }),
    ),
    fill(oval(18, 52, 15), INK),
    fill(oval(18, 52, 11.5), "#ffffff"),
    fill(oval(20, 50, 6.5), INK),
    line("M-8,6Q0,20 10,6", INK, 5),
  ];
}

/** Begins at 0, 0. */
export const carpTail = (): Markup =>
  draw(form("M-14,-4C-60,26 -66,76 -52,90C-30,76 -8,60 0,30C8,60 30,76 52,90C66,76 60,26 14,-4Z", FIN));
