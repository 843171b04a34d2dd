import { type Point, Vec2 } from "#engine/math";
import { clock } from "#engine/time";
import { distanceObject } from "../../util/geometry";
import { updater } from "../../util/waiting";

/** Minimum movement in pixels that counts as a pan. */
const MIN_PAN = 1;

/** Converts touches to gestures. Its events are "touch", "hold", "pan", "zoom", "untouch" and "off". */
export class GestureRecogniser {
  touchPrevPos: Vec2 | null = null;
  /** The distance between two fingers at the last event. */
  initialDistance = 0;
  /** Time of the first touch in milliseconds; 0 while nothing is touched. */
  touchStartTime = 0;
  /** Milliseconds after which a touch emits "hold". */
  longTouchThreshold = 500;
  isDown = false;
  downPos: Vec2 | null = null;
  curPos: Vec2 | null = null;
  /** Duration of the touch in milliseconds. */
  touchDur = 0;

  #isWatched = false;

  constructor(
    private readonly tell: (event: string, ...args: unknown[]) => unknown,
    /** Returns the current positions of all fingers. */
    private readonly fingers: () => readonly Point[],
  ) {}

  begin(position: Point): void {
    this.downPos = Vec2.from(position);
    this.curPos = Vec2.from(position);
    this.touchStartTime = clock.now;
    const fingers = this.fingers();
    if (fingers.length === 1) {
      this.tell("touch", position);
      this.touchPrevPos = Vec2.from(position);
    }
    if (fingers.length === 2) this.initialDistance = distanceObject(fingers[0], fingers[1]);
    this.#watch();
  }

  /** Returns whether the movement was a pan. */
  move(position: Point): boolean {
    this.curPos = Vec2.from(position);
    if (this.touchStartTime === 0) return false;
    const fingers = this.fingers();
    if (fingers.length === 2) this.#zoom(distanceObject(fingers[0], fingers[1]));
    return fingers.length === 1 && this.#pan(this.curPos);
  }

  end(): void {
    if (this.isDown) this.tell("untouch");
    this.isDown = false;
    this.tell("off");
    this.touchPrevPos = null;
    this.initialDistance = this.touchStartTime = 0;
  }

  #zoom(distance: number): void {
    const before = this.initialDistance;
    this.initialDistance = distance;
    if (before !== 0) this.tell("zoom", distance - before);
  }

  #pan(position: Vec2): boolean {
    const way = position.minus(this.touchPrevPos ?? position);
    this.touchPrevPos ??= position;
    if (way.length < MIN_PAN) return false;
    this.touchPrevPos = position;
    this.tell("pan", way);
    this.tell("untouch");
    return true;
  }

  #watch(): void {
    if (this.#isWatched) return;
    this.#isWatched = true;
    void updater(() => {
      this.#isWatched = this.isDown && this.fingers().length <= 1;
      if (!this.#isWatched) return true;
      this.touchDur = clock.now - this.touchStartTime;
      if (this.touchDur > this.longTouchThreshold) this.tell("hold");
      return false;
    });
  }
}
