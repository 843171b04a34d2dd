const JITTER_MS = 1;

/**
 * Decides in which frames of the display there is a tick, so that their number per second is the same on all displays.
 * Missed ticks aren't made up.
 */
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
