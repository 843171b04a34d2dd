import { type Markup, overhung } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";

/** Things are drawn round 0, 0 in a box of this size, outline and all. */
export const ITEM = 100;

/** One thing as a picture; with `family` told, it shares the atlas of that. */
export const itemPicture = (draw: () => Markup, family: string): PictureRecipe => ({
  draw: () => overhung(0, ITEM, ITEM, `<g transform="translate(${ITEM / 2} ${ITEM / 2})">`, draw(), "</g>"),
  density: 2,
  trim: true,
  atlas: `items/${family}`,
});

/** The icons of a family, by their numbers in the tables. */
export const itemIcons = (family: string, drawings: Record<number, () => Markup>): Pictures =>
  Object.fromEntries(
    Object.entries(drawings).map(([icon, draw]) => [`img/itemIcon/${icon}`, itemPicture(draw, family)]),
  );
