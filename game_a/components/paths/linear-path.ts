/*
 * Turns curves, UI motion paths and animation tracks into polylines that can be read by the
 * fraction of their length. The static factories sample a source and pass the points to
 * `addPoint`, which keeps a running distance for each. `getPointAt` goes from a fraction to a
 * place through these distances, `getPointLoc` from a place back to a fraction. Both read one
 * cache, which `addPoint` and `clear` empty, as a fraction then means another place.
 */
import { type Point, Vec2 } from "#engine/math";
import type { UiComponent } from "#engine/ui";
import type { Animation, PositionTrack } from "#engine/widgets";
import { distanceObject } from "../../util/geometry";
import type { BezierCurve } from "./bezier-curve";

const ORIGIN: Point = { x: 0, y: 0 };
const MIN_SAMPLES = 10;
/** Points with a smaller distance are treated as one. */
const TOLERANCE = 1e-6;

interface MotionPath {
  length: number;
  pointAt(share: number): Point;
}

/** A polyline whose points are found by the distance from its start. */
export class LinearPath {
  readonly points: Vec2[] = [];
  /** The distance of each point from the start, along the path. */
  readonly lengthList: number[] = [];
  /** Cached results of `getPointAt`, by fraction. */
  readonly buffer = new Map<number, Vec2>();
  distance = 0;

  constructor(points: readonly Point[] = []) {
    for (const point of points) this.addPoint(point);
  }

  /** The end of the path is not included. */
  static genFromUIPath(path: MotionPath, offset = ORIGIN, step = 2): LinearPath {
    return new LinearPath(sampled(path, step, false).map((point) => Vec2.from(point).plus(offset)));
  }

  static getPathFromUICom(component: UiComponent): LinearPath {
    const path = component.transitions[0]?.motionPath;
    return path ? LinearPath.genFromUIPath(path) : new LinearPath();
  }

  /** Uses the x and z coordinates of the keyframes, as seen from above. */
  static genFromTrack({ times, values }: PositionTrack, offset = ORIGIN, step = 1): LinearPath {
    const path = new LinearPath();
    if (!isStep(step)) return path;
    // Starts full, so that a keyframe at time 0 already becomes the first point.
    let waited = step;
    times.forEach((time, key) => {
      waited += time;
      if (waited < step) return;
      waited -= step;
      path.addPoint({ x: values[3 * key] + offset.x, y: values[3 * key + 2] + offset.y });
    });
    return path;
  }

  static genFromAnimation(animation: Animation, offset = ORIGIN, step = 1): LinearPath {
    const track = animation.clips[0]?.positions;
    return track ? LinearPath.genFromTrack(track, offset, step) : new LinearPath();
  }

  static genFromBeizier(curve: BezierCurve, offset = ORIGIN, step = 2): LinearPath {
    const path = { length: curve.getLength(), pointAt: (share: number) => curve.getPointAt(share) };
    return new LinearPath(sampled(path, step, true).map((point) => Vec2.from(point).plus(offset)));
  }

  clear(): void {
    this.points.length = this.lengthList.length = this.distance = 0;
    this.buffer.clear();
  }

  addPoint(point: Point): void {
    // The first point is measured against itself, so `lengthList` starts at 0. A repeated point
    // adds an equal entry.
    this.distance += distanceObject(this.points.at(-1) ?? point, point);
    this.points.push(Vec2.from(point));
    this.lengthList.push(this.distance);
    this.buffer.clear();
  }

  getFirstPoint(): Vec2 | undefined {
    return this.points[0];
  }

  getLastPoint(): Vec2 | undefined {
    return this.points.at(-1);
  }

  /** `out` is only written if the fraction is between 0 and 1. */
  getPointAt(fraction: number, out = new Vec2()): Vec2 {
    const { points, distance, buffer } = this;
    if (points.length === 0) return out;
    if (fraction >= 1) return Vec2.from(points[points.length - 1]);
    // NaN ends here too, and so does a path without length, which would give `#pointAfter` a zero
    // divisor.
    if (!(fraction > 0) || distance === 0) return Vec2.from(points[0]);
    const known = buffer.get(fraction) ?? this.#pointAfter(fraction * distance);
    buffer.set(fraction, known);
    // Copies the values, so that a caller who changes the result leaves the cached point as it
    // was.
    return Object.assign(out, known);
  }

  /** Returns the fraction at which the path is nearest to the point. */
  getPointLoc(point: Point): number {
    for (const [fraction, known] of this.buffer) if (distanceObject(known, point) <= TOLERANCE) return fraction;
    if (this.distance === 0) return 0;
    let [nearest, place] = [Infinity, 0];
    for (let index = 0; index < this.points.length - 1; index++) {
      const [start, end] = [this.lengthList[index], this.lengthList[index + 1]];
      const samples = Math.max(MIN_SAMPLES, Math.floor(end - start));
      for (let sample = 0; sample <= samples; sample++) {
        const share = sample / samples;
        const away = distanceObject(this.points[index].lerp(this.points[index + 1], share), point);
        // A tie keeps the earlier place. On a path of 200, a quarter of the segment from 50 to 150
        // gives (50 + 25) / 200 = 0.375.
        if (away < nearest) [nearest, place] = [away, (start + (end - start) * share) / this.distance];
      }
    }
    return place;
  }

  /**
   * Expects a length above 0. The first point at or beyond it ends a segment that isn't empty,
   * even among repeated points, so the division is valid. With distances 0, 3, 3, 7 and a length
   * of 5, the result lies (5 - 3) / (7 - 3) = 0.5 of the way from the third point to the fourth.
   */
  #pointAfter(length: number): Vec2 {
    const { points, lengthList } = this;
    const end = Math.max(
      1,
      lengthList.findIndex((reached) => reached >= length),
    );
    const start = end - 1;
    return points[start].lerp(points[end], (length - lengthList[start]) / (lengthList[end] - lengthList[start]));
  }
}

function sampled(path: MotionPath, step: number, withEnd: boolean): Point[] {
  if (!isStep(step) || !(path.length > 0)) return [];
  // Rounding errors could otherwise omit the last step.
  const steps = path.length / step;
  // A length of 10 in steps of 2 gives 0 to 10 with the end, or 0 to 8 without it. A length of 11
  // with the end gives 0 to 10 as well, since only whole steps count.
  const count = withEnd ? Math.floor(steps + TOLERANCE) + 1 : Math.ceil(steps - TOLERANCE);
  // The tolerance can put the last index slightly above `steps`, hence the limit of 1.
  return Array.from({ length: count }, (_, index) => path.pointAt(Math.min(1, index / steps)));
}

/**
 * Refuses 0, negative numbers and NaN, which give no usable count of samples. The callers then
 * return an empty path.
 */
function isStep(step: number): boolean {
  if (step > 0) return true;
  console.error(`A path can't be sampled in steps of ${step}`);
  return false;
}
