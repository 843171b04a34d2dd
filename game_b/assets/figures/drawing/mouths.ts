/*
 * Draws a mouth as a piece of SVG text, picked by an expression name and by the mouth a figure has
 * at rest. The resting shapes come from the SHUT table, while open mouths pass through `hollow`,
 * which puts teeth and tongue on a dark red ground. The figure's own mouth matters for "rest", and
 * "lady" also adds lips to the speaking shapes. The shapes keep no state, so callers can draw the
 * whole set of expressions in any order.
 */
import { disc, draw, fill, form, INK, line, mix, skinShade } from "./paint";

const lip = (c: string) => mix(c, "#c92f4d", 0.62);
const hollow = (d: string, inside: string) => draw(form(d, "#8c2540", { w: 3.6, by: [0, 0], inside }));
/**
 * The tongue's centre is put within 3 units of the mouth's lower edge, so about its upper half
 * lies in the opening. The teeth are a block from x -40 to 44, wider than the openings, so the
 * mouth's outline must set their sides. Their lower edge sags by 3 in the middle: `teeth(-4)` ends
 * at -4 on the sides and at -1 in the centre.
 */
const tongue = (y: number, rx = 16) => disc(2, y, rx, 10, "#ff7f86"),
  teeth = (y: number) => fill(`M-40,-40H44V${y}Q0,${y + 6} -40,${y}Z`, "#fff");
const SHUT = {
  smile: () => line("M-20,-4Q0,14 22,-6", INK, 4.4) + line("M20,-9Q25,-6 25,-1", INK, 3.4),
  smirk: () => line("M-18,2Q4,8 22,-9", INK, 4.4) + line("M21,-14Q27,-10 25,-4", INK, 3.4),
  flat: () => line("M-18,1Q2,-2 20,0", INK, 4.6),
  grim: () => line("M-22,7Q0,-8 24,6", INK, 5),
  lady: (s) =>
    fill("M-18,0Q-8,-9 -1,-5Q7,-10 20,-3Q10,14 0,13Q-10,12 -18,0Z", lip(s)) +
    line("M-19,0Q-2,4 22,-5", INK, 3) +
    disc(3, 7, 6, 2, "#fff", { opacity: 0.45 }),
  cat: () => line("M-20,-3Q-10,11 0,0Q10,11 21,-4", INK, 4.4),
  buck: () =>
    fill("M-9,2H9V17Q0,20 -9,17Z", "#fff", { stroke: INK, strokeWidth: 3 }) +
    line("M0,3V17", INK, 2) +
    line("M-20,-2Q0,8 22,-4", INK, 4.4),
} satisfies Record<string, (skin: string) => string>;
export type MouthName = keyof typeof SHUT;
/** "rest" is the figure's normal mouth. "ah", "ee", "oh" and "mm" are for speaking. */
export const MOUTHS = ["rest", "sad", "grin", "ah", "ee", "oh", "mm", "laugh", "wail", "grit"] as const;
export const mouth = (name: (typeof MOUTHS)[number], own: MouthName, skin: string): string => {
  // This upper lip goes before the hollow in the text, so the opening is painted over its lower
  // part. For other mouths it is empty and adds nothing.
  const tint = own === "lady" ? line("M-12,-9Q-4,-13 0,-10Q5,-13 13,-9", lip(skin), 6) : "";
  switch (name) {
    case "rest":
      return SHUT[own](skin);
    case "sad":
      return line("M-18,9Q0,-9 20,8", INK, 4.6) + line("M-7,16Q1,13 9,16", skinShade(skin), 3);
    case "mm":
      return own === "lady"
        ? fill("M-12,0Q-5,-7 0,-4Q6,-7 13,0Q6,9 0,9Q-7,9 -12,0Z", lip(skin)) + line("M-11,1Q0,3 12,0", INK, 3)
        : line("M-12,1Q0,5 13,0", INK, 4.6);
    case "grin":
      return hollow("M-27,-8Q0,-2 29,-11Q27,23 2,24Q-22,22 -27,-8Z", teeth(1) + tongue(24));
    case "ah":
      return tint + hollow("M-17,-8Q0,-14 19,-8Q21,25 1,27Q-19,25 -17,-8Z", teeth(-4) + tongue(25, 13));
    case "ee":
      return tint + hollow("M-24,-7Q0,-4 26,-8Q24,12 1,13Q-22,12 -24,-7Z", teeth(2));
    case "oh":
      return tint + hollow("M-11,2C-11,-15 13,-15 13,2C13,20 -11,20 -11,2Z", tongue(17, 9));
    case "laugh":
      return hollow("M-33,-13Q0,-5 35,-15Q35,38 2,40Q-31,38 -33,-13Z", teeth(-1) + tongue(37, 21));
    case "wail":
      return hollow(
        "M-27,24C-33,-6 -16,-19 1,-19C18,-19 35,-6 29,24Q18,14 1,18Q-14,14 -27,24Z",
        teeth(-11) + tongue(18, 15),
      );
    // White fills the whole opening here, and one horizontal and three vertical lines divide it
    // into two rows of teeth.
    case "grit":
      return hollow(
        "M-26,8C-26,-12 28,-14 28,7Q20,15 1,15Q-18,15 -26,8Z",
        fill("M-40,-30H40V30H-40Z", "#fff") + line("M-30,1H32M-13,-14V18M1,-14V18M15,-14V18", INK, 2.4),
      );
  }
};
