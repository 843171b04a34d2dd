/*
 * Holds the drawing functions for a handful of numbered items, gathered by itemIcons. Most are
 * either a ready-made icon or a few layers listed from back to front, and candle is the one shape
 * that gets reused at different sizes.
 */
import { fill, linear, oval } from "#art/kit";
import { at, draw, form, INK, icon, line } from "../../art/kit";
import { quad, wood } from "../../art/materials";
import { itemIcons } from "./items";

/**
 * The foot is fixed at y 40, so top alone decides the height, and the flame moves with it. With
 * candle(-28, 4, 22) the sides are at x -39 and -17, and the flame runs from y -30 to -4, just
 * above the wax.
 */
const candle = (x: number, top: number, width: number) => {
  const [left, right, foot] = [x - width / 2, x + width / 2, 40];
  const drips = `M${left},${top}Q${x},${top - 7} ${right},${top}V${foot}Q${x},${foot + 8} ${left},${foot}Z`;
  const flame = `M${x},${top - 34}Q${x + 13},${top - 14} ${x},${top - 8}Q${x - 13},${top - 14} ${x},${top - 34}Z`;
  return draw(
    form(drips, "#fff0cf", { w: 4, by: [-4, -3], inside: line(`M${x + 3},${top}v14`, "#e5bf8a", 5) }),
    form(flame, "#ff9f2e", { w: 3.4, by: [0, 0], inside: fill(oval(x, top - 13, 4, 7), "#fff3a8") }),
  );
};

/** Gold, and the items of the story. */
export const storyIcons = itemIcons("story", {
  1: () => icon("coin", 0, 0, 88),
  9001: () => icon("ring", 0, 0, 90),
  9002: () => [candle(-28, 4, 22), candle(26, 14, 22), candle(0, -6, 24)],
  9003: () => [
    at(3, 11, wood(quad(-46, -12, 42, -15, 43, 9, -45, 11), 1, "#b97a45", { seed: 3, lying: true, w: 4.4 }), 24),
    at(-2, -6, wood(quad(-45, -13, 45, -14, 44, 11, -44, 12), 1, "#e0a860", { seed: 5, lying: true, w: 4.4 }), -22),
  ],
  9004: () => [
    draw(form(oval(0, 0, 40), "#bfe8c4", { w: 4.4 })),
    line(oval(0, 0, 28), "#86c79a", 4),
    [-1, 1].flatMap((x) => [-1, 1].map((y) => fill(oval(x * 9, y * 9, 5), INK))),
    fill(oval(-18, -22, 9, 5), "#ffffff", { opacity: 0.75, transform: "rotate(-35 -18 -22)" }),
    fill(oval(14, 20, 12, 8), linear("#ffffff@0@0 #ffffff@1@.5")),
  ],
});
