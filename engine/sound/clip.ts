import { AssetKind, download, firstScreen, type SoundEntry } from "../assets";
import { type Sampled, sampleRoom } from "./sample-room";

/** Seconds of silence that the encoder puts before every file. */
const LEAD = 0.025;
const SAMPLE_RATE = 44100;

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
    this.#file = new Promise<void>((go) => firstScreen.after(go)).then(async () =>
      typeof OfflineAudioContext === "undefined" ? null : (await download(url)).arrayBuffer(),
    );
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

export const SOUND = new AssetKind<Clip, SoundEntry>("sound", {
  make: (entry, { bundle, path }) => new Clip(path, entry, bundle.urlOf(entry.file)),
  release: (clip) => sampleRoom.forget(clip),
});
