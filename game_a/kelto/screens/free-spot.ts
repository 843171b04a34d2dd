import type { Point } from "#engine/math";
import { random } from "#engine/time";

interface Area extends Point {
  width: number;
  height: number;
}

const TRIES = 24;
/** Height of a stone with its price tag, relative to its width. */
const TALLER = 1.3;

/**
 * The top left corner for a new slot inside an area: of several random places, the one farthest from the other stones.
 */
export function rollFreeSpot(area: Area, { width, height }: Area, stones: readonly Partial<Point>[]): Point {
  const others = stones.flatMap(({ x, y }) => (x === undefined || y === undefined ? [] : { x, y }));
  // Keeps the first stone out of the middle, where it would leave too little room for the others.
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
