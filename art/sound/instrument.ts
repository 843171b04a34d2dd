import type { Random } from "./random";
import type { Sound } from "./sound";

export interface Note {
  hz: number;
  seconds: number;
  /** 0 barely touched, 1 as hard as it gets */
  force: number;
  touch?: "slide" | "vibrato";
  /** what follows in the same breath; only winds know how */
  tied?: Note[];
}

/** Gives one note with its tail; it starts and ends in silence. */
export type Instrument = (note: Note, rate: number, random: Random) => Sound;
