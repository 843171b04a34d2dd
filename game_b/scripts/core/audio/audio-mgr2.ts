import { assets } from "#engine/assets";
import { type Clip, music, SOUND, sound } from "#engine/sound";
import { clock } from "#engine/time";
import { Logger } from "../logger";
import { SoundPlayer } from "./sound-player";

const addressOf = (path: string) => path.replace("/", "://");

/** Plays clips of any bundle by their path, like "blow/audio/bgm": voices, and what only a scene or a game needs. */
export class AudioMgr2 extends SoundPlayer<string> {
  static readonly Ins = new AudioMgr2();

  #currBgmPath = "";
  /** By path: the latest start that waits for its clip. */
  readonly #starting = new Map<string, symbol>();

  init(): void {
    this.initSwitches();
  }

  /** Unless forced, the tune that was asked for last doesn't begin anew. */
  playMusic(path: string, force = true): void {
    if (!force && path === this.#currBgmPath) return;
    this.#currBgmPath = path;
    this.replayMusic();
  }

  override replayMusic(): void {
    if (this.#currBgmPath && this.getMusicSwitch()) music.play(addressOf(this.#currBgmPath));
  }

  /**
   * Returns the clip's seconds, which pace the text of a line: also with the sound switched off, or when it is stopped.
   * `endCb` runs after one pass. A clip that is missing returns 0 and has no end.
   */
  async playSound(path: string, loop = false, endCb?: () => unknown): Promise<number> {
    this.stopEffect(path);
    const start = Symbol(path);
    this.#starting.set(path, start);
    const clip = await this.loadAudioClip(path).catch(() => null);
    const isWanted = this.#starting.get(path) === start;
    if (isWanted) this.#starting.delete(path);
    if (!clip) {
      Logger.warn(path, "音频没找到");
      return 0;
    }
    if (isWanted && this.getSoundSwitch())
      this.voices.set(path, sound.play(clip, { loops: loop ? 0 : 1, keepsTime: true }));
    if (endCb) clock.after(clip.duration * 1000, endCb);
    return clip.duration;
  }

  /** Also one that hasn't begun yet. */
  override stopEffect(path: string): void {
    this.#starting.delete(path);
    super.stopEffect(path);
  }

  async loadAudioClip(path: string): Promise<Clip> {
    const address = assets.split(addressOf(path));
    const bundle = await assets.loadBundle(address.bundle);
    const clip = bundle?.has(SOUND, address.path) ? await bundle.load(SOUND, address.path) : null;
    if (!clip) throw new Error(`There is no sound "${path}"`);
    return clip;
  }
}
