import { box, middle, picture, text } from "#engine/layout";
import { component, use } from "#engine/ui";
import { GOLDEN, knobButton, PAGE, pill } from "../../pieces";
import { daylight } from "./purchase";

/** On taller pages, the wall takes this fraction of the additional height, and the stall the rest. */
const WALL = 0.45;
/** How far the stall's picture extends above the page. */
const ABOVE = 208;

/** Today's number of customers and its limit. A tap anywhere on it offers another customer. */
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
  // Smaller than the cloth, since carvings are larger than their slots.
  component("slots", { x: 90, y: 260, w: 570, h: 740, follow: { y: WALL, w: 1, h: 1 - WALL } }),
  // Limits the middle of a carving that is dragged to the area between the header and the tabs.
  box("_within", { x: 20, y: 140, w: 710, h: 980, follow: { w: 1, h: 1 } }),
  use("customer", customerCounter, { x: 462, y: PAGE.h - 254, follow: { x: 1, y: 1 } }),
]);
