import { Util } from "../../core";

export const ROADS = 3;

/** The road that a throw of this charge, from 0 to 1, reaches: 0 is the nearest. */
export function roadOf(charge: number): number {
  if (charge <= 0.33) return 0;
  return charge <= 0.66 ? 1 : 2;
}

/** People run on two of the roads, in every other place. */
export function drawPeople(): (road: number, slot: number) => boolean {
  const roads = Util.randomIntArr(0, ROADS - 1, 2);
  return (road, slot) => roads.includes(road) && slot % 2 === 0;
}

interface Runner {
  node: { x: number };
}

/** Those of a road whom the ropes catch, from the left to the right: one takes the nearest to the middle. */
export function caughtBy<Kind extends Runner>(ropes: number, runners: readonly Kind[]): Kind[] {
  if (ropes > 1) return runners.toSorted((one, other) => one.node.x - other.node.x).slice(0, ropes);
  const off = ({ node }: Kind) => Math.abs(node.x);
  const nearest = Math.min(...runners.map(off));
  return runners.filter((runner) => off(runner) === nearest).slice(-1);
}
