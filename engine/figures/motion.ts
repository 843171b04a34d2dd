import type { ease } from "../time";

/**
 * Keyframes as alternating times and values: `[0, 10, 50, -4, 100, 10]`. Times are percentages of the length. Values
 * are interpolated smoothly and never exceed those of the keyframes. Another easing or "hold" can be inserted between
 * two keyframes: `[0, 200, "quadIn", 60, 0, 100, 0]`.
 */
export type Keys = readonly (number | keyof typeof ease | "hold")[];

/** Alternating times and words. Each word is used until the next one. */
export type Words = readonly (number | string)[];

/** The part of a motion that can be read without a page. */
export interface Timing {
  /** In seconds, at time scale 1. */
  length: number;
  /** Whether the end fits to the start. The caller decides if the motion is repeated. */
  loop?: boolean;
  /** Times are percentages of the length. */
  events?: readonly (readonly [time: number, name: string, text?: string])[];
}

/** The format of the player, with numbers and words by channel. */
export interface Motion extends Timing {
  curves: Record<string, Keys>;
  words?: Record<string, Words>;
}
