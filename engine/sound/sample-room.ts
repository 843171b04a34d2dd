/** What holds decoded samples. */
export interface Sampled {
  samples: AudioBuffer | null;
  /** Voices that play it now, or are paused in it. */
  voices: number;
}

/**
 * Keeps the decoded samples of all clips within a share of memory: those played longest ago leave it first. Their files
 * stay, much smaller, and are decoded again for the next voice.
 */
class SampleRoom {
  /** Clips that are being played stay, even if they need more. */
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
