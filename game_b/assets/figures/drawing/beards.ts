/*
 * Draws beards around the middle of the mouth, each as a function that takes the hair colour and
 * returns art.
 */
import { dot, fill, INK, line, shade } from "./paint";

/**
 * `more` is appended after the outlined shape, so strands lie on top of the fill.
 */
const hairy = (d: string, c: string, more = "") =>
  fill(d, c, { stroke: INK, strokeWidth: 4, strokeLinejoin: "round" }) + more;
/** Positions are relative to the middle of the mouth. */
export const BEARD = {
  tache: (c) => hairy("M0,-12C14,-24 36,-14 46,0C28,6 12,2 0,-4C-12,2 -28,6 -44,0C-36,-14 -14,-24 0,-12Z", c),
  walrus: (c) =>
    hairy(
      "M0,-16C20,-30 50,-16 58,20C40,26 20,18 0,6C-20,18 -40,26 -56,20C-50,-16 -20,-30 0,-16Z",
      c,
      line("M-20,-8Q-36,0 -42,14M20,-8Q36,0 42,14", shade(c, 0.4), 3.4),
    ),
  twirl: (c) =>
    hairy(
      "M0,-12C16,-22 34,-4 52,-10C64,-14 62,-30 52,-28C74,-40 84,-8 60,2C36,10 14,2 0,-3C-14,2 -36,10 -60,2C-84,-8 -74,-40 -52,-28C-62,-30 -64,-14 -52,-10C-34,-4 -16,-22 0,-12Z",
      c,
    ),
  goatee: (c) => hairy("M-15,24Q0,18 17,23Q15,56 1,66Q-13,56 -15,24Z", c),
  full: (c) =>
    hairy(
      "M-92,-40C-70,-10 -40,-14 -30,-20Q0,-30 30,-20C40,-14 70,-10 92,-40C98,30 62,72 0,84C-62,72 -98,30 -92,-40Z",
      c,
      line("M-50,16Q-40,44 -24,60M50,16Q40,44 24,60M0,40V70", shade(c, 0.4), 3.4),
    ),
  sage: (c) =>
    hairy(
      "M-58,-24C-36,-8 -24,-16 0,-20C24,-16 36,-8 58,-24C60,30 34,110 4,176C-28,110 -60,30 -58,-24Z",
      c,
      line("M-30,20Q-20,80 0,130M30,20Q20,70 6,120M0,36V90", shade(c, 0.35), 3.4),
    ),
  // The remainders scatter 26 dots without chance, so the same beard appears on each drawing. For
  // i = 3, x is 111 % 104 - 52 = -45 and y is 19 - 2 - 13.5 = 3.5. The last term lifts dots
  // towards the cheeks.
  stubble: (c) =>
    Array.from({ length: 26 }, (_, i) =>
      dot(((i * 37) % 104) - 52, ((i * 23) % 50) - 2 - Math.abs(((i * 37) % 104) - 52) * 0.3, 2.6, c, {
        opacity: 0.55,
      }),
    ).join(""),
} satisfies Record<string, (colour: string) => string>;
export type BeardName = keyof typeof BEARD;
/**
 * True for the three moustaches alone. `full` and `sage` also reach above y 0 but give false, and
 * a new beard gives false until its name is added here.
 */
export const overMouth = (name: BeardName) => name === "tache" || name === "walrus" || name === "twirl";
