const JITTER_MS = 1;

/** Tells on which display frames a tick is due: the same number a second on any display, none made up for. */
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
