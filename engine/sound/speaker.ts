import { Emitter } from "../events";
import { page } from "../page";

const GESTURES = ["pointerdown", "pointerup", "touchend", "keydown"];

/** The page's audio output. Browsers only allow it after a touch. Until then, `context` is null. */
class Speaker extends Emitter<{ unlocked: [] }> {
  context: AudioContext | null = null;

  waitForTouch(): void {
    // Each touch tries it again, because phones can stop the output for a call or another app.
    for (const gesture of GESTURES) window.addEventListener(gesture, () => this.#unlock(), { capture: true });
    // The player may be back before the output has stopped.
    page.on("hidden", () => this.context?.suspend().then(() => page.isHidden || this.#wake()));
    page.on("shown", () => this.#wake());
  }

  #unlock(): void {
    if (this.context) {
      this.#wake();
      return;
    }
    const isAllowed = navigator.userActivation?.hasBeenActive ?? true;
    if (!isAllowed || typeof AudioContext === "undefined") return;
    this.context = new AudioContext();
    this.emit("unlocked");
  }

  #wake(): void {
    if (this.context?.state !== "running") this.context?.resume().catch(() => {});
  }
}

export const speaker = new Speaker();

/** Changes a value exponentially, to avoid clicks. After `seconds` it has almost reached the target. */
export function glide(value: AudioParam, to: number, seconds: number): void {
  const now = speaker.context?.currentTime ?? 0;
  value.cancelScheduledValues(now);
  if (seconds > 0) value.setTargetAtTime(to, now, seconds / 4);
  else value.setValueAtTime(to, now);
}
