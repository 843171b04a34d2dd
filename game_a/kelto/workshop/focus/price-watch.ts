import { clamp } from "#engine/math";
import { clock } from "#engine/time";

/** Marks that rise one after the other; the gap is in seconds. */
export interface Wave {
  direction: "up" | "down";
  count: number;
  gap: number;
}

const MIN_CHANGE = 30;
const PAUSE_MS = 200;
const GOLD_PER_MARK = 10;
export const MAX_MARKS = 8;
const MAX_GAP = 0.1;
const MAX_WAVE = 0.5;

/**
 * Decides which price changes are shown with marks. Changes that are too small, or follow too soon, are added up until
 * they are large enough.
 */
export class PriceWatch {
  #lastWave = -Infinity;

  constructor(
    private price: number,
    private crackArea: number,
  ) {}

  /** Whether more of a crack has become visible since the last call. */
  meetsCrack(crackArea: number): boolean {
    if (crackArea <= this.crackArea) return false;
    this.crackArea = crackArea;
    return true;
  }

  waveFor(price: number): Wave | null {
    const change = price - this.price;
    if (Math.abs(change) < MIN_CHANGE || clock.now - this.#lastWave < PAUSE_MS) return null;
    this.price = price;
    this.#lastWave = clock.now;
    const count = clamp(Math.floor(Math.abs(change) / GOLD_PER_MARK), 1, MAX_MARKS);
    return { direction: change > 0 ? "up" : "down", count, gap: Math.min(MAX_GAP, MAX_WAVE / (count - 1)) };
  }
}
