import { glide, speaker } from "./speaker";

/** A volume and a mute switch that many voices pass through. Both apply at once. */
export class Channel {
  #volume = 1;
  #muted = false;
  #gain?: GainNode;

  constructor(private readonly into?: Channel) {}

  get volume(): number {
    return this.#volume;
  }

  set volume(volume: number) {
    this.#volume = volume;
    this.#apply();
  }

  get muted(): boolean {
    return this.#muted;
  }

  set muted(muted: boolean) {
    this.#muted = muted;
    this.#apply();
  }

  /** Only once the speaker is unlocked. */
  get inlet(): AudioNode {
    if (this.#gain) return this.#gain;
    const context = speaker.context!;
    this.#gain = new GainNode(context, { gain: this.#level });
    this.#gain.connect(this.into?.inlet ?? context.destination);
    return this.#gain;
  }

  get #level(): number {
    return this.#muted ? 0 : this.#volume;
  }

  #apply(): void {
    if (this.#gain) glide(this.#gain.gain, this.#level, 0.02);
  }
}

const all = new Channel();

export const channels = { all, music: new Channel(all), effects: new Channel(all) };
