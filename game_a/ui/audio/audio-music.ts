import { Component } from "#engine/node";
import { AudioSource, type Clip, SOUND } from "#engine/sound";
import { Vq } from "../../framework/vq";

/** Emitted on `Vq.message`, with the player, whenever new music has loaded. */
export const event_bgm_loaded = "vq.__event_bgm_loaded__";

interface Tune {
  path: string;
  bundle: string;
}

const isSame = (tune: Tune | null, other: Tune) => tune?.path === other.path && tune.bundle === other.bundle;

/** Plays one piece of music at a time, looped. The old one continues until the new one has loaded. */
export class AudioMusic extends Component {
  readonly source = this.node.addComponent(AudioSource, { loop: true, channel: "music" });

  #current: Tune | null = null;
  #loading: Tune | null = null;
  #isPaused = false;

  /** Position in the music, from 0 to 1. */
  get progress(): number {
    const { currentTime, duration } = this.source;
    return duration > 0 ? currentTime / duration : 0;
  }

  set progress(share: number) {
    this.source.currentTime = share * this.source.duration;
  }

  load(path: string, bundle: string): void {
    const tune = { path, bundle };
    if (isSame(this.#loading ?? this.#current, tune)) return;
    this.#loading = tune;
    Vq.res.load(path, bundle, SOUND, null, (clip) => this.#onArrived(tune, clip));
  }

  pause(): void {
    this.#isPaused = true;
    this.source.pause();
  }

  resume(): void {
    this.#isPaused = false;
    if (!this.source.playing) this.source.play();
  }

  /** Also cancels music that is still loading. */
  stop(): void {
    this.#loading = null;
    this.#isPaused = false;
    this.#unload();
  }

  #onArrived(tune: Tune, clip: Clip | null): void {
    if (!isSame(this.#loading, tune)) {
      if (!isSame(this.#current, tune)) Vq.res.release(tune.path, tune.bundle);
      return;
    }
    this.#loading = null;
    if (isSame(this.#current, tune)) return;
    this.#unload();
    if (!clip) return;
    this.#current = tune;
    this.source.clip = clip;
    Vq.message.dispatchEvent(event_bgm_loaded, this);
    if (!this.#isPaused) this.source.play();
  }

  #unload(): void {
    this.source.stop();
    this.source.clip = null;
    if (this.#current) Vq.res.release(this.#current.path, this.#current.bundle);
    this.#current = null;
  }
}
