import type { Point, Vec2 } from "../math";
import type { Finger } from "./touch";

/**
 * The longest time between the ends of the two taps of a double tap. To see something new, recognise it and tap it takes
 * a player longer.
 */
const DOUBLE_TAP_MS = 400;
/** How far the two taps can be apart, in world coordinates: about half the width of a fingertip. */
const SAME_PLACE = 60;
/** Whoever has tapped something new for so long means it. */
const INSISTS_MS = 1000;

/**
 * Recognises taps that were meant for what was here before: the second tap of a double tap, and all others of a burst,
 * if the first one has opened, closed or replaced what it hit.
 */
export class DoubleTaps {
  /** The last tap that wasn't stray. `at` is the time of the last tap of its burst. */
  #meant: { target: string; location: Vec2; at: number } | null = null;
  /** What the stray taps since then have hit. */
  #newcomer: { target: string; since: number } | null = null;
  #touch: { finger: Finger; start: Vec2; target: string; isStray: boolean } | null = null;

  /** `wayAt` returns the nodes that a touch at a point would hit now. */
  constructor(private readonly wayAt: (point: Point) => Finger["way"]) {}

  /** Call it with the first finger that is put down. */
  press(finger: Finger): void {
    const [start, target] = [finger.location, pathOf(finger.way)];
    this.#touch = { finger, start, target, isStray: this.#hitsNewcomer(start, target, finger.since) };
  }

  /** Returns whether the touch was a stray tap. Drags and long touches never are. */
  lift(finger: Finger, time: number): boolean {
    const touch = this.#touch;
    if (touch?.finger !== finger) return false;
    const isTap = !finger.owner && finger.location.distanceTo(touch.start) < SAME_PLACE;
    const isStray = isTap && touch.isStray && this.#isSoon(time);
    if (isStray) this.#meant!.at = time;
    else this.#meant = isTap ? { target: touch.target, location: finger.location, at: time } : null;
    return isStray;
  }

  #isSoon(time: number): boolean {
    return this.#meant !== null && time - this.#meant.at < DOUBLE_TAP_MS;
  }

  #hitsNewcomer(point: Vec2, target: string, time: number): boolean {
    const last = this.#meant;
    const isSecond = last && this.#isSoon(time) && point.distanceTo(last.location) < SAME_PLACE;
    // If the first tap would still hit the same, nothing has changed here: the player has only aimed elsewhere.
    if (!isSecond || target === last.target || pathOf(this.wayAt(last.location)) === last.target) {
      this.#newcomer = null;
      return false;
    }
    if (this.#newcomer?.target !== target) this.#newcomer = { target, since: time };
    return time - this.#newcomer.since < INSISTS_MS;
  }
}

/** Nodes are compared by their path, since a list or a dialogue may build the same button anew after each tap. */
const pathOf = ([target]: Finger["way"]) => target?.path ?? "";
