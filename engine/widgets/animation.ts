import { Component, type Node } from "../node";
import type { PositionTrack } from "./position-clip";

export interface AnimationClip {
  name: string;
  seconds: number;
  loops?: boolean;
  /** Poses the node for a moment of the clip. */
  show(node: Node, time: number): unknown;
  /** Where it moves the node, if that is written as data. */
  positions?: PositionTrack;
}

/** Plays one of its clips on its node, which emits "animation-finished" at the end of one that doesn't loop. */
export class Animation extends Component {
  static override stored = ["clips", "playsOnEnable"];

  clips: readonly AnimationClip[] = [];
  speed = 1;
  /** Its first clip. */
  playsOnEnable = false;
  /** The clip stands where it is, until this is taken back or another is played. */
  paused = false;

  #clip: AnimationClip | null = null;
  #time = 0;

  get playing(): AnimationClip | null {
    return this.#clip;
  }

  /** From its beginning, in the place of what plays; unless named, the first. */
  play(name = this.clips[0]?.name): void {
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
    this.#time += dt * this.speed;
    clip.show(this.node, clip.loops ? this.#time % clip.seconds : Math.min(this.#time, clip.seconds));
    if (clip.loops || this.#time < clip.seconds) return;
    this.stop();
    this.node.emit("animation-finished", clip);
  }
}
