import type { Point } from "#engine/math";
import { random } from "#engine/time";

interface Area extends Point {
  width: number;
  height: number;
}

const TRIES = 24;
/** With its tag a stone is so much taller than wide. */
const TALLER = 1.3;

/** A corner for a slot inside an area: of a few random ones, the farthest from the stones that have a place. */
export function rollFreeSpot(area: Area, { width, height }: Area, stones: readonly Partial<Point>[]): Point {
  const others = stones.flatMap(({ x, y }) => (x === undefined || y === undefined ? [] : { x, y }));
  // One that lay in the middle would leave no room for the rest.
  const middle = { x: area.x + (area.width - width) / 2, y: area.y + (area.height - height) / 2 };
  const avoided = others.length > 0 ? others : [middle];
  let best = { x: area.x, y: area.y, room: -1 };
  for (let tried = 0; tried < TRIES; tried++) {
    const x = area.x + random() * Math.max(0, area.width - width);
    const y = area.y + random() * Math.max(0, area.height - height);
    const room = Math.min(...avoided.map((other) => Math.hypot(other.x - x, (other.y - y) / TALLER)));
    if (room > best.room) best = { x, y, room };
  }
  return { x: best.x, y: best.y };
}
