const JITTER_MS = 1;

/** Decides on which display frames a tick runs: equally many a second on any display. Missed ticks are not made up. */
export class Pace {
  #due = 0;

  isDue(now: number, tickLength: number): boolean {
    const late = now - this.#due;
    if (late < -JITTER_MS) return false;
    const keepsRhythm = late > JITTER_MS && late < tickLength;
    this.#due = (keepsRhythm ? this.#due : now) + tickLength;
    return true;
  }
}
