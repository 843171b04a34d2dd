import { assets } from "#engine/assets";
import { type Clip, music, SOUND, sound } from "#engine/sound";
import { startWhenShown } from "../pages/arrivals";
import { BGM_TYPE, type BgmType, SFX_TYPE, type SfxType } from "./clips";
import { SoundPlayer } from "./sound-player";

const BUNDLE = "audios";

/** Plays the main music and common sounds, which are loaded at start-up. Sounds that aren't loaded are skipped. */
export class AudioMgr extends SoundPlayer<SfxType> {
  static readonly Ins = new AudioMgr();

  readonly #clips = new Map<BgmType | SfxType, Clip>();
  #currBgmType?: BgmType;
  /** False while something else must be heard, for example a video. */
  #bTempOpenMusic = true;

  init(): void {
    this.#preload();
    this.initSwitches();
  }

  /** With `skipRepeat`, music that is already playing isn't restarted. */
  playMusic(type: BgmType, skipRepeat = false): void {
    if (!this.#bTempOpenMusic) return;
    const isSounding = music.isPlaying && music.voice?.clip === this.#clips.get(type);
    if (skipRepeat && isSounding) return;
    startWhenShown(() => {
      this.#currBgmType = type;
      this.replayMusic();
    });
  }

  override replayMusic(): void {
    const clip = this.#currBgmType && this.#clips.get(this.#currBgmType);
    if (clip && this.#bTempOpenMusic && this.getMusicSwitch()) music.play(clip);
  }

  /** Stops an earlier playback of the same sound. */
  playSound(type: SfxType, loop = false): void {
    const clip = this.#clips.get(type);
    if (!clip || !this.getSoundSwitch()) return;
    this.stopEffect(type);
    const start = Symbol(type);
    this.starting.set(type, start);
    startWhenShown(() => {
      if (this.starting.get(type) !== start) return;
      this.starting.delete(type);
      this.voices.set(type, sound.play(clip, { loops: loop ? 0 : 1 }));
    });
  }

  override resumeMusic(): void {
    if (this.#bTempOpenMusic) super.resumeMusic();
  }

  setMusicTempSwitch(on = true): void {
    this.#bTempOpenMusic = on;
    if (on) this.resumeMusic();
    else this.pauseMusic();
  }

  async #preload(): Promise<void> {
    const bundle = await assets.loadBundle(BUNDLE);
    const load = async (folder: string, type: BgmType | SfxType) => {
      const path = `${folder}/${type}`;
      const clip = bundle?.has(SOUND, path) ? await bundle.load(SOUND, path) : null;
      if (clip) this.#clips.set(type, clip);
    };
    for (const type of Object.values(BGM_TYPE)) load("bgm", type);
    for (const type of Object.values(SFX_TYPE)) load("sfx", type);
  }
}
