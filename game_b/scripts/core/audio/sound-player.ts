import { music, sound, type Voice } from "#engine/sound";
import { clock } from "#engine/time";
import { StorageMgr } from "../save/storage-mgr";

const KEY_BOOL = {
  music: { k: "musicSwitch", v: true },
  sound: { k: "soundSwitch", v: true },
  shake: { k: "shakeSwitch", v: true },
};

type Switch = keyof typeof KEY_BOOL;

/** The player's settings, which all sound managers share. */
const isOn: Record<Switch, boolean> = { music: true, sound: true, shake: true };

function init(name: Switch): void {
  isOn[name] = StorageMgr.readBool(KEY_BOOL[name]);
}

function turn(name: Switch): void {
  isOn[name] = !isOn[name];
  StorageMgr.writeBool(KEY_BOOL[name], isOn[name]);
}

/** The common part of both sound managers: settings, the single music channel, and the playing sounds by name. */
export abstract class SoundPlayer<Name extends string> {
  /** The latest playback for each name. */
  protected readonly voices = new Map<Name, Voice>();
  /** For each name, identifies the latest call whose sound hasn't started yet. */
  protected readonly starting = new Map<Name, symbol>();

  abstract replayMusic(): void;

  initMusicSwitch(): void {
    init("music");
  }

  initSoundSwitch(): void {
    init("sound");
  }

  initShakeSwitch(): void {
    init("shake");
  }

  getMusicSwitch(): boolean {
    return isOn.music;
  }

  getSoundSwitch(): boolean {
    return isOn.sound;
  }

  getShakeSwitch(): boolean {
    return isOn.shake;
  }

  setMusicSwitch(): void {
    turn("music");
    if (isOn.music) this.replayMusic();
    else this.stopMusic();
  }

  setSoundSwitch(): void {
    turn("sound");
    if (!isOn.sound) sound.stop();
  }

  setShakeSwitch(): void {
    turn("shake");
  }

  /** Resets the settings. Music that was off only starts when it is next requested. */
  clearSwitch(): void {
    for (const key of Object.values(KEY_BOOL)) StorageMgr.writeBool(key, key.v);
    this.initSwitches();
  }

  pauseMusic(): void {
    music.pause();
  }

  resumeMusic(): void {
    if (isOn.music) music.resume();
  }

  stopMusic(): void {
    music.stop();
  }

  /** Also cancels a sound that hasn't started yet. */
  stopEffect(name: Name): void {
    this.starting.delete(name);
    this.voices.get(name)?.stop();
    this.voices.delete(name);
  }

  /** After a delay in seconds, stops all sounds that are playing then, whoever started them. */
  stopEffects(delay = 0): void {
    if (delay > 0) clock.after(delay * 1000, () => sound.hush());
    else sound.hush();
  }

  protected initSwitches(): void {
    this.initMusicSwitch();
    this.initSoundSwitch();
    this.initShakeSwitch();
  }
}
