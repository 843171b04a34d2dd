import { type Markup, overhung } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";

/** The size of the box in which items are drawn, including their outlines. Its middle is at 0, 0. */
export const ITEM = 100;

/** The picture of an item. `family` is the name of the atlas that it shares with others. */
export const itemPicture = (draw: () => Markup, family: string): PictureRecipe => ({
  draw: () => overhung(0, ITEM, ITEM, `<g transform="translate(${ITEM / 2} ${ITEM / 2})">`, draw(), "</g>"),
  density: 2,
  trim: true,
  atlas: `items/${family}`,
});

/** The icons of a group of items, by their numbers in the tables. */
export const itemIcons = (family: string, drawings: Record<number, () => Markup>): Pictures =>
  Object.fromEntries(
    Object.entries(drawings).map(([icon, draw]) => [`img/itemIcon/${icon}`, itemPicture(draw, family)]),
  );
