import type { Easing } from "../../time";
import type { PageCondition } from "./options";

/** `dx` and `dy` are measured from the element's place, so a timeline holds on a screen of any height. */
export interface Pose {
  dx?: number;
  dy?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  turn?: number;
  alpha?: number;
}

/** The easing shapes the way to this key. A value with no key at 0 starts from where it stands. */
export type Key = readonly [seconds: number, pose: Pose, easing?: Easing];

export interface TimelineOptions {
  /** Starts anew at its end, for ever. */
  loops?: boolean;
  /** Plays by itself: once the component is built, or each time that these pages are entered. */
  plays?: true | PageCondition;
}

export interface Timeline extends TimelineOptions {
  /** By the path of the element moved; "" is the component itself. */
  readonly tracks: Readonly<Record<string, readonly Key[]>>;
}

/** `timeline({ card: [[0, { scale: 0 }], [0.2, { scale: 1 }, ease.backOut]] })` */
export function timeline(tracks: Timeline["tracks"], options: TimelineOptions = {}): Timeline {
  return { tracks, ...options };
}
