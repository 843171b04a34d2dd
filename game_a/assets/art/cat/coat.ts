// Colours and helpers that all parts of the cat share.
import { blur, define, group, type Markup, shadow, stroke, tufted } from "#art/kit";

export const CREAM = "#f2dfc2";
export const GINGER = "#c9621d";
export const DARK = "#4a2d25";
export const PINK = "#dc9584";
export const INK = "#2c150d";
export const RED = "#b3271a";
export const DEEP_RED = "#560d06";
export const RED_SHINE = "#f28a68";

/** For the shade and the holes of a pelt. `depth` is at most 1. */
export const hollow = (outline: string, soft: number, depth: number) =>
  shadow(outline, "#000", { blur: soft, opacity: depth });

export const crease = (line: string, width: number, soft: number, depth: number) =>
  stroke(line, "#000", width, { opacity: depth, filter: blur(soft) });

/** A red cord or ribbon with a highlight. */
export const band = (line: string, width: number, shine: string) => [
  stroke(line, DEEP_RED, width + 7),
  stroke(line, RED, width),
  stroke(shine, RED_SHINE, 5, { opacity: 0.75 }),
];

/** Clips markup to an outline, which may overlap itself. */
export const within = (outline: string, ...body: Markup[]) =>
  group({ clipPath: define("clipPath", "", `<path d="${outline}"/>`) }, body);

/** Scales a tufted outline. */
export const stretched = (numbers: readonly number[], wide: number, high = wide) =>
  tufted(numbers.map((value, i) => value * [wide, high, 1][i % 3]));

/** Completes a symmetric tufted outline from the points of its right half. */
export function bothHalves(numbers: readonly number[]): string {
  const points = Array.from({ length: numbers.length / 3 }, (_, i) => numbers.slice(3 * i, 3 * i + 3));
  const left = points.filter(([x]) => x > 0).reverse();
  return tufted([...numbers, ...left.flatMap(([x, y, soft]) => [-x, y, soft])]);
}
