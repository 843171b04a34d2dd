import type { Pose } from "../player";
import type { Bone, Spot } from "./bone";
import type { Life } from "./life";
import type { FigureWords } from "./poses";

/** The input of a rig in each tick. */
export interface Moment {
  pose: Pose;
  words: FigureWords;
  life: Life;
  seconds: number;
  /** The figure's horizontal position in its own units. Hair and skirts swing when it changes. */
  place: number;
}

/** Converts a pose to positions of the pieces. */
export interface Rig {
  readonly size: number;
  /** From the feet to the top of the head, in units. */
  readonly height: number;
  /** Half the width. When the figure lies on the ground, its middle is at this height. */
  readonly thick: number;
  /** The length of its steps, relative to the figure for which the motions were written. */
  readonly stride: number;
  readonly bones: Record<string, Bone>;
  draw(moment: Moment): void;
  /** Keeps a hand at a point, or releases it if that is null. Returns false if there is no such hand. */
  reach?(hand: string, place: Spot | null): boolean;
}
