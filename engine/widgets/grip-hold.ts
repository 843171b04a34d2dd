import { clamp } from "../math";

/** Calculates how a finger moves the grip of a slider. Positions are between 0 and 1. */
export class GripHold {
  /** The distance between the finger and the middle of the grip. It is null if the finger doesn't move the grip. */
  #beside: number | null = null;

  /** If the finger isn't on the grip, the grip moves to the finger, unless `fetches` is false. */
  take(finger: number, grip: number, isOnGrip: boolean, fetches = true): void {
    this.#beside = isOnGrip ? finger - grip : fetches ? 0 : null;
  }

  /** The new position of the grip, or null if the finger doesn't move it. */
  follow(finger: number): number | null {
    return this.#beside === null ? null : clamp(finger - this.#beside, 0, 1);
  }

  letGo(): void {
    this.#beside = null;
  }
}
