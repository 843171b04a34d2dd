import { glide, speaker } from "./speaker";

/** In seconds. */
const STEPS_BACK = 0.15;
const RETURNS = 0.6;

/** A volume and a mute switch for several voices. Changes have an immediate effect. */
export class Channel {
  #volume = 1;
  #muted = false;
  #isBehind = false;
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

  /** Halves the volume while speech is playing. */
  stayBehind(isBehind: boolean): void {
    if (isBehind === this.#isBehind) return;
    this.#isBehind = isBehind;
    this.#apply(isBehind ? STEPS_BACK : RETURNS);
  }

  /** Only available when the speaker is unlocked. */
  get inlet(): AudioNode {
    if (this.#gain) return this.#gain;
    const context = speaker.context!;
    this.#gain = new GainNode(context, { gain: this.#level });
    this.#gain.connect(this.into?.inlet ?? context.destination);
    return this.#gain;
  }

  /** Silences all that was started before. */
  cut(): void {
    this.#gain?.disconnect();
    this.#gain = undefined;
  }

  get #level(): number {
    if (this.#muted) return 0;
    return this.#isBehind ? this.#volume / 2 : this.#volume;
  }

  #apply(seconds = 0.02): void {
    if (this.#gain) glide(this.#gain.gain, this.#level, seconds);
  }
}

const all = new Channel();

export const channels = { all, music: new Channel(all), effects: new Channel(all) };
