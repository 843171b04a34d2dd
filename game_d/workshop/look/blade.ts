import { clamp } from "#engine/math";
import type { Node } from "#engine/node";
import { mesh, type Pair, type Shape, shapes, type Tone } from "#engine/space";
import { tween } from "#engine/time";
import { MODELS, type Silhouette, sliceX } from "../../levels";
import { type Edge, HILTS, SEAT } from "./hilts";
import { wood } from "./wood";

const HALF_THICKNESS = 0.07;
const BEVEL = 0.135;
const CHAMFER = 0.016;
const KEEN = 0.007;
const TANG = { half: 0.045, length: 0.4 };
/** Wood that is narrower than one of these, and higher than its surroundings by this. No blade has such parts. */
const SPLINTERS = [
  { width: 0.05, height: 0.12 },
  { width: 0.03, height: 0.06 },
];
const OILED = 0xe3ac70;
const HONED = 0xfffaf0;
const GLEAM = { from: -0.7, to: 1.9 };

export const POLISHED = wood(
  {
    position: "inWood = position;",
    final: /* glsl */ `
      float behind = gleam - inWood.x - 0.7 * inWood.y;
      float bands = 2.0 - smoothstep(0.07, 0.11, abs(behind)) - smoothstep(0.01, 0.035, abs(behind - 0.2));
      outgoingLight = mix(outgoingLight, vec3(1.0, 0.98, 0.9), 0.85 * bands);`,
  },
  { roughness: 0.36, vertexColors: true, uniforms: { darkWood: "#e4ac68", gleam: GLEAM.to } },
);

/** Moves a highlight over every sharpened blade, from the handle to the tip. */
export function gleam(seconds: number): void {
  const light = { along: GLEAM.from };
  tween(light)
    .to(seconds, { along: GLEAM.to }, { onUpdate: () => POLISHED.setFloat("gleam", light.along) })
    .start();
}

interface Column {
  x: number;
  low: number;
  top: number;
}

/**
 * The sharpened blade that is inside some wood, in the same orientation as the block. `wooden` is called when it is
 * first drawn.
 */
export function blade(modelIndex: number, wooden: () => Silhouette): Node {
  const make = () => hone(sanded(withoutSplinters(columnsOf(modelIndex, wooden()))), HILTS[modelIndex].edge);
  return mesh("blade", shapes.later(make), POLISHED);
}

/** The part that goes into the handle is made narrower. */
function columnsOf(modelIndex: number, { low, top }: Silhouette): Column[] {
  const [model, hilt] = [MODELS[modelIndex], HILTS[modelIndex]];
  const [shoulder, axis] = [hilt.top - model.BladePosY - 0.03, hilt.x - model.BladePosX - SEAT];
  return top.flatMap((_, k) => {
    const x = sliceX(k, top.length);
    if (top[k] <= low[k] || x < shoulder - (hilt.bar ? 0.03 : TANG.length)) return [];
    return x < shoulder ? { x, low: axis - TANG.half, top: axis + TANG.half } : { x, low: low[k], top: top[k] };
  });
}

/** Breaks off the narrow remains that a step may leave at a steep edge. */
function withoutSplinters(columns: Column[]): Column[] {
  if (columns.length < 2) return columns;
  const pitch = Math.abs(columns[0].x - columns[1].x);
  const planed = (heights: number[]) =>
    SPLINTERS.reduce((kept, { width, height }) => plane(kept, Math.round(width / pitch), height), heights);
  const tops = planed(columns.map(({ top }) => top));
  const lows = planed(columns.map(({ low }) => -low));
  return columns.map(({ x }, index) => ({ x, top: tops[index], low: -lows[index] }));
}

