// Outlines are path text of absolute M, L, C and Z alone, so that `bent` can move any of them.
import { toRadians } from "#engine/math";

export type Spot = readonly [x: number, y: number];

/** How far the handles of a quarter circle reach. */
const HANDLE = 0.5523;

export const at = (x: number, y: number) => `${+x.toFixed(2)} ${+y.toFixed(2)}`;

/** Straight lines, left open. */
export const polyline = (spots: readonly Spot[]) => `M${spots.map((spot) => at(...spot)).join("L")}`;

export const polygon = (spots: readonly Spot[]) => `${polyline(spots)}Z`;

/** The corners are never rounder than the box allows. */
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

/** The hole runs the other way round, so it is one under any fill rule. */
export function ring(x: number, y: number, outer: number, inner: number): string {
  return oval(x, y, outer) + oval(x, y, -inner, inner);
}

/** `degrees` clockwise from the top. */
export function around(x: number, y: number, radius: number, degrees: number): Spot {
  return [x + radius * Math.sin(toRadians(degrees)), y - radius * Math.cos(toRadians(degrees))];
}

/** Tips and notches in turn, from the top. */
export function starSpots(x: number, y: number, outer: number, inner: number, tips = 5): Spot[] {
  return Array.from({ length: 2 * tips }, (_, i) => around(x, y, i % 2 ? inner : outer, (180 * i) / tips));
}

/** Moves every point of an outline. */
export function bent(outline: string, move: (x: number, y: number) => Spot): string {
  return outline.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => at(...move(+x, +y)));
}

/** The outline and its mirror image about x = 0. */
export const mirrored = (outline: string) => outline + bent(outline, (x, y) => [-x, y]);

/** Turned clockwise about 0, 0, scaled, and carried to `left`, `top`. */
export function turned(outline: string, degrees: number, left = 0, top = 0, scale = 1): string {
  const [cos, sin] = [Math.cos(toRadians(degrees)) * scale, Math.sin(toRadians(degrees)) * scale];
  return bent(outline, (x, y) => [left + x * cos - y * sin, top + x * sin + y * cos]);
}
