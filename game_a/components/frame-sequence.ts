import type { Frame, Sprite } from "#engine/draw";
import { Component, registerComponent } from "#engine/node";

/** An animation. Its frames in the atlas are named `suffix`, "_" and a number from 0. */
export interface FrameInfo {
  /** The part of the names before the number. */
  suffix: string;
  /** Number of frames. */
  frame: number;
  /** True: `value` is frames per second. False: `value` is the number of ticks for which each frame is shown. */
  mode: boolean;
  value: number;
  loop: boolean;
}

/** Plays animations of separate frames on a sprite. It is only enabled while an animation plays. */
export class FrameSequenceCmp extends Component {
  static override stored = ["frame", "atlas", "animations", "defaultAnim"];

  frame: Sprite | null = null;
  /** The frames of all animations. */
  atlas: readonly Frame[] = [];
  animations: readonly FrameInfo[] = [];
  /** Index of the animation that plays whenever the component is enabled. Negative: none. */
  defaultAnim = -1;

  #current: FrameInfo | null = null;
  #index = 0;
  #delay = 0;

  override onEnable(): void {
    if (this.#current) return;
    if (this.defaultAnim >= 0) this.playAnim(this.defaultAnim);
    else this.stop();
  }

  override onDisable(): void {
    this.#current = null;
  }

  playAnim(index: number): void {
    const animation = this.animations[index];
    if (!animation) {
      this.stop();
      return;
    }
    this.#current = animation;
    this.#delay = 0;
    this.#show(0);
    this.enabled = true;
  }

  /** The sprite keeps its current frame. */
  stop(): void {
    this.#current = null;
    this.enabled = false;
  }

  override update(dt: number): void {
    const playing = this.#current;
    if (!playing || !(playing.value > 0)) return;
    const interval = playing.mode ? 1 / playing.value : playing.value;
    this.#delay += playing.mode ? dt : 1;
    while (this.#delay >= interval && this.#current === playing) {
      this.#delay -= interval;
      this.#step(playing);
    }
  }

  #step({ frame, loop }: FrameInfo): void {
    const next = this.#index + 1;
    if (next < frame) this.#show(next);
    else if (loop) this.#show(0);
    else this.stop();
  }

  #show(index: number): void {
    this.#index = index;
    const name = `${this.#current?.suffix}_${index}`;
    const frame = this.atlas.find((other) => other.name === name);
    if (frame && this.frame) this.frame.frame = frame;
  }
}

registerComponent("FrameSequenceCmp", FrameSequenceCmp);
