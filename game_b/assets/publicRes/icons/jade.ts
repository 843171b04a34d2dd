import type { Markup } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { CARVINGS, label, SECRET, SLICES, slice, WORN } from "../../art/jade";
import { at, glint, ringed } from "../../art/kit";
import { itemIcons } from "./items";

const drawn = <Row>(rows: Record<number, Row>, draw: (row: Row) => Markup) =>
  Object.fromEntries(Object.entries(rows).map(([icon, row]) => [icon, () => draw(row)]));

/** Cut jades and carvings. Each group has a separate atlas. */
export const jadeIcons: Pictures = {
  ...itemIcons(
    "slices",
    drawn(SLICES, ([colour, clear, sign]) => [
      ringed(at(0, 0, slice(colour, clear), 0, 0.32), 2.2),
      // On the left, since the item's number is on the right.
      sign && at(-52, 0, label(SECRET)),
    ]),
  ),
  ...itemIcons(
    "carvings",
    drawn(CARVINGS, ([ornament, colour, clear]) => {
      const body = ornament(colour, clear);
      const isHung = WORN.has(ornament);
      const work = isHung ? at(0, 11, body, 0, 0.34) : at(0, 0, body, 0, 0.4);
      return [ringed(work, 1.8), clear > 0.8 && glint(17, isHung ? 0 : -10, 0.6), clear > 0.9 && glint(-15, 24, 0.45)];
    }),
  ),
};
