/*
 * Draws a boulder from jittered corners given as fractions of its size, with shaded faces over a
 * dark silhouette. The same points serve the faces and the outline, so they fit together without
 * gaps.
 */
import { dice, fill, polygon, type Spot } from "#art/kit";
import { INK, line, lit, shade } from "../kit";

export interface RockOptions {
  colour?: string;
  seed?: number;
  /** Drawn on its faces. */
  vein?: string;
}

/** A boulder that stands on x, y. Its faces meet in two points; the upper left one is bright, the right one violet. */
export function rock(x: number, y: number, width: number, height: number, options: RockOptions = {}): string {
  const { colour = "#b9b3c4", seed = 1, vein = "" } = options;
  const roll = dice(seed * 97);
  // `up` counts upwards from the ground, against the direction of y. The default `loose` moves a
  // point by at most 2.5% of the size; 0 fixes it but still uses two rolls, so the order of calls
  // matters.
  const at = (across: number, up: number, loose = 0.05): Spot => [
    x + (across + (roll() - 0.5) * loose) * width,
    y - (up + (roll() - 0.5) * loose) * height,
  ];
  const [a, b, c, d, e, f] = [
    at(-0.5, 0, 0),
    at(-0.47, 0.42),
    at(-0.24, 0.84),
    at(0.06, 1.02),
    at(0.33, 0.74),
    at(0.5, 0.3),
  ];
  // `low` lies 8 below y, which gives the base a blunt tip instead of a flat edge.
  const [g, ridge, foot, low] = [at(0.46, -0.03, 0), at(-0.02, 0.6), at(-0.13, 0.2), [x, y + 8] as Spot];
  const outline = polygon([a, b, c, d, e, f, g, low]);
  const plane = (spots: Spot[], tone: string) => fill(polygon(spots), tone, { stroke: tone, strokeWidth: 1.4 });
  const crack = `M${e[0] - width * 0.04},${e[1] + height * 0.22}l${width * 0.06},${height * 0.1}l${-width * 0.03},${height * 0.08}`;
  return [
    line(outline, INK, 9, { fill: INK }),
    plane([a, b, c, ridge, foot], lit(colour, 0.22)),
    plane([c, d, e, ridge], lit(colour, 0.72)),
    plane([ridge, e, f, g, foot], shade(colour, 0.3)),
    plane([a, foot, g, low], shade(colour, 0.14)),
    vein,
    line(`M${c}L${ridge}L${foot}`, "#ffffff", 3, { opacity: 0.55 }),
    line(crack, shade(colour, 0.55), 3, { opacity: 0.7 }),
  ].join("");
}
