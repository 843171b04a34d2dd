import { assets } from "#engine/assets";
import { type Clip, music, SOUND, sound } from "#engine/sound";
import { clock } from "#engine/time";
import { Logger } from "../logger";
import { startWhenShown } from "../pages/arrivals";
import { SoundPlayer } from "./sound-player";

const addressOf = (path: string) => path.replace("/", "://");

/** Plays sounds of any bundle by path, like "blow/audio/bgm": voices, and sounds that only one scene needs. */
export class AudioMgr2 extends SoundPlayer<string> {
  static readonly Ins = new AudioMgr2();

  #currBgmPath = "";

  init(): void {
    this.initSwitches();
  }

  /** With `force` false, music that is already playing isn't restarted. */
  playMusic(path: string, force = true): void {
    if (!force && path === this.#currBgmPath) return;
    startWhenShown(() => {
      this.#currBgmPath = path;
      this.replayMusic();
    });
  }

  override replayMusic(): void {
    if (this.#currBgmPath && this.getMusicSwitch()) music.play(addressOf(this.#currBgmPath));
  }

  /**
   * Returns the duration in seconds, from which the speed of a line's text is computed; also if sound is off, or was
   * stopped. `endCb` is called after one pass. If the file is missing it returns 0, and `endCb` isn't called.
   */
  async playSound(path: string, loop = false, endCb?: () => unknown): Promise<number> {
    this.stopEffect(path);
    const start = Symbol(path);
    this.starting.set(path, start);
    const shown = new Promise<void>(startWhenShown);
    const clip = await this.loadAudioClip(path).catch(() => null);
    await shown;
    const isWanted = this.starting.get(path) === start;
    if (isWanted) this.starting.delete(path);
    if (!clip) {
      Logger.warn(path, "音频没找到");
      return 0;
    }
    if (isWanted && this.getSoundSwitch())
      this.voices.set(path, sound.play(clip, { loops: loop ? 0 : 1, keepsTime: true }));
    if (endCb) clock.after(clip.duration * 1000, endCb);
    return clip.duration;
  }

  async loadAudioClip(path: string): Promise<Clip> {
    const address = assets.split(addressOf(path));
    const bundle = await assets.loadBundle(address.bundle);
    const clip = bundle?.has(SOUND, address.path) ? await bundle.load(SOUND, address.path) : null;
    if (!clip) throw new Error(`There is no sound "${path}"`);
    return clip;
  }
}
