import { AssetKind, download, firstScreen, RANK, type SoundEntry } from "../assets";
import { type Sampled, sampleRoom } from "./sample-room";

/** Seconds of silence that the encoder puts before every file. */
const LEAD = 0.025;
const SAMPLE_RATE = 44100;
/** Seconds from which a sound is music, whose file may be larger than all others together. */
const MUSIC = 20;

/** A sound whose length is known at once. Its samples arrive in the background, so that it delays nothing. */
export class Clip implements Sampled {
  /** Seconds. */
  readonly duration: number;
  /** Where in the samples the sound begins. */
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
    // A line that comes late loses its first words.
    const rank = isSpeech ? RANK.speech : seconds < MUSIC ? RANK.rest : RANK.music;
    this.#file = new Promise((take) => firstScreen.after(() => take(fileAt(url)), rank));
    this.arrive();
  }

  /** Settles when the samples are there, or have failed to come. Those that had to make room are decoded again. */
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
    // This kind of context decodes without a touch, and takes the bytes away.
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
