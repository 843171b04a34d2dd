/** An object with decoded samples. */
export interface Sampled {
  samples: AudioBuffer | null;
  /** The number of voices that play the clip or are paused. */
  voices: number;
}

/**
 * Limits the memory for decoded samples, by releasing those that were used least recently. The files, which are much
 * smaller, are kept and decoded again when they are played.
 */
class SampleRoom {
  /** More is allowed if all clips are playing. */
  megabytes = 60;

  /** In the order of their last use. */
  readonly #clips = new Set<Sampled>();

  get used(): number {
    return [...this.#clips].reduce((sum, { samples }) => sum + megabytesOf(samples), 0);
  }

  noteUse(clip: Sampled): void {
    this.#clips.delete(clip);
    if (clip.samples) this.#clips.add(clip);
    let excess = this.used - this.megabytes;
    for (const other of this.#clips) {
      if (excess <= 0) return;
      if (other === clip || other.voices > 0) continue;
      excess -= megabytesOf(other.samples);
      this.forget(other);
    }
  }

  forget(clip: Sampled): void {
    clip.samples = null;
    this.#clips.delete(clip);
  }
}

const megabytesOf = (samples: AudioBuffer | null) =>
  samples ? (samples.length * samples.numberOfChannels * 4) / 2 ** 20 : 0;

export const sampleRoom = new SampleRoom();
