import { box, clipped, filter, group } from "#art/kit";
import { at } from "../art/kit";
import { headshot } from "../art/people/headshot";
import { thing } from "../art/ui/drawing";
import { STAFF } from "../figures/cast/staff";

/**
 * Sorted from back to front. `rank` is the number of hired secretaries from which on the face is shown in colour: they
 * are offered in this order.
 */
const HEADS = [
  { who: STAFF.secretary, x: -29, y: -6, size: 0.22, turn: -0.3, rank: 2 },
  { who: STAFF.bookkeeper, x: 30, y: -4, size: 0.23, turn: 0.3, rank: 3 },
  { who: STAFF.trainee, x: 0, y: 12, size: 0.27, turn: 0.3, rank: 1 },
];

/** In shades of the button's blue. */
const faded = () =>
  filter('<feColorMatrix values=".15 .3 .05 0 .08  .14 .28 .05 0 .3  .1 .2 .04 0 .52  0 0 0 1 0"/>', "");

/** The icon of the secretaries' button. Secretaries who haven't been hired yet are pale. */
const crew = (hired: number) => () => {
  const heads = HEADS.map(({ who, x, y, size, turn, rank }) => {
    const head = at(x, y, headshot(who, { turn, mouth: "grin" }), 0, size);
    return rank <= hired ? head : group({ filter: faded() }, head);
  });
  return clipped(box(-52, -48, 104, 94, 20), heads);
};

export const secretaryPictures = Object.fromEntries(
  [0, 1, 2, 3].map((hired) => [`secretary-${hired}`, thing(116, 104, crew(hired))]),
);
