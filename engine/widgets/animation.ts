import { guard } from "../events";
import { Component, type Node } from "../node";
import type { PositionTrack } from "./position-clip";

export interface AnimationClip {
  name: string;
  seconds: number;
  loops?: boolean;
  /** Poses the node for a moment of the clip. */
  show(node: Node, time: number): unknown;
  /** Methods of the node's components that it calls as it plays, by their names and in the order of time. */
  calls?: readonly { at: number; method: string }[];
  /** Where it moves the node, if that is written as data. */
  positions?: PositionTrack;
}

/** Plays one of its clips on its node, which emits "animation-finished" at the end of one that doesn't loop. */
export class Animation extends Component {
  static override stored = ["clips", "defaultClip", "playsOnEnable"];

  clips: readonly AnimationClip[] = [];
  /** The name of the one that plays unless another is named; without it, the first. */
  defaultClip = "";
  speed = 1;
  /** Its default clip. */
  playsOnEnable = false;
  /** The clip stands where it is, until this is taken back or another is played. */
  paused = false;

  #clip: AnimationClip | null = null;
  #time = 0;

  get playing(): AnimationClip | null {
    return this.#clip;
  }

  /** From its beginning, in the place of what plays. */
  play(name = this.defaultClip || this.clips[0]?.name): void {
    this.#clip = this.clips.find((clip) => clip.name === name) ?? null;
    this.#time = 0;
    this.paused = false;
    if (this.#clip) this.#clip.show(this.node, 0);
    else console.error(`"${this.node.name}" has no clip "${name}"`);
  }

  /** Leaves the node as it stands. */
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
  /** A loop that begins anew within the tick calls the rest of the old round first. */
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
