// Outlines are SVG paths that contain only absolute M, L, C and Z, so that `bent` can transform them.
import { toRadians } from "#engine/math";

export type Spot = readonly [x: number, y: number];

/** Length of the control handles for a quarter of a circle. */
const HANDLE = 0.5523;

export const at = (x: number, y: number) => `${+x.toFixed(2)} ${+y.toFixed(2)}`;

/** An open path of straight lines. */
export const polyline = (spots: readonly Spot[]) => `M${spots.map((spot) => at(...spot)).join("L")}`;

export const polygon = (spots: readonly Spot[]) => `${polyline(spots)}Z`;

/** The corner radius is limited by the size of the box. */
export function box(x: number, y: number, width: number, height: number, corner = 0): string {
  const [right, bottom] = [x + width, y + height];
  const round = Math.min(corner, width / 2, height / 2);
  const near = round * (1 - HANDLE);
  if (round <= 0) return `M${at(x, y)}L${at(right, y)}L${at(right, bottom)}L${at(x, bottom)}Z`;
  return [
    `M${at(x + round, y)}`,
    `L${at(right - round, y)}C${at(right - near, y)} ${at(right, y + near)} ${at(right, y + round)}`,
    `L${at(right, bottom - round)}C${at(right, bottom - near)} ${at(right - near, bottom)} ${at(right - round, bottom)}`,
    `L${at(x + round, bottom)}C${at(x + near, bottom)} ${at(x, bottom - near)} ${at(x, bottom - round)}`,
    `L${at(x, y + round)}C${at(x, y + near)} ${at(x + near, y)} ${at(x + round, y)}Z`,
  ].join("");
}

export function oval(x: number, y: number, across: number, down = across): string {
  return bent(box(-100, -100, 200, 200, 100), (u, v) => [x + (u * across) / 100, y + (v * down) / 100]);
}

/** The hole has the opposite direction, so that it is a hole with any fill rule. */
export function ring(x: number, y: number, outer: number, inner: number): string {
  return oval(x, y, outer) + oval(x, y, -inner, inner);
}

/** The point at this angle, clockwise from the top. */
export function around(x: number, y: number, radius: number, degrees: number): Spot {
  return [x + radius * Math.sin(toRadians(degrees)), y - radius * Math.cos(toRadians(degrees))];
}

/** The points of a star, alternating between outer and inner ones, from the top. */
export function starSpots(x: number, y: number, outer: number, inner: number, tips = 5): Spot[] {
  return Array.from({ length: 2 * tips }, (_, i) => around(x, y, i % 2 ? inner : outer, (180 * i) / tips));
}

/** Applies a function to every point of an outline. */
export function bent(outline: string, move: (x: number, y: number) => Spot): string {
  return outline.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => at(...move(+x, +y)));
}

/** The outline and its mirror image about x = 0. */
export const mirrored = (outline: string) => outline + bent(outline, (x, y) => [-x, y]);

/** Rotates an outline clockwise about 0, 0, then scales it, then moves the origin to `left`, `top`. */
export function turned(outline: string, degrees: number, left = 0, top = 0, scale = 1): string {
  const [cos, sin] = [Math.cos(toRadians(degrees)) * scale, Math.sin(toRadians(degrees)) * scale];
  return bent(outline, (x, y) => [left + x * cos - y * sin, top + x * sin + y * cos]);
}
