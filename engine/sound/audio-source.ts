import { Component } from "../node";
import { channels } from "./channel";
import type { Clip } from "./clip";
import { choir, Voice } from "./voice";

/** A clip that belongs to a node and stops when the node is destroyed. It can also play if the node has no parent. */
export class AudioSource extends Component {
  static override stored = ["clip", "loop", "volume", "channel"];

  clip: Clip | null = null;
  loop = false;
  channel: "music" | "effects" = "effects";
  /** Called at the end of the clip, but not by `stop`. */
  onEnd: (() => unknown) | null = null;

  #volume = 1;
  #voice: Voice | null = null;

  /** The current voice, even if it is paused. Use it to change speed and volume. */
  get voice(): Voice | null {
    return this.#voice && choir.voices.has(this.#voice) ? this.#voice : null;
  }

  get volume(): number {
    return this.#volume;
  }

  set volume(volume: number) {
    this.#volume = volume;
    if (this.voice) this.voice.volume = volume;
  }

  get playing(): boolean {
    return this.voice?.isPlaying ?? false;
  }

  get duration(): number {
    return this.clip?.duration ?? 0;
  }

  get currentTime(): number {
    return this.voice?.position ?? 0;
  }

  set currentTime(seconds: number) {
    if (this.voice) this.voice.position = seconds;
  }

  /** Continues after a pause, or starts from the beginning. */
  play(): void {
    if (this.voice && !this.playing && this.voice.clip === this.clip) {
      this.voice.resume();
      return;
    }
    this.stop();
    if (!this.clip || !this.node.isValid) return;
    const options = { loops: this.loop ? 0 : 1, volume: this.#volume, onEnd: () => this.onEnd?.() };
    this.#voice = new Voice(this.clip, channels[this.channel], options);
  }

  pause(): void {
    this.voice?.pause();
  }

  stop(): void {
    this.voice?.stop();
  }

  override release(): void {
    this.stop();
  }
}
