import { guard } from "../../events";
import { lerp } from "../../math";
import { Component } from "../../node";
import { type Easing, ease } from "../../time";
import type { Key, Pose, Timeline } from "../authoring/timeline";
import type { UiObject } from "../objects/object";
import { MotionPath } from "./motion-path";

const PROPERTIES = {
  dx: ["shiftX"],
  dy: ["shiftY"],
  scale: ["scaleX", "scaleY"],
  scaleX: ["scaleX"],
  scaleY: ["scaleY"],
  turn: ["rotation"],
  alpha: ["alpha"],
} as const satisfies Record<keyof Pose, readonly (keyof UiObject)[]>;

/** The keyframes of one property of one object. */
interface Curve {
  object: UiObject;
  property: (typeof PROPERTIES)[keyof Pose][number];
  points: { at: number; value: number; easing: Easing }[];
}

/** Updates transitions in each tick. They are paused while the component is hidden, and end when it is destroyed. */
class Playhead extends Component {}

/** Plays a timeline of a component. */
export class Transition {
  readonly seconds: number;

  #curves: Curve[] = [];
  #time = 0;
  #state: "stopped" | "playing" | "paused" = "stopped";
  #onComplete?: () => unknown;
  readonly #playhead: Playhead;

  constructor(
    readonly name: string,
    private readonly owner: UiObject,
    private readonly timeline: Timeline,
  ) {
    this.seconds = Math.max(0, ...Object.values(timeline.tracks).flatMap((keys) => keys.map(([at]) => at)));
    this.#playhead = owner.node.addComponent(Playhead);
    for (const path of Object.keys(timeline.tracks))
      if (!owner.getChildByPath(path)) console.error(`Transition "${name}" of "${owner.name}" can't find "${path}"`);
  }

  get isPlaying(): boolean {
    return this.#state !== "stopped";
  }

  /** The path of the first element that is moved, relative to the element's position in the layout. */
  get motionPath(): MotionPath | null {
    for (const keys of Object.values(this.timeline.tracks)) {
      const path = new MotionPath(keys);
      if (path.length > 0) return path;
    }
    return null;
  }

  /**
   * Shows the first frame immediately. If the transition is already playing, it restarts, and the previous `onComplete`
   * isn't called.
   */
  play(onComplete?: () => unknown): void {
    this.#curves = Object.entries(this.timeline.tracks).flatMap(([path, keys]) => {
      const object = this.owner.getChildByPath(path);
      return object ? curvesOf(object, keys) : [];
    });
    this.#time = 0;
    this.#onComplete = onComplete;
    this.#enter("playing");
    this.#show();
  }

  /** Elements stay as they are, and `onComplete` isn't called. */
  stop(): void {
    this.#enter("stopped");
  }

  pause(): void {
    if (this.#state === "playing") this.#enter("paused");
  }

  resume(): void {
    if (this.#state === "paused") this.#enter("playing");
  }

  /** Advances a playing transition. Use it while `loop.logicPaused` is true. */
  advance(dt: number): void {
    if (this.#state === "playing") this.#advance(dt);
  }

  #enter(state: "stopped" | "playing" | "paused"): void {
    this.#state = state;
    if (state === "playing") this.#playhead.schedule(this.#advance);
    else this.#playhead.unschedule(this.#advance);
  }

  readonly #advance = (dt: number): void => {
    this.#time += dt;
    // Sums of frame durations have rounding errors.
    const isOver = this.#time >= this.seconds - 1e-9;
    if (isOver) this.#time = this.timeline.loops ? Math.max(0, this.#time - this.seconds) : this.seconds;
    this.#show();
    if (!isOver || this.timeline.loops) return;
    this.stop();
    if (this.#onComplete) guard(this.#onComplete);
  };

  #show(): void {
    for (const curve of this.#curves) curve.object[curve.property] = valueAt(curve, this.#time);
  }
}

function curvesOf(object: UiObject, keys: readonly Key[]): Curve[] {
  const curves = new Map<Curve["property"], Curve>();
  for (const [at, pose, easing = ease.linear] of keys)
    for (const [name, value] of Object.entries(pose))
      for (const property of PROPERTIES[name as keyof Pose]) {
        const start = { at: 0, value: object[property], easing };
        const curve = curves.get(property) ?? { object, property, points: [start] };
        curve.points.push({ at, value, easing });
        curves.set(property, curve);
      }
  return [...curves.values()];
}

function valueAt({ points }: Curve, time: number): number {
  const next = points.findIndex(({ at }) => at > time);
  if (next < 0) return points.at(-1)!.value;
  const [from, to] = [points[next - 1], points[next]];
  return lerp(from.value, to.value, to.easing((time - from.at) / (to.at - from.at)));
}
