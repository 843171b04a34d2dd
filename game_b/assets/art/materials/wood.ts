/*
 * Draws boards as fractions of a four-cornered area, which `within` converts to points, so they
 * follow its perspective. All boards share one dice, so an additional roll changes every later
 * one.
 */
import { dice, fill, oval, polygon } from "#art/kit";
import { INK, line, lit, mix, shade } from "../kit";
import { edgeOf, type Quad, within, xy } from "./quad";

export interface WoodOptions {
  seed?: number;
  /** Horizontal instead of vertical boards. */
  lying?: boolean;
  /** Width of the outline. */
  w?: number;
}

/** Boards between four corners. Each has a slightly different colour, a bright edge, grain and two nails. */
export function wood(
  corners: Quad,
  boards: number,
  colour: string,
  { seed = 1, lying = false, w = 4 }: WoodOptions = {},
): string {
  const roll = dice(seed);
  const place = within(corners);
  // Swapping the two fractions is all that `lying` does; the code below treats each board as
  // vertical.
  const at = (across: number, down: number) => (lying ? place(down, across) : place(across, down));
  const board = (_: unknown, i: number) => {
    const [from, to] = [i / boards, (i + 1) / boards];
    // Board ends shift by up to 1.5% of the length, inwards or slightly beyond the corners.
    const loose = () => (roll() - 0.5) * 0.03;
    const tone = mix(colour, roll() > 0.5 ? "#ffe0a0" : "#7a3b4e", roll() * 0.22);
    const edge = polygon([at(from, loose()), at(to, loose()), at(to, 1 + loose()), at(from, 1 + loose())]);
    const middle = (from + to) / 2;
    const grain = (x: number) => {
      // Grain starts between 0.04 and 0.24 and ends between 0.7 and 0.96, so it stays clear of the
      // board's ends.
      const [start, bow, end] = [0.04 + roll() * 0.2, (roll() - 0.5) * 0.06, 0.7 + roll() * 0.26];
      return `M${xy(at(x, start))}Q${xy(at(x + bow, 0.5))} ${xy(at(x, end))}`;
    };
    const light = `M${xy(at(from + 0.012, 0.02))}L${xy(at(from + 0.012, 0.98))}`;
    return [
      fill(edge, tone),
      line(light, lit(tone, 0.5), 3, { opacity: 0.7 }),
      line(grain(middle) + grain(from + (to - from) * 0.74), shade(tone, 0.5), 2.4, { opacity: 0.5 }),
      line(edge, INK, w * 0.62, { opacity: 0.75 }),
      ...[0.08, 0.92].map((down) => fill(oval(...at(middle, down), 2.6), INK, { opacity: 0.6 })),
    ].join("");
  };
  // The frame comes last, over the uneven ends.
  return Array.from({ length: boards }, board).join("") + line(edgeOf(corners), INK, w);
}
