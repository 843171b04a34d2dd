import { box, fill, linear, moved, shadow, stroke } from "#art/kit";
import { BRASS, drawing } from "./materials";

/** gold: the main action; dark: the alternative; amber: an extra; off: disabled. */
export const LACQUERS = {
  gold: { body: "#ffeeb0 #f3bb55@.3 #d8892f@.78 #f0b04e", edge: "#fff8dc" },
  amber: { body: "#d99a4e #a9672a@.3 #80461a@.78 #a8682e", edge: "#ffd99a" },
  dark: { body: "#6b4c37 #432d20@.3 #2a1a12@.78 #452f22", edge: "#d9a868" },
  off: { body: "#544b45 #3d3733@.3 #2f2a27@.78 #38322e", edge: "#8a7f76" },
};
export type Lacquer = keyof typeof LACQUERS;

/** Pixels by which a pressed button and its text move down. */
const LIP = 4;
const CORNER = 37;

/** A lacquered button in a brass frame. The pressed version has no shadow and is darker. */
export function button(width: number, height: number, lacquer: Lacquer, pressed: boolean): string {
  const { body, edge } = LACQUERS[lacquer];
  const inset = (by: number) => box(by, by, width - 2 * by, height - LIP - 2 * by, CORNER - by);
  return drawing(
    width,
    height,
    !pressed && [shadow(inset(0), "#000", { blur: 3.5, y: 7, opacity: 0.7 }), moved(0, LIP, fill(inset(0), "#3b230f"))],
    moved(
      0,
      pressed ? LIP : 0,
      fill(inset(0), BRASS),
      fill(inset(3), "#2c1608"),
      fill(inset(4.5), linear(body), { opacity: pressed ? 0.82 : 1 }),
      !pressed && lacquer !== "off" && fill(inset(7), linear("#fff@0@.5 #fff@.42@0")),
      stroke(inset(6), edge, 2, { opacity: 0.5 }),
    ),
  );
}
