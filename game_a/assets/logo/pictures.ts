/*
 * Names the pictures of the shop front and the loading screen, and gives the function that draws
 * each one along with its packing options. Density, quality and atlas are chosen per picture, and
 * the blurred shadows and the plain gradient get by with a low density.
 */
import type { Pictures } from "#art/recipe";
import { lantern } from "../art/lantern";
import { cord } from "../art/panels";
import { HEIGHT } from "../art/places/page";
import { FRONT_EDGE, frontWindow, shopfront } from "../art/places/shop";
import { piece, place } from "../art/recipes";
import { logo } from "./logo";
import { catShadow, dusk, pawShadow } from "./shadows";

/** Only on the loading screen, which is usually covered by its copy in the page. */
const LOADING = { atlas: "loading", late: true };

/**
 * LOADING is spread last, so it would override an atlas or late given before it.
 */
export default {
  front: { ...place(() => shopfront(), 0, HEIGHT - FRONT_EDGE + 640), quality: 81 },
  window: { draw: () => frontWindow(), trim: true, atlas: "window", quality: 76 },
  dusk: { draw: () => dusk(), density: 0.25, ...LOADING },
  "cat-shadow": { draw: () => catShadow(), density: 0.5, ...LOADING },
  "paw-shadow": { draw: () => pawShadow(), density: 0.5, ...LOADING },
  logo: piece(() => logo()),
  /** The logo for `standalone-launcher.ts`. */
  logo1: { ...piece(() => logo()), atlas: "alone", late: true },
  cord: piece(() => cord(), [0, 4, 0, 4]),
  lantern: piece(() => lantern(170)),
} satisfies Pictures;
