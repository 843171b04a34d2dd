import { Node } from "#engine/node";
import { AudioSource, SOUND } from "#engine/sound";
import { Vq } from "../../framework/vq";

/** Looping effects. Each has its own node, and stops when that is destroyed. */
export class AudioLastEffect {
  readonly effects = new Set<AudioSource>();
  readonly #paused = new Set<AudioSource>();

  /** Returns immediately; the source starts when its clip has loaded. */
  play(path: string, bundle: string): AudioSource {
    const node = new Node("last_afx");
    const source = node.addComponent(AudioSource, { loop: true });
    this.effects.add(source);
    node.once("destroyed", () => {
      this.effects.delete(source);
      this.#paused.delete(source);
    });
    Vq.res.load(path, bundle, SOUND, null, (clip) => {
      source.clip = clip;
      if (node.active && !this.#paused.has(source)) source.play();
    });
    return source;
  }

  /** Pauses all loops, including those that are still loading. */
  pause(): void {
    for (const source of this.effects) {
      if (source.playing || !source.clip) this.#paused.add(source);
      source.pause();
    }
  }

  resume(): void {
    for (const source of this.#paused) source.play();
    this.#paused.clear();
  }

  stop(): void {
    for (const source of this.effects) source.stop();
    this.#paused.clear();
  }

  clear(): void {
    for (const { node } of this.effects) node.destroy();
  }
}
