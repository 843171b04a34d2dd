import type { Channel } from "./channel";
import type { Clip } from "./clip";
import { glide, speaker } from "./speaker";

interface Playing {
  /** The position in the clip, in seconds. */
  from: number;
  /** The remaining duration including all repetitions, in seconds. */
  left: number;
  volume: number;
  speed: number;
}

/** Plays the samples of a clip, starting immediately. */
export class Output {
  readonly #source: AudioBufferSourceNode;
  readonly #gain: GainNode;

  constructor(clip: Clip, channel: Channel, { from, left, volume, speed }: Playing) {
    const context = speaker.context!;
    const turns = {
      loop: from + left > clip.duration + 1e-6,
      loopStart: clip.start,
      loopEnd: clip.start + clip.duration,
    };
    this.#source = new AudioBufferSourceNode(context, { buffer: clip.samples, playbackRate: speed, ...turns });
    this.#gain = new GainNode(context, { gain: volume });
    this.#source.connect(this.#gain).connect(channel.inlet);
    this.#source.onended = () => this.#gain.disconnect();
    this.#source.start(0, clip.start + from, Number.isFinite(left) ? left : undefined);
  }

  glideVolume(volume: number, seconds: number): void {
    glide(this.#gain.gain, volume, seconds);
  }

  glideSpeed(speed: number, seconds: number): void {
    glide(this.#source.playbackRate, speed, seconds);
  }

  fadeOut(seconds: number): void {
    this.glideVolume(0, seconds);
    this.#source.stop(this.#source.context.currentTime + seconds * 2);
  }
}
