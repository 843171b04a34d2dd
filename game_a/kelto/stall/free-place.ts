import { Rect, Vec2 } from "#engine/math";
import { random } from "#engine/time";
import type { SellJadeData } from "../record";
import { radiusOf, tagOffsetOf } from "./jade-slot";

const TRIES = 240;
/** The size of a price tag, and how far its middle hangs below the carving's thread. */
const TAG = { width: 142, height: 58, below: 58 };
/** A place beyond the edge of the cloth is worse than one below another carving. */
const EDGE_COST = 3;

/** The boxes that a carving and its price tag cover if its middle lies there. */
export function boxesOf(jade: SellJadeData, { x, y }: Vec2): Rect[] {
  const radius = radiusOf(jade);
  const tag = tagOffsetOf(jade).plus({ x, y: y + TAG.below });
  return [
    new Rect(x - radius, y - radius, 2 * radius, 2 * radius),
    new Rect(tag.x - TAG.width / 2, tag.y - TAG.height / 2, TAG.width, TAG.height),
  ];
}

/** A middle for a carving inside `cloth`, where it and its tag cover as little as possible of what is `taken`. */
export function findFreePlace(jade: SellJadeData, first: Vec2, cloth: Rect, taken: readonly Rect[]): Vec2 {
  const costAt = (place: Vec2) =>
    boxesOf(jade, place).reduce((cost, box) => {
      const outside = box.width * box.height - sharedArea(box, cloth);
      return cost + EDGE_COST * outside + taken.reduce((sum, other) => sum + sharedArea(box, other), 0);
    }, 0);
  let best = { place: first, cost: costAt(first) };
  for (let tried = 0; tried < TRIES && best.cost > 0; tried++) {
    const place = new Vec2(cloth.x + random() * cloth.width, cloth.y + random() * cloth.height);
    const cost = costAt(place);
    if (cost < best.cost) best = { place, cost };
  }
  return best.place;
}

function sharedArea(one: Rect, other: Rect): number {
  const width = Math.min(one.xMax, other.xMax) - Math.max(one.x, other.x);
  const height = Math.min(one.yMax, other.yMax) - Math.max(one.y, other.y);
  return Math.max(0, width) * Math.max(0, height);
}
