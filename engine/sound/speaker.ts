import { Emitter } from "../events";
import { page } from "../page";

const GESTURES = ["pointerdown", "pointerup", "touchend", "keydown"];

/** The page's audio output. Browsers only allow it after a touch. Until then, `context` is null. */
class Speaker extends Emitter<{ unlocked: [] }> {
  context: AudioContext | null = null;

  waitForTouch(): void {
    // Each touch tries it again, because phones can stop the output for a call or another app.
    for (const gesture of GESTURES) window.addEventListener(gesture, () => this.#unlock(), { capture: true });
    page.on("hidden", () => this.#followPage());
    page.on("shown", () => this.#followPage());
  }

  #unlock(): void {
    if (this.context) {
      this.#followPage();
      return;
    }
    const isAllowed = navigator.userActivation?.hasBeenActive ?? true;
    if (!isAllowed || typeof AudioContext === "undefined") return;
    this.context = new AudioContext();
    this.emit("unlocked");
  }

  /** The output rests in the background. When it has changed, the player may already have left or returned again. */
  #followPage(): void {
    const { isHidden } = page;
    if (!isHidden && this.context?.state === "running") return;
    const changed = isHidden ? this.context?.suspend() : this.context?.resume();
    changed?.then(() => page.isHidden !== isHidden && this.#followPage()).catch(() => {});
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
