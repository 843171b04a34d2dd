import type { Point } from "#engine/math";
import { random } from "#engine/time";

interface Area extends Point {
  width: number;
  height: number;
}

const TRIES = 60;
/** Of a slot's side: there is room for a tag between two stones. */
const ROOM = 1.2;

/** A random corner for a slot inside an area: clear of the other slots, or else as far from them as was found. */
export function rollFreeSpot(area: Area, { width, height }: Area, others: readonly Point[]): Point {
  // One that lay in the middle would leave no room for the rest.
  const middle = { x: area.x + (area.width - width) / 2, y: area.y + (area.height - height) / 2 };
  const avoided = others.length > 0 ? others : [middle];
  let best = { x: area.x, y: area.y, room: -1 };
  for (let tried = 0; tried < TRIES && best.room < ROOM * width; tried++) {
    const x = area.x + random() * Math.max(0, area.width - width);
    const y = area.y + random() * Math.max(0, area.height - height);
    const room = Math.min(...avoided.map((other) => Math.hypot(other.x - x, other.y - y)));
    if (room > best.room) best = { x, y, room };
  }
  return { x: best.x, y: best.y };
}
