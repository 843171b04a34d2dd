import type { Point } from "#engine/math";
import { type Blank, SHAFT_HEIGHT, type Silhouette } from "../levels";
import { GuidedHand, type Sight } from "../levels/guided-hand";

/** A drag that would do a step's work, in stage pixels. */
export interface Lesson {
  /** Outlines around the wood's middle: all that stands, and the blade inside. */
  readonly wood: Point[];
  readonly blade: Point[];
  /** Where its middle is now. */
  readonly start: Point;
  /** Where its middle would go; nowhere, if a touch is all that the step still waits for. */
  readonly way: Point[];
}

/** `rest` is the blank's place in the scene; `seen` tells where a place of the scene is on the stage. */
export function lessonOf(sight: Sight, rest: Point, seen: (place: Point) => Point): Lesson {
  const { left, right, low, top } = boundsOf(sight.blank);
  const middleAt = ({ x, y }: Point) => seen({ x: x + (left + right) / 2, y: y + (low + top) / 2 });
  const middle = middleAt({ x: 0, y: 0 });
  const drawn = (points: Point[]) => points.map(seen).map(({ x, y }) => ({ x: x - middle.x, y: y - middle.y }));
  const stroke = fromNearest(new GuidedHand().stroke(sight), -rest.x);
  return {
    wood: drawn(outlineOf(sight.blank, sight.blank.silhouette)),
    blade: drawn(outlineOf(sight.blank, sight.blade)),
    start: middleAt(rest),
    way: stroke.map((shaft) => middleAt({ x: -shaft.x, y: SHAFT_HEIGHT - shaft.y })),
  };
}

/** Straight up to the head reads best: the stroke is joined at `x`, followed back to where it bites first, then made. */
function fromNearest(stroke: Point[], x: number): Point[] {
  const isGoingDown = (place: Point, next?: Point) => next?.x === place.x && next.y < place.y;
  const ride = stroke.slice(stroke.findIndex((place, index) => !isGoingDown(place, stroke[index + 1])));
  const gaps = ride.map((place) => Math.abs(place.x - x));
  const nearest = gaps.indexOf(Math.min(...gaps));
  return [...ride.slice(1, nearest + 1).reverse(), ...ride];
}

/** Of that part of the standing wood, as it lies now. */
function outlineOf(blank: Blank, part: Silhouette): Point[] {
  const wood = blank.silhouette;
  const [above, below]: Point[][] = [[], []];
  const lying = (y: number) => (blank.isTurned ? blank.model.WoodHeight - y : y);
  for (const k of part.top.keys()) {
    const [low, top] = [Math.max(wood.low[k], part.low[k]), Math.min(wood.top[k], part.top[k])];
    if (top <= low) continue;
    above.push({ x: blank.x(k), y: lying(top) });
    below.unshift({ x: blank.x(k), y: lying(low) });
  }
  return [...above, ...below];
}

function boundsOf(blank: Blank) {
  const standing = [...blank.hasWood.keys()].filter((k) => blank.hasWood[k]);
  return {
    left: blank.x(standing[0]),
    right: blank.x(standing.at(-1)!),
    low: Math.min(...standing.map((k) => blank.surface(k) - blank.heights[k])),
    top: Math.max(...standing.map((k) => blank.surface(k))),
  };
}
