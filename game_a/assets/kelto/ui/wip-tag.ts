import { middle, picture, text } from "#engine/layout";
import { component } from "#engine/ui";
import { ON_RED, sized } from "../../pieces";

/** Slots display it at a scale of 0.6. */
const SIZE = { w: 240, h: 92 };

/** The band around a stone that the carver is working on. */
export const wipTag = component("wipTag", SIZE, [
  picture("img", "kelto://shop/band", SIZE),
  text("", "加工中", sized(ON_RED, 52), middle(SIZE.w / 2, SIZE.h / 2 - 1)),
]);
