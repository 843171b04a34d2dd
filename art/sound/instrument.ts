import type { Random } from "./random";
import type { Sound } from "./sound";

export interface Note {
  hz: number;
  seconds: number;
  /** from 0 (barely audible) to 1 (as loud as possible) */
  force: number;
  touch?: "slide" | "vibrato";
  /** notes that follow without a new attack; only supported by wind instruments */
  tied?: Note[];
}

/** Synthesises one note including its decay. It starts and ends with silence. */
export type Instrument = (note: Note, rate: number, random: Random) => Sound;
