import { guard } from "../events";
import { Component, type Node } from "../node";
import type { PositionTrack } from "./position-clip";

export interface AnimationClip {
  name: string;
  seconds: number;
  loops?: boolean;
  /** Sets the node to its state at this time of the clip. */
  show(node: Node, time: number): unknown;
  /** Methods that are called on all components of the node that have them, sorted by time. */
  calls?: readonly { at: number; method: string }[];
  /** The keyframes, if the clip only moves the node. */
  positions?: PositionTrack;
}

/**
 * Plays animation clips on its node. The node emits "animation-finished" with the clip at the end of a clip that
 * doesn't loop.
 */
export class Animation extends Component {
  static override stored = ["clips", "defaultClip", "playsOnEnable"];

  clips: readonly AnimationClip[] = [];
  /** The name of the clip that `play()` uses. By default it is the first. */
  defaultClip = "";
  speed = 1;
  /** Whether the default clip starts when the component is enabled. */
  playsOnEnable = false;
  /** Playing another clip also ends the pause. */
  paused = false;

  #clip: AnimationClip | null = null;
  #time = 0;

  get playing(): AnimationClip | null {
    return this.#clip;
  }

  /** Plays a clip from its start, and replaces the current one. */
  play(name = this.defaultClip || this.clips[0]?.name): void {
    this.#clip = this.clips.find((clip) => clip.name === name) ?? null;
    this.#time = 0;
    this.paused = false;
    if (this.#clip) this.#clip.show(this.node, 0);
    else console.error(`"${this.node.name}" has no clip "${name}"`);
  }

  /** The node keeps its current state. */
  stop(): void {
    this.#clip = null;
  }

  override onEnable(): void {
    if (this.playsOnEnable && !this.#clip) this.play();
  }

  override update(dt: number): void {
    const clip = this.#clip;
    if (!clip || this.paused) return;
    const before = this.#time;
    this.#time += dt * this.speed;
    clip.show(this.node, clip.loops ? this.#time % clip.seconds : Math.min(this.#time, clip.seconds));
    this.#callBetween(clip, before);
    if (clip.loops || this.#time < clip.seconds || this.#clip !== clip) return;
    this.stop();
    this.node.emit("animation-finished", clip);
  }

  /** If a loop restarts within a tick, the remaining methods of the previous round are called first. */
  #callBetween({ calls, seconds, loops }: AnimationClip, before: number): void {
    const now = this.#time;
    if (!calls || now === before) return;
    const [first, last] = loops ? [before, now].map((time) => Math.floor(time / seconds)) : [0, 0];
    for (let round = first; round <= last; round++)
      for (const { at, method } of calls) {
        const time = round * seconds + at;
        const isPast = time < before || (time === before && time > 0);
        if (time <= now && !isPast) this.#call(method);
      }
  }

  #call(method: string): void {
    for (const component of this.node.components) {
      const called = Reflect.get(component, method);
      if (typeof called === "function") guard(called as () => unknown, component);
    }
  }
}
