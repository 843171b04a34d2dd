/*
 * Draws the customers' hands that reach into the shop, and one small hand for the interface. Each
 * set of colours is rendered as a solid, and the large hands are then laid on their own shadow.
 */
import type { PictureRecipe, Pictures } from "#art/recipe";
import { laidOn, shadowOf } from "../art/layering";
import { type Attire, hand } from "../art/solids/hand";
import { renderSolid } from "../art/solids/solid";

/**
 * The position gives the name: the first row becomes `shou_1`, the ninth `shou_9`. Inserting a row
 * renumbers those after it. Row 4, which is `shou_5`, also colours "shop/hand".
 */
const CUSTOMERS: Attire[] = [
  ["#b08866", "#28384f", "#a97a35", "#0a6b38"],
  ["#e0b48f", "#6b2f3a", "#d8cfc0", "#0a6b38"],
  ["#c99068", "#3d2a1c", "#b3271a", "#d59a3a"],
  ["#75553f", "#4a4a46", "#8f2d1c", "#d59a3a"],
  ["#d9a27c", "#8a6a34", "#3a2418", "#a82418"],
  ["#a27c5c", "#5c5348", "#c9b48c", "#6e5a46"],
  ["#e6bd9c", "#2d4a4a", "#e0a94e", "#e8e0d0"],
  ["#c08a62", "#7c1a14", "#e0a94e", "#0a6b38"],
  ["#8c694e", "#241a2c", "#d59a3a", "#0a6b38"],
];

/**
 * The same margin goes to the shadow, the layering and the recipe, which have to agree.
 */
const OVERHANG = 64;

/** 880 by 290 pixels. The tip of the middle finger is at 872, 136. */
const reaching = (attire: Attire): PictureRecipe => ({
  draw() {
    const lit = renderSolid(hand(attire, 8), 880, 290);
    return laidOn(shadowOf(lit, OVERHANG, { blur: 14, x: 18, y: 34, opacity: 0.55 }), lit, OVERHANG, OVERHANG);
  },
  overhang: OVERHANG,
  trim: true,
  alone: true,
  baked: true,
});

export const handPictures: Pictures = {
  ...Object.fromEntries(CUSTOMERS.map((attire, i) => [`res/手/shou_${i + 1}`, reaching(attire)])),
  "shop/hand": { draw: () => renderSolid(hand(CUSTOMERS[4], 3.7), 120, 84), density: 1.5, baked: true },
};
