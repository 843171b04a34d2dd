/*
 * Draws noses around 0, 0 as SVG text, with one function per shape. Fills and lines are mixed from
 * the skin colour, so a shape fits light and dark skin alike, while the highlights are plain white
 * with some transparency.
 */
import { disc, draw, form, line, mix } from "./paint";
import { crease } from "./skull";

const NOSES = {
  dot: (c) => line("M-3,-8Q9,2 3,9Q-2,12 -8,9", crease(c, 0.55), 3.8) + disc(-1, -3, 4, 6, "#fff", { opacity: 0.35 }),
  round: (c) =>
    draw(
      form("M-14,2C-16,-14 16,-16 17,2C16,16 -12,16 -14,2Z", mix(c, "#ff7f6a", 0.3), {
        w: 3,
        ink: crease(c, 0.6),
        by: [-4, -5],
      }),
    ) + disc(-3, -4, 4.5, 3, "#fff", { opacity: 0.6 }),
  potato: (c) =>
    draw(
      form("M-25,6C-26,-20 26,-24 28,4C27,26 -22,28 -25,6Z", mix(c, "#ff5f5a", 0.42), {
        w: 3.4,
        ink: crease(c, 0.7),
        by: [-5, -6],
      }),
    ) + disc(-6, -6, 7, 4.5, "#fff", { opacity: 0.65 }),
  // An open line without a fill, so the face shows on both sides of it. Its top at -34 is far
  // above that of "dot" at -8.
  long: (c) => line("M0,-34Q3,-14 12,2Q10,12 -6,9", crease(c, 0.55), 4),
  hook: (c) =>
    draw(
      form(
        "M-6,-36C6,-34 16,-12 27,4C32,16 18,22 10,15C2,20 -10,16 -10,6C-10,-8 -4,-20 -6,-36Z",
        mix(c, "#ff7f6a", 0.16),
        { w: 3, ink: crease(c, 0.65), by: [-4, -3] },
      ),
    ),
} satisfies Record<string, (skin: string) => string>;
export type NoseName = keyof typeof NOSES;
export const nose = (name: NoseName, skin: string) => NOSES[name](skin);
