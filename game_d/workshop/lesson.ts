import type { Point } from "#engine/math";
import { type Blank, SHAFT_HEIGHT, type Silhouette } from "../levels";
import { GuidedHand, type Sight } from "../levels/guided-hand";

/** An example of a drag that completes a step, in stage pixels. */
export interface Lesson {
  /** Outlines relative to the middle of the wood: of all the wood, and of the blade inside. */
  readonly wood: Point[];
  readonly blade: Point[];
  /** The present position of the wood's middle. */
  readonly start: Point;
  /** The path of the wood's middle. Empty if the step only needs a touch. */
  readonly way: Point[];
}

/** `rest` is the blank's position in the scene; `seen` converts a position in the scene to the stage. */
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

/**
 * Lets the hint start by moving the wood straight up to the head, which is easiest to understand: it joins the stroke
 * at `x`, goes back to its beginning, then follows it.
 */
function fromNearest(stroke: Point[], x: number): Point[] {
  const isGoingDown = (place: Point, next?: Point) => next?.x === place.x && next.y < place.y;
  const ride = stroke.slice(stroke.findIndex((place, index) => !isGoingDown(place, stroke[index + 1])));
  const gaps = ride.map((place) => Math.abs(place.x - x));
  const nearest = gaps.indexOf(Math.min(...gaps));
  return [...ride.slice(1, nearest + 1).reverse(), ...ride];
}

/** The outline of `part`, as far as its wood still exists, in the blank's present orientation. */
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
