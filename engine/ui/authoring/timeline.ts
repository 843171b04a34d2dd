import type { Easing } from "../../time";
import type { PageCondition } from "./options";

/**
 * `dx` and `dy` are relative to the element's position in the layout, so they don't depend on the size of the screen.
 */
export interface Pose {
  dx?: number;
  dy?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  turn?: number;
  alpha?: number;
}

/** The easing is that before this keyframe. If a property has no keyframe at 0, it starts with its current value. */
export type Key = readonly [seconds: number, pose: Pose, easing?: Easing];

export interface TimelineOptions {
  /** Whether it is repeated forever. */
  loops?: boolean;
  /** Starts automatically: when the component is built, or whenever one of these pages is selected. */
  plays?: true | PageCondition;
}

export interface Timeline extends TimelineOptions {
  /** By path of the element. "" is the component itself. */
  readonly tracks: Readonly<Record<string, readonly Key[]>>;
}

/** `timeline({ card: [[0, { scale: 0 }], [0.2, { scale: 1 }, ease.backOut]] })` */
export function timeline(tracks: Timeline["tracks"], options: TimelineOptions = {}): Timeline {
  return { tracks, ...options };
}
