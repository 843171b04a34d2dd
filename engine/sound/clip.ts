import { AssetKind, download, firstScreen, RANK, type SoundEntry } from "../assets";
import { type Sampled, sampleRoom } from "./sample-room";

/** The silence that the encoder adds at the start of each file, in seconds. */
const LEAD = 0.025;
const SAMPLE_RATE = 44100;
/**
 * Clips of at least this duration in seconds are considered music. Their files may be larger than all others together.
 */
const MUSIC = 20;

/** A sound. Its duration is known immediately, while its samples are loaded in the background. */
export class Clip implements Sampled {
  /** In seconds. */
  readonly duration: number;
  /** The position in the samples at which the sound starts, in seconds. */
  readonly start: number;
  readonly isSpeech: boolean;
  samples: AudioBuffer | null = null;
  voices = 0;

  readonly #file: Promise<ArrayBuffer | null>;
  #decoding: Promise<void> | null = null;

  constructor(
    readonly name: string,
    { seconds, loop, isSpeech = false }: SoundEntry,
    url: string,
  ) {
    this.duration = seconds;
    this.isSpeech = isSpeech;
    this.start = loop?.start ?? LEAD;
    // Speech comes first, because its first words would be missing if it was late.
    const rank = isSpeech ? RANK.speech : seconds < MUSIC ? RANK.rest : RANK.music;
    this.#file = new Promise((take) => firstScreen.after(() => take(fileAt(url)), rank));
    this.arrive();
  }

  /**
   * Resolves when the samples are available or loading has failed. Samples that were released to save memory are
   * decoded again.
   */
  arrive(): Promise<void> {
    if (this.samples) sampleRoom.noteUse(this);
    else
      this.#decoding ??= this.#decode()
        .catch((error) => console.error(`Can't load sound "${this.name}": ${error?.message}`))
        .finally(() => {
          this.#decoding = null;
        });
    return this.#decoding ?? Promise.resolve();
  }

  async #decode(): Promise<void> {
    const file = await this.#file;
    if (!file) return;
    // This type of context can decode before the first touch. It takes ownership of the bytes, so they are copied.
    this.samples = await new OfflineAudioContext(1, 1, SAMPLE_RATE).decodeAudioData(file.slice(0));
    sampleRoom.noteUse(this);
  }
}

const fileAt = async (url: string) =>
  typeof OfflineAudioContext === "undefined" ? null : (await download(url)).arrayBuffer();

export const SOUND = new AssetKind<Clip, SoundEntry>("sound", {
  make: (entry, { bundle, path }) => new Clip(path, entry, bundle.urlOf(entry.file)),
  release: (clip) => sampleRoom.forget(clip),
});
