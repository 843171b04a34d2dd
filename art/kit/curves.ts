// Smooth curves through a few points, which are given as one flat list of numbers.
import { clamp } from "#engine/math";
import { at, oval, polygon, polyline, type Spot } from "./outlines";

function inRows(numbers: readonly number[], length: number): number[][] {
  return Array.from({ length: numbers.length / length }, (_, i) => numbers.slice(length * i, length * (i + 1)));
}

/** A closed curve through x, y, softness, … A softness of 1 is round, 0 is a sharp corner, as for ears. */
export function tufted(numbers: readonly number[]): string {
  const points = inRows(numbers, 3);
  const curves = points.map((_, i) => {
    const [[ax, ay], [bx, by, b], [cx, cy, c], [dx, dy]] = [-1, 0, 1, 2].map(
      (k) => points.at((i + k) % points.length)!,
    );
    const leave = at(bx + ((cx - ax) / 6) * b, by + ((cy - ay) / 6) * b);
    const arrive = at(cx - ((dx - bx) / 6) * c, cy - ((dy - by) / 6) * c);
    return `C${leave} ${arrive} ${at(cx, cy)}`;
  });
  return `M${at(numbers[0], numbers[1])}${curves.join("")}Z`;
}

/** A closed, round curve through x, y, … */
export function blob(numbers: readonly number[]): string {
  return tufted(inRows(numbers, 2).flatMap((point) => [...point, 1]));
}

/** A blob that is symmetric about x = 0, from the points of its right half, from top to bottom. */
export function symmetric(numbers: readonly number[]): string {
  const offAxis = inRows(numbers, 2).filter(([x]) => x > 0);
  return blob([...numbers, ...offAxis.reverse().flatMap(([x, y]) => [-x, y])]);
}

/** Interpolates many points on a smooth curve through x, y, radius, … */
export function walk(numbers: readonly number[], steps = 12): number[][] {
  const points = inRows(numbers, 3);
  const last = points.length - 1;
  return Array.from({ length: last * steps + 1 }, (_, step) => {
    const i = Math.floor(step / steps);
    const t = step / steps - i;
    return [0, 1, 2].map((part) => {
      const [a, b, c, d] = [-1, 0, 1, 2].map((k) => points[clamp(i + k, 0, last)][part]);
      return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    });
  });
}

/** An open curve through x, y, … */
export function curve(numbers: readonly number[]): string {
  const thin = inRows(numbers, 2).flatMap((point) => [...point, 0]);
  return polyline(walk(thin, 8).map(([x, y]) => [x, y]));
}

/** A line of varying width through x, y, radius, … For stalks, limbs and folds. */
export function stalk(numbers: readonly number[]): string {
  const spine = walk(numbers);
  const edge = (side: number) =>
    spine.map(([x, y, radius], i): Spot => {
      const [[ax, ay], [bx, by]] = [spine[i - 1] ?? spine[i], spine[i + 1] ?? spine[i]];
      const far = (side * radius) / (Math.hypot(bx - ax, by - ay) || 1);
      return [x - (by - ay) * far, y + (bx - ax) * far];
    });
  const cap = ([x, y, radius]: number[]) => (radius > 1 ? oval(x, y, radius) : "");
  return polygon([...edge(-1), ...edge(1).reverse()]) + cap(spine[0]) + cap(spine.at(-1)!);
}
