import { rawStone, STONES } from "../../art/jade";
import { at } from "../../art/kit";
import { itemIcons } from "./items";

/** Raw stones. */
export const stoneIcons = itemIcons(
  "stones",
  Object.fromEntries(
    Object.entries(STONES).map(([icon, [rind, options]]) => [
      icon,
      () => at(-4, 2, rawStone(rind, { w: 30, ...options }), 0, 0.235),
    ]),
  ),
);
