import { type Point, Vec2 } from "#engine/math";
import { nearestToMean } from "./clashes";
import { anyOverlap, type Ground } from "./placement";
import { type Hull, polygonsInside } from "./polygons";

/** The change that makes a carving fit: its size as a fraction of the present one, and how far it has to move. */
export interface Room {
  share: number;
  shift: Point;
}

/** A generator, since the search takes too long for one frame: it yields often, and returns the result. */
export type RoomSearch = Generator<void, Room | null>;

const TRIES_AT_ONCE = 10;
const STEP = 10;
const STEPS_ASIDE = 8;
const SHRINK = 0.17;
/** With fewer free places next to each other than this, the spot is too hard to hit with a finger. */
const ENOUGH_PLACES = 3;

const SHIFTS = Array.from({ length: (2 * STEPS_ASIDE + 1) ** 2 }, (_, at) => {
  const across = 2 * STEPS_ASIDE + 1;
  return new Vec2((at % across) - STEPS_ASIDE, Math.floor(at / across) - STEPS_ASIDE).times(STEP);
});

const moved = (polygon: Vec2[], shift: Point) => polygon.map((corner) => corner.plus(shift));

/** Searches the largest size at which a single carving fits. Lengths are in page pixels. */
export function* searchRoom(
  carving: Hull[],
  middle: Vec2,
  leastShare: number,
  ground: Omit<Ground, "gap">,
): RoomSearch {
  for (let share = 1; ; share = Math.max(leastShare, share - SHRINK)) {
    const shrunk = carving.map((polygon) => polygon.map((corner) => middle.lerp(corner, share)));
    const fits = (shift: Point) =>
      shrunk.every((polygon) => polygonsInside([moved(polygon, shift)], ground.outline)) &&
      !anyOverlap(
        shrunk.map((polygon) => moved(polygon, shift)),
        ground.deepCracks,
      );
    const places: Point[] = [];
    for (let at = 0; at < SHIFTS.length; at += TRIES_AT_ONCE) {
      places.push(...SHIFTS.slice(at, at + TRIES_AT_ONCE).filter(fits));
      yield;
    }
    const isLast = share <= leastShare;
    if (places.length >= (isLast ? 1 : ENOUGH_PLACES)) return { share, shift: nearestToMean(places) };
    if (isLast) return null;
  }
}
