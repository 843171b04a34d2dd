import { box, middle, picture, text } from "#engine/layout";
import { component, use } from "#engine/ui";
import { GOLDEN, knobButton, PAGE, pill } from "../../pieces";
import { daylight } from "./purchase";

/** Of a taller page, the wall takes this share and the stall the rest. */
const WALL = 0.45;
/** The stall's picture begins so far above the page, and ends at its foot. */
const ABOVE = 208;

/** Customers seen today, and how many may come. A tap anywhere on it asks for one more. */
export const customerCounter = component("customer_counter", { w: 264, h: 72, opaque: true, reach: 10 }, [
  pill({ y: 4, w: 256, h: 64 }),
  picture("", "kelto://shop/hand", middle(52, 35, 80)),
  knobButton("", "resources://ui/sign-plus", { x: 192, w: 72, share: 0.5 }),
  text("customer_count", "", GOLDEN, middle(144, 35, 96, 52)),
]);

export const market = component("Market", PAGE, [
  picture("", "kelto://places/stall", {
    y: -ABOVE,
    w: PAGE.w,
    h: PAGE.h + ABOVE,
    follow: { y: WALL, w: 1, h: 1 - WALL },
  }),
  box("", { y: 240, follow: { x: 0.5, y: WALL } }, [daylight]),
  // Carvings are larger than their slots: these keep off the linen's hem.
  component("slots", { x: 90, y: 260, w: 570, h: 740, follow: { y: WALL, w: 1, h: 1 - WALL } }),
  // For the middle of a carving that is dragged: between the header and the tabs.
  box("_within", { x: 20, y: 140, w: 710, h: 980, follow: { w: 1, h: 1 } }),
  use("customer", customerCounter, { x: 462, y: PAGE.h - 254, follow: { x: 1, y: 1 } }),
]);
