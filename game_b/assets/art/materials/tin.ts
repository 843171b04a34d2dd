/*
 * Draws a sheet in three layers: the base colour, the ridges, then the outline, which covers their
 * ends. Each ridge shades its right half and has a bright line near its left edge.
 */
import { dice, fill, polygon } from "#art/kit";
import { INK, line, lit, shade } from "../kit";
import { edgeOf, type Quad, within, xy } from "./quad";

/** Corrugated iron with rust at its lower edge. */
export function tin(corners: Quad, ridges: number, colour: string, seed = 1): string {
  const roll = dice(seed);
  const at = within(corners);
  const ridge = (_: unknown, i: number) => {
    const [start, middle, end] = [i / ridges, (i + 0.5) / ridges, (i + 1) / ridges];
    const light = start + 0.12 / ridges;
    // This roll happens even if the rust is then left out, so every ridge uses two. The curve
    // climbs only half as far as its control point.
    const rust = `M${xy(at(start, 1))}Q${xy(at((i + 0.62) / ridges, 0.35 + roll() * 0.4))} ${xy(at(end, 1))}Z`;
    return [
      fill(polygon([at(middle, 0), at(end, 0), at(end, 1), at(middle, 1)]), shade(colour, 0.3)),
      line(`M${xy(at(light, 0.02))}L${xy(at(light, 0.98))}`, lit(colour, 0.65), 3, { opacity: 0.8 }),
      roll() > 0.35 ? fill(rust, "#c8643a", { opacity: 0.5 }) : "",
    ].join("");
  };
  const sheets = Array.from({ length: ridges }, ridge).join("");
  return fill(edgeOf(corners), colour) + sheets + line(edgeOf(corners), INK, 5);
}
