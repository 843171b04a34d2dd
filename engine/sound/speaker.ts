import { Emitter } from "../events";
import { page } from "../page";

const GESTURES = ["pointerdown", "pointerup", "touchend", "keydown"];
/** How often the output's clock is looked at, in milliseconds. */
const LOOK_MS = 500;
/** An output is restarted if its clock stands still for so many looks. Some headphones need 2.5 s to start. */
const STILL_LOOKS = 7;
/** It gets so many after a restart, in case that it isn't silent, but very slow to start. */
const STILL_LOOKS_AFTER_RESTART = 21;

/** The page's audio output. Browsers only allow it after a touch. Until then, `context` is null. */
class Speaker extends Emitter<{ unlocked: []; restarted: [] }> {
  context: AudioContext | null = null;
  /** What the output's clock showed at the last look. */
  #clock = 0;
  /** How many more looks the output gets until it is restarted. */
  #looksLeft = STILL_LOOKS;

  waitForTouch(): void {
    // Each touch tries it again, because phones can stop the output for a call or another app.
    for (const gesture of GESTURES) window.addEventListener(gesture, () => this.#unlock(), { capture: true });
    page.on("hidden", () => this.#followPage());
    page.on("shown", () => this.#followPage());
    this.#watchClock();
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
    this.#looksLeft = STILL_LOOKS;
    const changed = isHidden ? this.context?.suspend() : this.context?.resume();
    changed?.then(() => page.isHidden !== isHidden && this.#followPage()).catch(() => {});
  }

  /**
   * After a call or a look at another app, iPhones may claim that the output runs, but its clock stands still, and nothing
   * is heard until it has been suspended and resumed. Looks are counted instead of time, which also passes while the page
   * is busy or frozen.
   */
  async #watchClock(): Promise<void> {
    setTimeout(() => this.#watchClock(), LOOK_MS);
    const { context } = this;
    if (context?.state !== "running") return;
    const left = this.#looksLeft - 1;
    // The clock of a slow output may move a little and then stand still again. That mustn't shorten its time.
    this.#looksLeft = context.currentTime === this.#clock ? left : Math.max(left, STILL_LOOKS);
    this.#clock = context.currentTime;
    if (this.#looksLeft > 0) return;
    this.#looksLeft = STILL_LOOKS;
    await context.suspend().catch(() => {});
    this.emit("restarted");
    this.#followPage();
    this.#looksLeft = STILL_LOOKS_AFTER_RESTART;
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
