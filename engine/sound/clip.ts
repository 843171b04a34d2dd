import { AssetKind, download, firstScreen, RANK, type SoundEntry } from "../assets";
import { clock } from "../time";
import { type Sampled, sampleRoom } from "./sample-room";

/** The silence that the encoder adds at the start of each file, in seconds. */
const LEAD = 0.025;
const SAMPLE_RATE = 44100;
/**
 * Clips of at least this duration in seconds are considered music. Their files may be larger than all others together.
 */
const MUSIC = 20;
const RETRY_MS = 5000;

/** A sound. Its duration is known immediately, while its samples are loaded in the background. */
export class Clip implements Sampled {
  /** In seconds. */
  readonly duration: number;
  /** The position in the samples at which the sound starts, in seconds. */
  readonly start: number;
  readonly isSpeech: boolean;
  samples: AudioBuffer | null = null;
  voices = 0;

  readonly #rank: number;
  #file: Promise<ArrayBuffer> | null = null;
  #loading: Promise<void> | null = null;
  #hurry: (() => void) | null = null;

  constructor(
    readonly name: string,
    { seconds, loop, isSpeech = false }: SoundEntry,
    private readonly url: string,
  ) {
    this.duration = seconds;
    this.isSpeech = isSpeech;
    this.start = loop?.start ?? LEAD;
    // Speech comes first, because its first words would be missing if it was late.
    this.#rank = isSpeech ? RANK.speech : seconds < MUSIC ? RANK.sound : RANK.music;
    this.arrive();
  }

  /**
   * Resolves when the samples are available, or when loading has failed and no voice plays the clip. Samples that were
   * released to save memory are decoded again.
   */
  arrive(): Promise<void> {
    if (this.samples) sampleRoom.noteUse(this);
    else
      this.#loading ??= this.#load().finally(() => {
        this.#loading = null;
      });
    // A sound that should be heard now doesn't wait for its turn. Music does, since it would delay everything else.
    if (this.voices > 0 && !firstScreen.isAwaited && this.#rank !== RANK.music) this.#hurry?.();
    return this.#loading ?? Promise.resolve();
  }

  /** If it fails, it tries again as long as a voice plays the clip. */
  async #load(): Promise<void> {
    if (typeof OfflineAudioContext === "undefined") return;
    await new Promise<void>((go) => {
      this.#hurry = go;
      const fetch = () => {
        go();
        return this.#fetch();
      };
      firstScreen.after(fetch, this.#rank);
    });
    while (!(await this.#decode()) && this.voices > 0) await clock.sleep(RETRY_MS);
  }

  #fetch(): Promise<ArrayBuffer> {
    this.#file ??= download(this.url, { isSpare: true })
      .then((response) => response.arrayBuffer())
      .catch((error) => {
        this.#file = null;
        throw error;
      });
    return this.#file;
  }

  async #decode(): Promise<boolean> {
    try {
      const file = await this.#fetch();
      // This type of context can decode before the first touch. It takes ownership of the bytes, so they are copied.
      this.samples = await new OfflineAudioContext(1, 1, SAMPLE_RATE).decodeAudioData(file.slice(0));
      sampleRoom.noteUse(this);
      return true;
    } catch (error) {
      console.error(`Can't load sound "${this.name}": ${(error as Error | null)?.message}`);
      return false;
    }
  }
}

export const SOUND = new AssetKind<Clip, SoundEntry>("sound", {
  make: (entry, { bundle, path }) => new Clip(path, entry, bundle.urlOf(entry.file)),
  release: (clip) => sampleRoom.forget(clip),
});
