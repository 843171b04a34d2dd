import { middle, picture, text } from "#engine/layout";
import { ease } from "#engine/time";
import { component, type Key, timeline } from "#engine/ui";
import { ON_RED, sized } from "../../pieces";

/** Slots display it at a scale of 0.6. */
const SIZE = { w: 240, h: 92 };

/** It is pressed onto the stone like a seal, as soon as the stone has glided back to the table. */
const pressed: Key[] = [
  [0, { scale: 1.7, alpha: 0 }],
  [0.2, { scale: 1.7, alpha: 0 }],
  [0.29, { scale: 0.92, alpha: 1 }, ease.quadIn],
  [0.42, { scale: 1 }, ease.backOut],
];

/** The band around a stone that the carver is working on. */
export const wipTag = component(
  "wipTag",
  { ...SIZE, transitions: { _seal: timeline({ img: pressed, _words: pressed }, { plays: true }) } },
  [
    picture("img", "kelto://shop/band", middle(SIZE.w / 2, SIZE.h / 2, SIZE.w, SIZE.h)),
    text("_words", "加工中", sized(ON_RED, 52), middle(SIZE.w / 2, SIZE.h / 2 - 1)),
  ],
);
