/*
 * Holds the proportions, colours and optional skins from which the beasts and birds are drawn.
 * `drawAnimal` picks leg, neck and body shapes by `role` and finds the drawing functions by
 * `kind`. The base recipes set no `wrap`, so a rope or chain comes only from the two skins in
 * `CAUGHT`, which the cat, the dog and the crane don't have.
 */
import type { AnimalRecipe } from "../drawing/recipe";
import type { BeastName, BirdName } from "./names";

/** Skins of animals that have been caught. */
const CAUGHT = { shenzi: { wrap: "rope" }, tielian: { wrap: "chain" } } as const;

/**
 * `satisfies` demands a recipe for each name in `BEASTS` and `BIRDS`, yet keeps the exact types.
 * `third` may be left out, as for the cat, and `drawAnimal` then supplies a red. `legs` includes
 * the foot: of the cat's 92, the leg piece takes 78 and the foot the last 14.
 */
export const ANIMALS = {
  cat: {
    role: "beast",
    kind: "cat",
    colour: "#f0a04e",
    second: "#c9682f",
    body: { size: 0.62, legs: 92, thick: 0.9, length: 150, girth: 56, neck: 44, neckUp: 46, head: 1.5, tailUp: 148 },
  },
  dog: {
    role: "beast",
    kind: "dog",
    colour: "#e3c08a",
    second: "#8a5a3c",
    body: { size: 0.74, legs: 128, thick: 0.95, length: 160, girth: 62, neck: 66, neckUp: 54, head: 1.36, tailUp: 130 },
  },
  goat: {
    role: "beast",
    kind: "goat",
    colour: "#f4ead8",
    second: "#c9b49a",
    third: "#a8855a",
    body: { size: 0.8, legs: 136, thick: 0.9, length: 170, girth: 74, neck: 92, neckUp: 56, head: 1.06, tailUp: 120 },
    skins: CAUGHT,
  },
  pig: {
    role: "beast",
    kind: "pig",
    colour: "#f7b3ae",
    second: "#ec8d92",
    body: { size: 0.8, legs: 84, thick: 1.05, length: 180, girth: 98, neck: 34, neckUp: 16, head: 1.3, tailUp: 110 },
    skins: CAUGHT,
  },
  deer: {
    role: "beast",
    kind: "deer",
    colour: "#c98a52",
    second: "#fff0d2",
    third: "#a9744a",
    body: { size: 0.9, legs: 196, thick: 0.82, length: 170, girth: 64, neck: 128, neckUp: 62, head: 1, tailUp: 120 },
    skins: CAUGHT,
  },
  rooster: {
    role: "bird",
    kind: "rooster",
    colour: "#c9602f",
    second: "#8f3f2a",
    third: "#e0383a",
    body: { size: 0.62, legs: 84, thick: 1.3, length: 74, girth: 66, neck: 76, neckUp: 70, head: 1.1, tailUp: 132 },
    skins: CAUGHT,
  },
  goose: {
    role: "bird",
    kind: "goose",
    colour: "#fdfaf2",
    second: "#cfc6d8",
    third: "#f2a33c",
    body: { size: 0.72, legs: 70, thick: 1.7, length: 110, girth: 70, neck: 142, neckUp: 72, head: 1, tailUp: 108 },
    skins: CAUGHT,
  },
  crane: {
    role: "bird",
    kind: "crane",
    colour: "#fdfaf2",
    second: "#4a3a5c",
    third: "#e0383a",
    body: { size: 0.9, legs: 214, thick: 1.1, length: 104, girth: 56, neck: 190, neckUp: 74, head: 0.94, tailUp: 70 },
  },
} satisfies Record<BeastName | BirdName, AnimalRecipe>;
