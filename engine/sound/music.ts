import { channels } from "./channel";
import { type Playable, Voice, type VoiceOptions } from "./voice";

const FADE_SECONDS = 0.3;

/** Plays one tune at a time. It remembers the last one, even after `stop`. */
class Music {
  #voice: Voice | null = null;
  #options: VoiceOptions = {};

  get voice(): Voice | null {
    return this.#voice;
  }

  get isPlaying(): boolean {
    return this.#voice?.isPlaying ?? false;
  }

  /** Replaces the current tune. By default, it is repeated forever. */
  play(source: Playable, options: VoiceOptions = {}): Voice {
    this.stop();
    this.#options = options;
    this.#voice = new Voice(source, channels.music, { loops: 0, ...options });
    return this.#voice;
  }

  /** Continues the last tune, or restarts it if it was stopped. */
  playAgain(): void {
    this.resume();
    if (this.#voice && !this.isPlaying) this.play(this.#voice.source, this.#options);
  }

  pause(): void {
    this.#voice?.pause();
  }

  resume(): void {
    this.#voice?.resume();
  }

  stop(): void {
    this.#voice?.stop(FADE_SECONDS);
  }
}

export const music = new Music();
