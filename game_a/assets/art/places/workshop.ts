import { box, fill, linear, moved, radial, stroke } from "#art/kit";
import { cornerPlates, frame } from "../frame";
import { brass, cloth, shade } from "../materials";
import { wood } from "../wood";
import { band, HEIGHT, page, WIDTH } from "./page";
import { daylight } from "./windows";

/** The outer edges of the table's frame. */
export const TABLE = { top: 212, bottom: HEIGHT - 352 };
/** The edges of the workbench's leather. */
export const BENCH = { top: 350, bottom: HEIGHT - 328 };

const floor = () => wood(0, 0, WIDTH, HEIGHT, { seed: 8, ring: 40 });

/** The table for the stock: leather in a frame with brass corners. */
export function table(): string {
  const [width, height] = [WIDTH - 36, TABLE.bottom - TABLE.top];
  const leather = box(30, 30, width - 60, height - 60, 16);
  return page(
    floor(),
    moved(
      18,
      TABLE.top,
      shade(box(0, 0, width, height, 30), 18, [4, 18], 0.75),
      cloth(leather, radial("#9c5f45 #6f3d2b@.45 #3a1b12", [0.42, 0.42, 0.7])),
      fill(leather, linear("#000@0@.65 #000@.08@0")),
      daylight(48, 30, 430, height * 0.87, "near"),
      frame(width, height, 34),
      cornerPlates(width, height),
    ),
  );
}

/**
 * The workbench for one stone. The leather covers the whole width, since a fully zoomed stone is as wide as the page.
 */
export function bench(): string {
  const { top, bottom } = BENCH;
  const rail = (y: number) => shade(band(y, 12), 7, [0, 7], 0.8) + brass(band(y, 12), { bevel: 2 });
  const stitches = `M0 ${top + 26}H${WIDTH}M0 ${bottom - 14}H${WIDTH}`;
  return page(
    floor(),
    cloth(box(0, top, WIDTH, bottom - top), radial("#a5674b #74402d #3a1b12", [0.45, 0.42, 0.68])),
    stroke(stitches, "#d9a05c", 2.4, { strokeDasharray: "15 9", strokeLinecap: "butt", opacity: 0.5 }),
    daylight(40, top, 470, (bottom - top) * 0.98, "near"),
    rail(top - 8),
    rail(bottom),
  );
}

/** Dark boards without anything on them. */
export function planks(): string {
  return page(wood(0, 0, WIDTH, HEIGHT, { kind: "mahogany", seed: 3, ring: 40 }));
}
