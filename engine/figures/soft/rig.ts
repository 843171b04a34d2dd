import type { Pose } from "../player";
import type { Bone, Spot } from "./bone";
import type { Life } from "./life";
import type { FigureWords } from "./poses";

/** What a rig is told in every tick. */
export interface Moment {
  pose: Pose;
  words: FigureWords;
  life: Life;
  seconds: number;
  /** The figure's own place, in its units: hair and skirts feel where it goes. */
  place: number;
}

/** Turns a pose into places of pieces. */
export interface Rig {
  readonly size: number;
  /** From its feet to its crown, in units. */
  readonly height: number;
  /** Half its width; also from its middle to the ground when it lies. */
  readonly thick: number;
  /** How its steps compare with those that the motions were written for. */
  readonly stride: number;
  readonly bones: Record<string, Bone>;
  draw(moment: Moment): void;
  /** Keeps a hand at a place, or frees it. */
  reach?(hand: string, place: Spot | null): boolean;
}
