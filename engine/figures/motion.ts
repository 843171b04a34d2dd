import type { ease } from "../time";

/**
 * Times and values in turn: `[0, 10, 50, -4, 100, 10]`. Times are hundredths of the motion. The way between two keys is
 * smooth and never swings beyond them; between them may stand the easing that leads from one to the next, or "hold":
 * `[0, 200, "quadIn", 60, 0, 100, 0]`.
 */
export type Keys = readonly (number | keyof typeof ease | "hold")[];

/** The same with words: each holds until the next one. */
export type Words = readonly (number | string)[];

/** What every motion tells, whoever moves. It can be read without a page and before anything is drawn. */
export interface Timing {
  /** Seconds at time scale 1. */
  length: number;
  /** Its end leads into its beginning. Whether it is repeated, the caller decides. */
  loop?: boolean;
  /** Times are hundredths of the motion. */
  events?: readonly (readonly [time: number, name: string, text?: string])[];
}

/** For the player: curves and words by channel. */
export interface Motion extends Timing {
  curves: Record<string, Keys>;
  words?: Record<string, Words>;
}
