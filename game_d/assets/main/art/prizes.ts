import { box, clipped, emoji, fill, group, linear, oval, radial, type Spot, scaled, stroke } from "#art/kit";
import { coinAt, SIGNS } from "./marks";
import { drawing, WHITE_LIP } from "./palette";

const HEIGHT = 250;
const CORNER = 34;

/** Positions of the coins relative to the middle of the heap, from back to front. */
const HEAPS: Spot[][] = [
  [[0, 0]],
  [
    [-20, -4],
    [20, 6],
  ],
  [
    [0, -16],
    [-30, 12],
    [30, 12],
  ],
];
const GREAT_HEAP: Spot[] = [
  [0, -42],
  [-42, -16],
  [42, -16],
  [-84, 12],
  [84, 12],
  [0, 4],
  [-46, 32],
  [46, 32],
  [-124, 38],
  [124, 38],
];

const heap = (x: number, y: number, spots: Spot[], size: number) => spots.map(([u, v]) => coinAt(x + u, y + v, size));

/** A day of the sign-in week: a band for its name above the prize. It is flat, since it isn't a button. */
function dayCard(width: number, band: string, ground: string, prize: (string | string[])[]): string {
  const card = box(0, 0, width, HEIGHT, CORNER);
  return drawing(
    width,
    HEIGHT,
    stroke(card, WHITE_LIP, 4),
    clipped(card, fill(card, linear(ground)), prize, fill(box(0, 0, width, 58), linear(band))),
  );
}

const halo = (x: number, radius: number) => fill(oval(x, 130, radius), radial("#fff #fff@1@0"));

/** Days are numbered from 1. */
export function goldDay(day: number): string {
  if (day === 7)
    return dayCard(628, "#FF7D6B #EC2C24", "#FFF6D6 #FFDD85", [halo(200, 200), ...heap(200, 150, GREAT_HEAP, 76)]);
  const spots = HEAPS[Math.min(day, HEAPS.length) - 1];
  return dayCard(196, "#5AA5FF #1F74F5", "#E3F1FF #C3DDF8", [
    halo(98, 100),
    ...heap(98, 126, spots, 88 - 7 * spots.length),
  ]);
}

export function skinDay(): string {
  return dayCard(196, "#A98BFF #6A45E8", "#F1EAFF #D5C5FF", [halo(98, 100), emoji("wrapped-gift", 124, 36, 64)]);
}

/** A frame around the day whose prize can be claimed. */
export function todayFrame(): string {
  const frame = box(0, 0, 196, HEIGHT, CORNER);
  return drawing(196, HEIGHT, stroke(frame, "#FFD23F", 22, { opacity: 0.35 }), stroke(frame, "#FFB91F", 11));
}

export function missionGround(isReady: boolean): string {
  const card = box(0, 0, 100, 188, CORNER);
  const [edge, ground] = isReady ? ["#FFC933", "#FFFBE8 #FFEDB8"] : [WHITE_LIP, "#E6F2FF #CFE4FA"];
  return drawing(100, 188, fill(card, linear(ground), { stroke: edge, strokeWidth: isReady ? 6 : 3 }));
}

/** An icon of 80 x 80 on a flat disc. */
export function medallion(icon: string): string {
  return drawing(
    108,
    108,
    fill(oval(54, 54, 54), "#fff"),
    fill(oval(54, 54, 47), linear("#7FBBFF #1F74F5")),
    group({ transform: "translate(20 20) scale(.85)" }, icon),
  );
}

/** A mark for each of the videos that unlock a special skin. */
export function pip(isWatched: boolean): string {
  const rim = [fill(oval(44, 46, 44), WHITE_LIP), fill(oval(44, 44, 44), "#fff")];
  if (isWatched)
    return drawing(
      88,
      88,
      rim,
      fill(oval(44, 44, 37), linear("#5FE6B0 #14BD80")),
      group({ transform: "translate(19 19)" }, scaled(0.5, stroke(SIGNS.tick, "#fff", 18))),
    );
  const hollow = oval(44, 44, 37);
  return drawing(
    88,
    88,
    rim,
    fill(hollow, "#2459A6"),
    clipped(hollow, fill(oval(44, 51, 37), linear("#2E6FC4 #5E9BE6"))),
    stroke("M38 34L57 46L38 58Z", "#A9CBEF", 7, { fill: "#A9CBEF" }),
  );
}
