import { Component } from "../node";
import { channels } from "./channel";
import type { Clip } from "./clip";
import { choir, Voice } from "./voice";

/** A clip that belongs to a node. It sounds also where the node has no parent, and ends with it. */
export class AudioSource extends Component {
  static override stored = ["clip", "loop", "volume", "channel"];

  clip: Clip | null = null;
  loop = false;
  channel: "music" | "effects" = "effects";
  /** Called when the clip has played to its end; not after `stop`. */
  onEnd: (() => unknown) | null = null;

  #volume = 1;
  #voice: Voice | null = null;

  /** The playing under way or paused, for bending it. */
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

  /** Goes on after a pause; else begins anew. */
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
