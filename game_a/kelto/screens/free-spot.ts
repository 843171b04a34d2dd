import type { Point } from "#engine/math";
import { random } from "#engine/time";

interface Area extends Point {
  width: number;
  height: number;
}

const TRIES = 60;
/** Of a slot's side: its stone doesn't fill it. */
const ROOM = 0.94;

/** A random corner for a slot inside an area: clear of the other slots, or else as far from them as was found. */
export function rollFreeSpot(area: Area, { width, height }: Area, others: readonly Point[]): Point {
  let best = { x: area.x, y: area.y, room: -1 };
  for (let tried = 0; tried < TRIES && best.room < ROOM * width; tried++) {
    const x = area.x + random() * Math.max(0, area.width - width);
    const y = area.y + random() * Math.max(0, area.height - height);
    const room = Math.min(...others.map((other) => Math.hypot(other.x - x, other.y - y)));
    if (room > best.room) best = { x, y, room };
  }
  return { x: best.x, y: best.y };
}
