import { Util } from "../../core";

export const ROADS = 3;

/** The road that is reached by a throw with this charge, from 0 to 1. 0 is the nearest road. */
export function roadOf(charge: number): number {
  if (charge <= 0.33) return 0;
  return charge <= 0.66 ? 1 : 2;
}

/** Chooses two roads with people, who take every other position. */
export function drawPeople(): (road: number, slot: number) => boolean {
  const roads = Util.randomIntArr(0, ROADS - 1, 2);
  return (road, slot) => roads.includes(road) && slot % 2 === 0;
}

interface Runner {
  node: { x: number };
}

/** The runners of a road that are caught, from left to right. A single rope catches the one nearest to the middle. */
export function caughtBy<Kind extends Runner>(ropes: number, runners: readonly Kind[]): Kind[] {
  if (ropes > 1) return runners.toSorted((one, other) => one.node.x - other.node.x).slice(0, ropes);
  const off = ({ node }: Kind) => Math.abs(node.x);
  const nearest = Math.min(...runners.map(off));
  return runners.filter((runner) => off(runner) === nearest).slice(-1);
}
