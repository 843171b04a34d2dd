import { blob, box, dice, fill, filter, linear, oval, rimmed, type Spot, stroke } from "#art/kit";
import { lerp } from "#engine/math";
import { drawing, shade } from "./materials";

/** Rice paper: cream-coloured, with soft clouds and single long fibres. */
export function paper(outline: string, seed: number): string {
  const fibrous = filter(
    `<feTurbulence type="fractalNoise" baseFrequency=".012 .02" numOctaves="3" seed="${seed + 1}"/>
    <feColorMatrix values="0 0 0 0 .62 0 0 0 0 .42 0 0 0 0 .2 .36 0 0 0 -.14" result="clouds"/>
    <feTurbulence type="fractalNoise" baseFrequency=".015 .2" numOctaves="2" seed="${seed + 2}"/>
    <feColorMatrix values="0 0 0 0 .45 0 0 0 0 .3 0 0 0 0 .15 0 .5 0 0 -.315" result="fibres"/>
    <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="clouds"/><feMergeNode in="fibres"/></feMerge>
    <feComposite in2="SourceGraphic" operator="in"/>`,
  );
  return (
    fill(outline, linear("#f9ecce #eedbb2"), { filter: fibrous }) + stroke(outline, "#a8743c", 1.2, { opacity: 0.55 })
  );
}

/** The outline of a torn sheet. */
function torn(width: number, height: number, seed: number, rough = 0.9): string {
  const roll = dice(seed);
  const corners: Spot[] = [
    [0, 0],
    [width, 0],
    [width, height],
    [0, height],
  ];
  const spots = corners.flatMap(([x, y], side) => {
    const [toX, toY] = corners[(side + 1) % 4];
    const length = Math.hypot(toX - x, toY - y);
    const steps = Math.floor(length / 11);
    return Array.from({ length: steps + 1 }, (_, step) => {
      const share = lerp(3, length - 3, step / steps) / length;
      return [lerp(x, toX, share) + roll(-rough, rough), lerp(y, toY, share) + roll(-rough, rough)];
    });
  });
  return blob(spots.flat());
}

/** The background of a question. */
export function card(width: number, height: number): string {
  const edge = torn(width, height, 8);
  const line = stroke(box(12, 12, width - 24, height - 24, 10), "#b0763a", 2, { opacity: 0.55 });
  return drawing(width, height, shade(edge, 9, [2, 13], 0.7), paper(edge, 14), line);
}

/** The background of a single line, for a tip or a toast. */
export function strip(width: number, height: number): string {
  const edge = torn(width, height, 12);
  return drawing(width, height, shade(edge, 5, [1, 8], 0.7), paper(edge, 21));
}

/** The band around a stone that the carver is working on. */
export function redBand(width: number, height: number): string {
  const edge = torn(width, height, 6, 0.7);
  return drawing(
    width,
    height,
    shade(edge, 3, [2, 5], 0.6),
    fill(edge, linear("#cf4a30 #9a2818")),
    stroke(`M8 6H${width - 8}M8 ${height - 6}H${width - 8}`, "#ffdf94", 2, { opacity: 0.8 }),
  );
}

/** The background of an option in a list. */
export function tile(width: number, height: number): string {
  const edge = box(0, 0, width, height, 16);
  return drawing(
    width,
    height,
    shade(edge, 2.4, [1, 4], 0.6),
    stroke(edge, "#9a6630", 2, { fill: linear("#fbf0d4 #e6cc98") }),
    stroke(box(4, 4, width - 8, height - 8, 13), "#fff", 2, { opacity: 0.4 }),
  );
}

/** A price tag. It is wider for longer prices, so its thread is a separate picture. */
export function priceTag(width: number, height: number): string {
  const edge = box(0, 0, width, height, 9);
  return drawing(
    width,
    height,
    shade(edge, 3, [2, 5], 0.6),
    stroke(edge, "#9a6630", 2.4, { fill: linear("#fff3d6 #ecd3a0") }),
    stroke(`M10 5H${width - 10}`, "#fff", 2, { opacity: 0.4 }),
  );
}

/** The thread of a price tag. It hangs from the middle of its upper edge, and the tag begins 28 below. */
export function tagThread(): string {
  return drawing(
    16,
    40,
    stroke("M8 0C-1 12 3 24 8 34C13 24 17 12 8 0z", "#a82418", 3),
    stroke(oval(8, 34, 3.2), "#e0a94e", 1.8, { fill: "#3a1a0a" }),
  );
}

/** A speech bubble. Its tail extends below its box. */
export function bubble(width: number, height: number): string {
  const body = box(0, 0, width, height, 22);
  const point = `M${width / 2 + 13} ${height - 2}L${width / 2} ${height + 18}L${width / 2 - 13} ${height - 2}z`;
  return drawing(
    width,
    height,
    shade(body, 4, [0, 6], 0.7),
    rimmed(body + point, linear("#fff8e6 #f0d9a6"), "#b3271a", 4),
  );
}
