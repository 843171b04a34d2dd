import { Component, Node, scenes } from "#engine/node";
import { type AudioSource, sound } from "#engine/sound";
import { clock } from "#engine/time";
import { AudioEffectEx } from "../../ui/audio/audio-effect-ex";
import { AudioLastEffect } from "../../ui/audio/audio-last-effect";
import { AudioMusic } from "../../ui/audio/audio-music";
import type { ConfigTable } from "../tables/config-table";
import { Vq } from "../vq";

export interface AudioRow {
  id: number;
  /** Relative to the bundle's folder "audio". Also the row's tag, which several rows may share. */
  path: string;
  /** 0: music, 1: effect, 2: looping effect. */
  type: number;
}

const [MUSIC, EFFECT, LOOP] = [0, 1, 2];
const SILENT = 1e-6;
const MAX_AT_ONCE = 5;

const inFolder = (path: string) => (path.startsWith("audio/") ? path : `audio/${path}`);

/**
 * Plays the sounds of one bundle by id or tag. Volumes and switches are set on the engine's channels, so they also
 * apply to sounds that are played directly with the engine. Settings aren't saved here.
 */
export class VqAudioMgr extends Component {
  static #default: VqAudioMgr | null = null;

  bundle = "resources";
  table: ConfigTable<AudioRow> | null = null;

  readonly music = this.node.addComponent(AudioMusic);
  readonly effect = new AudioEffectEx();
  readonly lastEffect = new AudioLastEffect();

  readonly #playsOfTag = new Map<string, number>();
  readonly #lastPlayTime = new Map<number | string, number>();
  /** Music that was requested while music was off. */
  #waitingMusic: [path: string, bundle: string] | null = null;

  /** The new manager becomes `Vq.audio`. The first one created is the default, and is never removed. */
  static Create(bundle: string, table: ConfigTable<AudioRow> | null = null): Node {
    VqAudioMgr.Destroy();
    const node = new Node(`audio_${bundle}`);
    scenes.keep(node);
    Vq.audio = node.addComponent(VqAudioMgr, { bundle, table });
    VqAudioMgr.#default ??= Vq.audio;
    Vq.audio.init();
    return node;
  }

  /** Stops the current manager, and returns to the default one. */
  static Destroy(): void {
    Vq.audio?.dispose();
    if (Vq.audio !== VqAudioMgr.#default) Vq.audio?.node.destroy();
    Vq.audio = VqAudioMgr.#default;
    Vq.audio?.init();
  }

  get switchMusic(): boolean {
    return Vq.settings.data.isMusicOn;
  }

  set switchMusic(isOn: boolean) {
    Vq.settings.data.isMusicOn = isOn;
    if (isOn) this.music.resume();
    else this.music.pause();
    if (isOn && this.#waitingMusic) this.playBundleMusic(...this.#waitingMusic);
  }

  get switchEffect(): boolean {
    return Vq.settings.data.isSoundOn;
  }

  set switchEffect(isOn: boolean) {
    Vq.settings.data.isSoundOn = isOn;
    sound.effects.muted = !isOn;
    if (isOn) this.lastEffect.resume();
    else this.#pauseEffects();
  }

  /** 0 switches music off, other values switch it on. */
  get volumeMusic(): number {
    return Vq.settings.data.musicVolume;
  }

  set volumeMusic(volume: number) {
    const isOn = volume > SILENT;
    if (isOn !== this.switchMusic) this.switchMusic = isOn;
    sound.music.volume = Vq.settings.data.musicVolume = isOn ? Math.min(1, volume) : 0;
  }

  get volumeEffect(): number {
    return Vq.settings.data.soundVolume;
  }

  set volumeEffect(volume: number) {
    const isOn = volume > SILENT;
    if (isOn !== this.switchEffect) this.switchEffect = isOn;
    sound.effects.volume = Vq.settings.data.soundVolume = isOn ? Math.min(1, volume) : 0;
  }

  /** Applies the saved settings. */
  init(): void {
    const { switchMusic, volumeMusic, switchEffect, volumeEffect } = this;
    Object.assign(this, { switchMusic, volumeMusic, switchEffect, volumeEffect });
  }

  /** Whether the sound table lists this tag. */
  lists(tag: string): boolean {
    return this.#rowsOf(tag).length > 0;
  }

  /**
   * Ignored if the sound was played less than `gap` ms ago. For a loop it returns the source: destroy its node to stop
   * it.
   */
  play(idOrTag: number | string, gap = 50): AudioSource | null {
    if (clock.now - (this.#lastPlayTime.get(idOrTag) ?? -Infinity) < gap) return null;
    const row = typeof idOrTag === "string" ? this.#nextRowOf(idOrTag) : this.table?.data[idOrTag];
    if (!row) return null;
    this.#lastPlayTime.set(idOrTag, clock.now);
    if (row.type === MUSIC) this.playBundleMusic(row.path, this.bundle);
    if (row.type === EFFECT) this.playBundleEffect(row.path, this.bundle);
    return row.type === LOOP ? this.playBundleLoop(row.path, this.bundle) : null;
  }

  playBundleMusic(path: string, bundle = "resources"): void {
    this.#waitingMusic = this.switchMusic ? null : [path, bundle];
    if (this.switchMusic) this.music.load(inFolder(path), bundle);
  }

  playBundleEffect(path: string, bundle = "resources"): void {
    if (this.switchEffect) this.effect.load(inFolder(path), bundle, MAX_AT_ONCE);
  }

  playBundleLoop(path: string, bundle = "resources"): AudioSource | null {
    return this.switchEffect ? this.lastEffect.play(inFolder(path), bundle) : null;
  }

  stopMusic(): void {
    this.music.stop();
  }

  stopEffect(): void {
    this.effect.stop();
    this.lastEffect.stop();
  }

  stopAll(): void {
    this.stopMusic();
    this.stopEffect();
  }

  pauseAll(): void {
    if (this.switchMusic) this.music.pause();
    if (this.switchEffect) this.#pauseEffects();
  }

  resumeAll(): void {
    if (this.switchMusic) this.music.resume();
    if (this.switchEffect) this.lastEffect.resume();
  }

  dispose(): void {
    this.stopAll();
    this.lastEffect.clear();
  }

  /** Stops short effects, since they aren't worth resuming. */
  #pauseEffects(): void {
    this.effect.stop();
    this.lastEffect.pause();
  }

  /** Cycles through the rows that share a tag. */
  #nextRowOf(tag: string): AudioRow | undefined {
    const rows = this.#rowsOf(tag);
    if (rows.length === 0) console.error(`音效${tag}不存在`);
    const plays = this.#playsOfTag.get(tag) ?? 0;
    this.#playsOfTag.set(tag, plays + 1);
    return rows[plays % rows.length];
  }

  #rowsOf(tag: string): AudioRow[] {
    return this.table?.dataList.filter(({ path }) => path === tag) ?? [];
  }
}
