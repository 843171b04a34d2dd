import { ease, loop, stopTweens, tween } from "../time";

/** Twice the overshoot of the usual curve: a press is too short a way for that to be seen. */
const springBack = (share: number) => 1 + (share - 1) ** 2 * (3.6 * (share - 1) + 2.6);

/** How deep something is pressed, as it goes down under a finger and springs back. */
export class PressMotion {
  /** 0 at rest, 1 under the finger. */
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
    // A tap can be over before a frame is drawn: it still goes all the way down.
    const depthLeft = 1 - this.depth;
    if (depthLeft > 0) motion.to(this.downSeconds * depthLeft, { depth: 1 }, { easing: ease.quadOut, onUpdate });
    if (!isDown) motion.to(this.backSeconds, { depth: 0 }, { easing: springBack, onUpdate });
    if (loop.logicPaused) this.depth = Number(isDown);
    else motion.start();
    this.onMoved();
  }

  /** At once, without a motion. */
  reset(): void {
    stopTweens(this);
    this.#isDown = false;
    this.depth = 0;
    this.onMoved();
  }
}
