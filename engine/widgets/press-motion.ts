import { ease, loop, stopTweens, tween } from "../time";

/** It overshoots twice as much as `ease.backOut`, because less wouldn't be visible over such a short distance. */
const springBack = (share: number) => 1 + (share - 1) ** 2 * (3.6 * (share - 1) + 2.6);

/** Animates how deep something is pressed: it goes down under a finger, and springs back. */
export class PressMotion {
  /** 0 if it is released, 1 if it is pressed. */
  depth = 0;
  #isDown = false;

  constructor(
    private readonly onMoved: () => unknown,
    private readonly downSeconds = 0.06,
    private readonly backSeconds = 0.12,
  ) {}

  get isDown(): boolean {
    return this.#isDown;
  }

  set isDown(isDown: boolean) {
    if (isDown === this.#isDown) return;
    this.#isDown = isDown;
    stopTweens(this);
    const onUpdate = this.onMoved;
    const motion = tween<PressMotion>(this);
    // Even if a tap ends before a frame is drawn, the motion goes down completely first.
    const depthLeft = 1 - this.depth;
    if (depthLeft > 0) motion.to(this.downSeconds * depthLeft, { depth: 1 }, { easing: ease.quadOut, onUpdate });
    if (!isDown) motion.to(this.backSeconds, { depth: 0 }, { easing: springBack, onUpdate });
    if (loop.logicPaused) this.depth = Number(isDown);
    else motion.start();
    this.onMoved();
  }

  /** Releases it without an animation. */
  reset(): void {
    stopTweens(this);
    this.#isDown = false;
    this.depth = 0;
    this.onMoved();
  }
}
