import { scaled, type Tween, tween } from "#engine/time";
import type { UiObject } from "#engine/ui";

const [LONG_STEP, SHORT_STEP, SLIDE] = [0.2, 0.1, 0.3];

interface WindowMotion {
  opening(window: UiObject): Tween<UiObject>;
  closing(window: UiObject): Tween<UiObject>;
}

/** A new window pulses; one that was closed before grows from nothing. */
const pop: WindowMotion = {
  opening: (window) => tween(window).to(LONG_STEP, scaled(1.2)).to(SHORT_STEP, scaled(1)),
  closing: (window) => tween(window).to(SHORT_STEP, scaled(1.2)).to(LONG_STEP, scaled(0)),
};

const bottomUp: WindowMotion = {
  opening(window) {
    const { y } = window;
    window.setScale(1);
    window.y = window.parent!.height;
    return tween(window).to(SLIDE, { y });
  },
  closing: (window) => tween(window).to(SLIDE, { y: window.parent!.height }),
};

export const motionOf = (mode: string): WindowMotion => (mode === "bottom_up" ? bottomUp : pop);

/** Fades the mask in with the first window, and out with the last. */
export function fade(mask: UiObject, from: number, to: number): void {
  mask.alpha = from;
  tween(mask).to(SLIDE, { alpha: to }).start();
}
