// Colours and brushes that all parts of the cat share.
import { blur, define, group, type Markup, shadow, stroke, tufted } from "#art/kit";

export const CREAM = "#f2dfc2";
export const GINGER = "#c9621d";
export const DARK = "#4a2d25";
export const PINK = "#dc9584";
export const INK = "#2c150d";
export const RED = "#b3271a";
export const DEEP_RED = "#560d06";
export const RED_SHINE = "#f28a68";

/** For the shade and the holes of a pelt; a depth of 1 is the deepest. */
export const hollow = (outline: string, soft: number, depth: number) =>
  shadow(outline, "#000", { blur: soft, opacity: depth });

export const crease = (line: string, width: number, soft: number, depth: number) =>
  stroke(line, "#000", width, { opacity: depth, filter: blur(soft) });

/** A red cord or band with a shine on it. */
export const band = (line: string, width: number, shine: string) => [
  stroke(line, DEEP_RED, width + 7),
  stroke(line, RED, width),
  stroke(shine, RED_SHINE, 5, { opacity: 0.75 }),
];

/** Only what lies inside an outline, which may overlap itself. */
export const within = (outline: string, ...body: Markup[]) =>
  group({ clipPath: define("clipPath", "", `<path d="${outline}"/>`) }, body);

/** A tufted outline, so many times as wide and high. */
export const stretched = (numbers: readonly number[], wide: number, high = wide) =>
  tufted(numbers.map((value, i) => value * [wide, high, 1][i % 3]));

/** A tufted outline from the points of its right half. */
export function bothHalves(numbers: readonly number[]): string {
  const points = Array.from({ length: numbers.length / 3 }, (_, i) => numbers.slice(3 * i, 3 * i + 3));
  const left = points.filter(([x]) => x > 0).reverse();
  return tufted([...numbers, ...left.flatMap(([x, y, soft]) => [-x, y, soft])]);
}
