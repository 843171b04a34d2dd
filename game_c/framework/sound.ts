/*
 * Maps configured names to sound files and keeps the mute settings of effects and music in local
 * storage. `init` must run after the platform has been created: it restores the settings and
 * subscribes to the store and the platform. The event for a shown rewarded video stops all sound;
 * the one for its completion resumes the music, as does showing the app.
 */
import { page } from "#engine/page";
import { music, sound, type Voice } from "#engine/sound";
import { getLocalItem, setLocalItem } from "./local-items";
import { FwEvent } from "./names";
import { PlatformFactory } from "./platform/platform-factory";
import { VmStore } from "./store/vm-store";

export type SoundConf = Record<string, { url: string; type: "music" | "effect" }>;

const [SOUND_KEY, MUSIC_KEY] = ["SOUND_MUTED", "MUSIC_MUTED"];
/**
 * Any stored value other than 1, or none at all, leaves the sound on.
 */
const [MUTED, HEARD] = ["1", "2"];

/** Plays music and effects by name. Unknown names are ignored. */
export class Sound {
  static readonly I = new Sound();

  config: SoundConf = {};

  init(config: SoundConf): void {
    this.config = config;
    // Set directly rather than through the setters, which would write the settings back and could
    // start the music.
    sound.effects.muted = getLocalItem(SOUND_KEY) === MUTED;
    sound.music.muted = getLocalItem(MUSIC_KEY) === MUTED;
    page.setGlobal("Sound", this);
    VmStore.I.on(FwEvent.RewardedVideoAdShow, this, this.stopAll);
    VmStore.I.on(FwEvent.RewardedVideoAdComplete, this, this.playDefaultMusic);
    PlatformFactory.I.platform.onShow(() => this.playDefaultMusic());
  }

  get soundMuted(): boolean {
    return sound.effects.muted;
  }

  set soundMuted(muted: boolean) {
    sound.effects.muted = muted;
    remember(SOUND_KEY, muted);
  }

  get musicMuted(): boolean {
    return sound.music.muted;
  }

  set musicMuted(muted: boolean) {
    sound.music.muted = muted;
    remember(MUSIC_KEY, muted);
    if (!muted) this.playDefaultMusic();
  }

  get muted(): boolean {
    return sound.all.muted;
  }

  set muted(muted: boolean) {
    sound.all.muted = muted;
    // There is no key for the common setting. Both are written, so that `init` can restore each
    // channel by itself.
    remember(SOUND_KEY, muted);
    remember(MUSIC_KEY, muted);
  }

  /** Resumes the last music, if any. */
  playDefaultMusic(): void {
    music.playAgain();
  }

  /** 0 loops endlessly. */
  playMusic(name: string, loops = 0): void {
    if (this.config[name]) music.play(this.config[name].url, { loops });
  }

  playSound(name: string, loops = 1, onEnd?: () => unknown): Voice | undefined {
    return this.config[name] && sound.play(this.config[name].url, { loops, onEnd });
  }

  stopMusic(): void {
    music.stop();
  }

  stopSound(name: string): void {
    if (this.config[name]) sound.stop(this.config[name].url);
  }

  /**
   * The last music is still remembered after this, so `playDefaultMusic` can resume it.
   */
  stopAll(): void {
    sound.stop();
    music.stop();
  }
}

function remember(key: string, muted: boolean): void {
  setLocalItem(key, muted ? MUTED : HEARD);
}