/** Removes peaks with fewer than `width` columns that are higher than their surroundings by at least `least`. */
function plane(heights: number[], width: number, least: number): number[] {
  return heights.map((height, index) => {
    const starts = Array.from({ length: width }, (_, before) => index - before);
    const inside = starts.filter((start) => start >= 0 && start + width <= heights.length);
    const kept = Math.max(...inside.map((start) => Math.min(...heights.slice(start, start + width))));
    return height - kept > least && inside.length > 0 ? kept : height;
  });
}

/** Smooths the small waves that an unsteady finger leaves. */
function sanded(columns: Column[]): Column[] {
  return columns.map(({ x }, index) => ({
    x,
    low: calm(columns, index, "low", 2),
    top: calm(columns, index, "top", 2),
  }));
}

/** The mean height of a side around a column, excluding columns beyond a vertical edge. */
function calm(columns: Column[], index: number, side: "low" | "top", reach: number): number {
  const near = columns.slice(Math.max(0, index - reach), index + reach + 1);
  const alike = near.filter((column) => Math.abs(column[side] - columns[index][side]) < 0.06);
  return alike.reduce((sum, column) => sum + column[side], 0) / alike.length;
}

function hone(columns: Column[], edge: Edge): Shape {
  if (columns.length < 2) return shapes.box(0.001).painted(OILED);
  const [isTopKeen, isLowKeen] = [edge === "top" || edge === "both", edge === "under" || edge === "both"];
  const sections = columns.map((_, index) => section(columns, index, isTopKeen, isLowKeen));
  // Each end is closed by an additional cross-section without thickness.
  const rings = [0, 0, ...sections.keys(), sections.length - 1, sections.length - 1].map((index, place, all) => {
    const depth = place === 0 || place === all.length - 1 ? 0 : 1;
    const front = sections[index].map(([y, half]) => [columns[index].x, y, -half * depth]);
    return [...front, ...front.map(([x, y, z]) => [x, y, -z]).reverse()];
  });
  const [lowTone, topTone] = [isLowKeen ? HONED : OILED, isTopKeen ? HONED : OILED];
  const tones: Tone[] = [lowTone, OILED, topTone, topTone, topTone, OILED, lowTone, lowTone];
  const faces = tones.map((tone, face) => {
    const strip = shapes.sheet(rings.length - 1, 1, (column, row) => rings[column][(face + row) % 8]).painted(tone);
    return face % 4 === 1 ? cushioned(strip, face === 1 ? -1 : 1) : strip;
  });
  return shapes.fuse(faces);
}

/** Height and half the thickness at four points: underside, two ridges, top. */
function section(columns: Column[], index: number, isTopKeen: boolean, isLowKeen: boolean): Pair[] {
  const { low, top } = columns[index];
  const height = Math.max(0.004, top - low);
  const room = height * (isTopKeen && isLowKeen ? 0.36 : 0.55);
  const [bevel, chamfer] = [Math.min(BEVEL, room), Math.min(CHAMFER, height / 4)];
  const lowRidge = isLowKeen
    ? clamp(calm(columns, index, "low", 4) + bevel, low + chamfer, top - chamfer)
    : low + chamfer;
  const topRidge = isTopKeen ? clamp(calm(columns, index, "top", 4) - bevel, lowRidge, top - chamfer) : top - chamfer;
  const half = HALF_THICKNESS * Math.min(1, 0.15 + height * 5);
  const rim = (isKeen: boolean) => (isKeen ? KEEN : Math.max(KEEN, half - CHAMFER));
  return [
    [low + 0.001, rim(isLowKeen)],
    [lowRidge, half],
    [topRidge, half],
    [top - 0.001, rim(isTopKeen)],
  ];
}

/** Tilts the normals, so that a highlight moves over the flat face when the tool rotates. */
function cushioned(strip: Shape, side: 1 | -1): Shape {
  const firstRow = strip.cornerCount / 2;
  return strip.with("normal", 3, ({ index, position }) => [
    position.x * 0.2,
    (index < firstRow ? 0.22 : -0.22) * side,
    side,
  ]);
}
