import type { Markup } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { seedSack } from "../../art/items/seed-sack";
import { icon } from "../../art/kit";
import { itemIcons, itemPicture } from "./items";

/** Those that an emoji shows as they are. */
const PLAIN: Record<number, string> = {
  80003: "tomato",
  80005: "cucumber",
  80006: "eggplant",
  80008: "pea-pod",
  80010: "ear-of-corn",
  80020: "bell-pepper",
  80022: "blossom",
  80025: "tulip",
  80027: "hyacinth",
  80032: "sunflower",
  80036: "peach",
  80040: "tangerine",
  80041: "pear",
  80043: "mango",
  80047: "strawberry",
  85001: "hot-pepper",
};

const CROPS: Record<number, () => Markup> = Object.fromEntries(
  Object.entries(PLAIN).map(([crop, emoji]) => [crop, () => icon(emoji, 0, 0, 90)]),
);

/** Each crop, and its seeds: a sack with the crop on it. */
export const cropIcons: Pictures = {
  ...itemIcons("crops", CROPS),
  ...Object.fromEntries(
    Object.entries(CROPS).map(([crop, draw]) => [`img/seedIcon/${crop}`, itemPicture(() => seedSack(draw()), "seeds")]),
  ),
};
