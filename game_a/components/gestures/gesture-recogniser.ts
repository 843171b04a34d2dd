import { type Point, Vec2 } from "#engine/math";
import { clock } from "#engine/time";
import { distanceObject } from "../../util/geometry";
import { updater } from "../../util/waiting";

/** A finger that has moved less stands still. */
const LEAST_PAN = 1;

/** Turns touches into gestures: "touch", "hold", "pan", "zoom", "untouch" and "off". */
export class GestureRecogniser {
  touchPrevPos: Vec2 | null = null;
  /** Between two fingers, when last measured. */
  initialDistance = 0;
  /** In milliseconds; 0 while there is no gesture. */
  touchStartTime = 0;
  /** Milliseconds after which a touch is held. */
  longTouchThreshold = 500;
  isDown = false;
  downPos: Vec2 | null = null;
  curPos: Vec2 | null = null;
  /** Milliseconds for which the touch has been held. */
  touchDur = 0;

  #isWatched = false;

  constructor(
    private readonly tell: (event: string, ...args: unknown[]) => unknown,
    /** Where the fingers are that are down now. */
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

  /** Whether it was a pan. */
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
    if (way.length < LEAST_PAN) return false;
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
