/*
 * Draws the icons of the three settings and the states of a round portrait: a plain ring, a chosen
 * ring with a mark, and a dark disc for a locked one.
 */
import { fill, linear, oval, ring } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, INK, icon } from "../art/kit";
import { thing } from "../art/ui/drawing";
import { done } from "../art/ui/hud";

const RADIUS = 64;
/**
 * For width 12 the coloured band spans radius 58 to 70 and its ink border 53 to 75, which exactly
 * fills the canvas of 150.
 */
const hoop = (colours: string, width: number) => [
  fill(ring(0, 0, RADIUS + width / 2 + 5, RADIUS - width / 2 - 5), INK),
  fill(ring(0, 0, RADIUS + width / 2, RADIUS - width / 2), linear(colours)),
];

export default {
  music: thing(104, 104, () => icon("musical-notes", 0, 0, 88)),
  sound: thing(104, 104, () => icon("megaphone", 0, 0, 90)),
  shake: thing(104, 104, () => icon("vibration-mode", 0, 0, 84)),
  ring: thing(150, 150, () => hoop("#e9c08a #b98050", 6)),
  chosen: thing(150, 150, () => [hoop("#fff0b0 #ffc93c #f0a63c", 12), at(46, 44, done(), 0, 0.86)]),
  locked: thing(150, 150, () => fill(oval(0, 0, RADIUS), "#3a2250", { opacity: 0.55 })),
} satisfies Pictures;
