import { box, middle, picture, text } from "#engine/layout";
import { ease } from "#engine/time";
import { component, type Key, timeline } from "#engine/ui";
import { ON_PAPER, sized } from "../../pieces";

const appears: Key[] = [
  [0, { alpha: 0 }],
  [0.18, { alpha: 1 }, ease.sineInOut],
];

/** Fades in the parts, not the whole tag, whose opacity belongs to the page: the stall dims it. */
const swing = timeline(
  {
    img: appears,
    title: appears,
    "": [
      [0, { turn: 16 }],
      [0.18, { turn: -9 }, ease.sineInOut],
      [0.42, { turn: 5 }, ease.sineInOut],
      [0.68, { turn: -2 }, ease.sineInOut],
      [0.95, { turn: 0 }, ease.sineInOut],
    ],
  },
  { plays: true },
);

/** It hangs from its position by a thread, and is displayed at half this size. */
export const priceTag = component("priceTag", { transitions: { _swing: swing } }, [
  box("img", { scale: 2 }, [
    picture("", "kelto://shop/tag", { x: -68, y: 28, w: 136, h: 54, opaque: true }),
    picture("", "kelto://shop/tag-thread", { x: -8 }),
  ]),
  text("title", "", sized(ON_PAPER, 68), middle(0, 116, 236, 92)),
]);
