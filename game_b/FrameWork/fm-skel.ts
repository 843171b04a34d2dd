/*
 * Stands between a skeleton and the code that uses it. Loading installs one handler on the
 * Skeleton of the same node; each event then goes to the listeners registered under its name,
 * after a "sound" event has played its sound.
 */
import { guard } from "#engine/events";
import { Skeleton, type SkeletonEvent } from "#engine/figures";
import { Component } from "#engine/node";
import { SoundMgr } from "./sound-mgr";

type Listener = (animation: string, event: string) => unknown;

/** Plays the sounds of a skeleton's animations, and forwards its events. */
export class FMSkel extends Component {
  static override requires = [Skeleton];

  arrayEvent: { name: string; listener: Listener }[] = [];
  /**
   * Read while the component is constructed, so the Skeleton must already be on the node.
   */
  readonly #skeleton = this.node.getComponent(Skeleton)!;

  override onLoad(): void {
    this.initView_vabri();
  }

  initView_vabri(): void {
    this.#skeleton.onEvent = this.#tell;
  }

  onEvent(name: string, listener: Listener): void {
    this.arrayEvent.push({ name, listener });
  }

  /**
   * Replaces the array instead of emptying it, so a dispatch that is under way still reaches the
   * old listeners.
   */
  removeEventAll(): void {
    this.arrayEvent = [];
  }

  animation(): string {
    return this.#skeleton.animation;
  }

  setTimeScale(scale: number): void {
    this.#skeleton.timeScale = scale;
  }

  setAnimation(name: string, loop = false, _track = 0): void {
    this.#skeleton.play(name, loop);
  }

  setMix(from: string, to: string, duration: number): void {
    this.#skeleton.setFade(from, to, duration);
  }

  setSkin(name: string): void {
    this.#skeleton.skin = name;
  }

  /**
   * An arrow function, because the skeleton gets it as a bare callback and `this` must stay bound.
   */
  #tell = ({ name, text, animation }: SkeletonEvent) => {
    if (name === "sound") SoundMgr.playSkelSound_vabri(text, animation);
    for (const event of this.arrayEvent) if (event.name === name) guard(event.listener, null, animation, name);
  };
}
