import { box, middle, picture, text } from "#engine/layout";
import { lerp } from "#engine/math";
import { component, use } from "#engine/ui";
import { JADE_SIZE } from "../../../kelto/jade/jade-rows";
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

/** Faint prints in the empty cloth, where carvings will lie. */
const PRINTS = [
  { name: "shouzu", x: 190, y: 190, scale: 0.8, turn: 0 },
  { name: "hulu", x: 440, y: 170, scale: 0.5, turn: 8 },
  { name: "pingan", x: 112, y: 480, scale: 0.5, turn: 0 },
  { name: "fo", x: 362, y: 450, scale: 0.6, turn: 0 },
  { name: "suidi", x: 530, y: 400, scale: 0.28, turn: 0 },
  { name: "fazan", x: 300, y: 668, scale: 0.75, turn: 40 },
];

function print({ name, x, y, scale, turn }: (typeof PRINTS)[number]) {
  const place = { ...middle(x, y, JADE_SIZE * scale, JADE_SIZE * scale), turn };
  return [
    picture("", `kelto://res/加工/${name}_shadow`, { ...place, alpha: 0.07 }),
    picture("", `kelto://res/加工/${name}_rim`, { ...place, tint: "#a8742e", alpha: 0.55 }),
  ];
}

export const market = component("Market", PAGE, [
  picture("", "kelto://places/stall", {
    y: -ABOVE,
    w: PAGE.w,
    h: PAGE.h + ABOVE,
    follow: { y: WALL, w: 1, h: 1 - WALL },
  }),
  box("", { y: 240, follow: { x: 0.5, y: WALL } }, [daylight]),
  box(
    "_prints",
    { x: 90, y: 260, w: 570, h: 740, follow: { x: 0.5, y: lerp(WALL, 1, 0.5) }, hidden: true },
    PRINTS.flatMap(print),
  ),
  // Smaller than the cloth, since carvings are larger than their slots.
  component("slots", { x: 90, y: 260, w: 570, h: 740, follow: { y: WALL, w: 1, h: 1 - WALL } }),
  // Limits the middle of a carving that is dragged to the area between the header and the tabs.
  box("_within", { x: 20, y: 140, w: 710, h: 980, follow: { w: 1, h: 1 } }),
  use("customer", customerCounter, { x: 462, y: PAGE.h - 254, follow: { x: 1, y: 1 } }),
]);
