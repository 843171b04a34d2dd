import type { Point, Size } from "#engine/math";
import { makeRng } from "../stone/seeded";
import { type Cells, middleOfCell } from "./cells";

export interface HoleWalk {
  radius: number;
  step: number;
  /** Canvas pixels, y up from the bottom row. */
  holes: Point[];
  /** Index of the first hole that found no place, or -1. */
  truncatedAt: number;
  edgeRetries: number;
}

const HOLE_STREAM = 0x484f4c45;
const TRIES = 4;

/**
 * A chain of small holes that meanders through the valid cells like a crack. Changing the order of random calls would
 * change the slits of saved seeds.
 */
export function walkHoles({ n, valid }: Cells, { width, height }: Size, count: number, seed: number): HoleWalk {
  const rng = makeRng(HOLE_STREAM ^ seed);
  const swing = (most: number) => 2 * (rng() - 0.5) * most;
  const isInside = ({ x, y }: Point) => {
    const [column, row] = [Math.floor((x / width) * n), Math.floor((1 - y / height) * n)];
    return column >= 0 && column < n && valid[row * n + column] === 1;
  };
  const radius = Math.max(2, 0.01 * Math.min(width, height));
  const step = 1.4 * radius;

  const candidates = [...valid.keys()].filter((cell) => valid[cell]);
  const start = candidates[Math.floor(rng() * candidates.length)];
  let at = { x: middleOfCell(start % n, n, width), y: middleOfCell(n - 1 - Math.floor(start / n), n, height) };
  let heading = rng() * 2 * Math.PI;
  const walk: HoleWalk = { radius, step, holes: [at], truncatedAt: -1, edgeRetries: 0 };

  const goOn = (): boolean => {
    for (let tried = 0; tried < TRIES; tried++) {
      const trial = heading + swing(0.08) + (rng() < 0.5 ? swing(0.8) : 0);
      const next = { x: at.x + step * Math.cos(trial), y: at.y + step * Math.sin(trial) };
      if (isInside(next)) {
        [heading, at] = [trial, next];
        return true;
      }
      walk.edgeRetries++;
      heading += 0.35 * Math.PI + rng() * 0.3 * Math.PI;
    }
    return false;
  };
  while (walk.holes.length < count && goOn()) walk.holes.push(at);
  if (walk.holes.length < count) walk.truncatedAt = walk.holes.length;
  return walk;
}
