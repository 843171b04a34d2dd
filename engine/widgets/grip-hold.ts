import { clamp } from "../math";

/** How a finger moves a slider's grip. Places are shares of the slider's way, 0 to 1. */
export class GripHold {
  /** How far the finger is beside the grip's middle. */
  #beside: number | null = null;

  /** A finger beside the grip fetches it, if it may. */
  take(finger: number, grip: number, isOnGrip: boolean, fetches = true): void {
    this.#beside = isOnGrip ? finger - grip : fetches ? 0 : null;
  }

  /** Where the grip goes; null while the finger doesn't hold it. */
  follow(finger: number): number | null {
    return this.#beside === null ? null : clamp(finger - this.#beside, 0, 1);
  }

  letGo(): void {
    this.#beside = null;
  }
}
