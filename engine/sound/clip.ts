import { AssetKind, download, firstScreen, type SoundEntry } from "../assets";

/** Seconds of silence that the encoder puts before every file. */
const LEAD = 0.025;
const SAMPLE_RATE = 44100;

/** A sound whose length is known at once. Its samples arrive in the background, so that it delays nothing. */
export class Clip {
  /** Seconds. */
  readonly duration: number;
  /** Where in the samples the sound begins. */
  readonly start: number;
  samples: AudioBuffer | null = null;
  /** Settles when the samples have come, or have failed to. */
  readonly arrived: Promise<void>;

  constructor(
    readonly name: string,
    { seconds, loop }: SoundEntry,
    url: string,
  ) {
    this.duration = seconds;
    this.start = loop?.start ?? LEAD;
    this.arrived = new Promise<void>((go) => firstScreen.after(go))
      .then(() => this.#fetch(url))
      .catch((error) => console.error(`Can't load sound "${name}": ${error?.message}`));
  }

  async #fetch(url: string): Promise<void> {
    if (typeof OfflineAudioContext === "undefined") return;
    const bytes = await (await download(url)).arrayBuffer();
    // This kind of context decodes without a touch.
    this.samples = await new OfflineAudioContext(1, 1, SAMPLE_RATE).decodeAudioData(bytes);
  }
}

export const SOUND = new AssetKind<Clip, SoundEntry>("sound", {
  make: (entry, { bundle, path }) => new Clip(path, entry, bundle.urlOf(entry.file)),
});
