import { assets } from "../assets";
import { Emitter } from "../events";
import { page } from "../page";
import { clock, type PageTimer } from "../time";
import { type Channel, channels } from "./channel";
import { Clip, SOUND } from "./clip";
import { Output } from "./output";
import { speaker } from "./speaker";

/** A clip or its address. */
export type Playable = Clip | string;

export interface VoiceOptions {
  /** How often the clip is played. 0 repeats it forever. */
  loops?: number;
  volume?: number;
  speed?: number;
  /** The position in the clip at which it starts, in seconds. */
  offset?: number;
  /** If the samples are loaded too late, the start is skipped, so that speech ends together with its text. */
  keepsTime?: boolean;
  /** Called after the last repetition, or if the clip can't be loaded, but not by `stop`. */
  onEnd?: () => unknown;
}

/** The duration of fades that prevent clicks, in seconds. */
const CUT = 0.015;

/** All voices that are playing or paused. `held` pauses all of them, and so does the background. */
export const choir = Object.assign(new Emitter<{ started: [clip: Clip] }>(), { voices: new Set<Voice>(), held: false });

speaker.on("unlocked", () => {
  for (const voice of choir.voices) if (voice.isEndless || voice.channel === channels.music) voice.beginAnew();
});

// What nobody has heard meanwhile would now be heard all at once, and speech under the next line.
speaker.on("restarted", () => {
  for (const channel of Object.values(channels)) channel.cut();
  for (const voice of choir.voices) voice.catchUp();
});

for (const change of ["hidden", "shown"] as const)
  page.on(change, () => {
    for (const voice of choir.voices) voice.refresh();
  });

/**
 * Plays a clip once or repeatedly. Its time is measured by `clock`, so it also ends if the browser doesn't allow
 * sounds.
 */
export class Voice {
  clip: Clip | null = null;

  #volume: number;
  #speed: number;
  #paused = false;
  /** The duration that was played until `#since`, in seconds, including all repetitions. */
  #played = 0;
  #since?: number;
  #end?: PageTimer;
  #output?: Output;

  constructor(
    readonly source: Playable,
    readonly channel: Channel,
    private readonly options: VoiceOptions = {},
  ) {
    this.#volume = options.volume ?? 1;
    this.#speed = options.speed ?? 1;
    choir.voices.add(this);
    if (source instanceof Clip) this.#take(source);
    else this.#fetch(source);
  }

  get isEndless(): boolean {
    return this.options.loops === 0;
  }

  get isPlaying(): boolean {
    return choir.voices.has(this) && !this.#paused;
  }

  get duration(): number {
    return this.clip?.duration ?? 0;
  }

  /** The position in the clip, in seconds. */
  get position(): number {
    return this.duration > 0 ? this.#playedByNow % this.duration : 0;
  }

  set position(seconds: number) {
    this.#rest();
    this.#played = seconds;
    this.refresh();
  }

  get volume(): number {
    return this.#volume;
  }

  set volume(volume: number) {
    this.glideVolume(volume, CUT);
  }

  glideVolume(volume: number, seconds: number): void {
    this.#volume = volume;
    this.#output?.glideVolume(volume, seconds);
  }

  /** Changes the speed gradually, for example that of a saw under load. */
  glideSpeed(speed: number, seconds: number): void {
    if (this.#since !== undefined) this.#count(speed);
    this.#speed = speed;
    this.#output?.glideSpeed(speed, seconds);
  }

  pause(): void {
    this.#paused = true;
    this.refresh();
  }

  resume(): void {
    this.#paused = false;
    this.refresh();
  }

  /** Also works while the clip is being loaded: it will not start then. */
  stop(fadeSeconds = CUT): void {
    if (choir.voices.delete(this) && this.clip) this.clip.voices--;
    this.#rest(fadeSeconds);
  }

  beginAnew(): void {
    this.position = this.options.offset ?? 0;
  }

  /** Starts the output anew, at the position at which it should be by now. */
  catchUp(): void {
    this.#rest();
    this.refresh();
  }

  /** Starts or pauses the output, depending on its own state, `choir.held` and the page. */
  refresh(): void {
    const { clip } = this;
    if (!clip || !this.isPlaying || choir.held || page.isHidden) {
      this.#rest();
      return;
    }
    if (this.#since !== undefined) return;
    this.#count(this.#speed);
    if (!clip.samples || !speaker.context || this.#left <= 0) return;
    const playing = { from: this.position, left: this.#left, volume: this.#volume, speed: this.#speed };
    this.#output = new Output(clip, this.channel, playing);
  }

  get #playedByNow(): number {
    return this.#played + (this.#since === undefined ? 0 : ((clock.now - this.#since) / 1000) * this.#speed);
  }

  get #left(): number {
    return this.isEndless ? Infinity : (this.options.loops ?? 1) * this.duration - this.#played;
  }

  #fetch(address: string): void {
    const clip = assets.get(SOUND, address);
    if (clip) this.#take(clip);
    else assets.load(SOUND, address).then((loaded) => (loaded ? this.#take(loaded) : this.#finish()));
  }

  #take(clip: Clip): void {
    if (!choir.voices.has(this)) return;
    this.clip = clip;
    clip.voices++;
    const isLate = !clip.samples;
    const arrived = clip.arrive();
    this.beginAnew();
    choir.emit("started", clip);
    if (isLate) arrived.then(() => clip.samples && speaker.context && this.#joinIn());
  }

  #joinIn(): void {
    if (this.options.keepsTime) this.catchUp();
    else this.beginAnew();
  }

  #count(speed: number): void {
    this.#makeRoom();
    this.#played = this.#playedByNow;
    this.#since = clock.now;
    clock.cancel(this.#end);
    this.#end = clock.after((this.#left / speed) * 1000, () => this.#finish());
  }

  /** Music is quieter while speech is playing. */
  #makeRoom(): void {
    if (!this.clip?.isSpeech) return;
    const isSpeaking = (voice: Voice) => voice.clip?.isSpeech && voice.isPlaying;
    channels.music.stayBehind(!choir.held && [...choir.voices].some(isSpeaking));
  }

  #rest(fadeSeconds = CUT): void {
    this.#makeRoom();
    this.#played = this.#playedByNow;
    this.#since = undefined;
    clock.cancel(this.#end);
    this.#output?.fadeOut(fadeSeconds);
    this.#output = undefined;
  }

  #finish(): unknown {
    if (!choir.voices.has(this)) return;
    // The output is slightly behind the clock. It ends by itself, without a fade.
    this.#output = undefined;
    this.stop();
    return this.options.onEnd?.();
  }
}
