import { Component, type Node } from "../../node";
import { Scene3D } from "../scene/scene";
import type { Effect } from "./effect";
import { Swarm } from "./swarm";

/** Throws an effect from its node. What is in the air belongs to the scene and outlives the emitter. */
export class Particles extends Component {
  static override stored = ["effect", "playsOnEnable"];

  effect: Effect | null = null;
  playsOnEnable = false;

  #secondsLeft = 0;
  #owed = 0;
  /** An emitter that has nothing to throw isn't called at all. */
  #isBusy = false;

  /** Plays every emitter at and below a node. */
  static play(root: Node): void {
    for (const particles of root.getComponentsInChildren(Particles)) particles.play();
  }

  static stop(root: Node): void {
    for (const particles of root.getComponentsInChildren(Particles)) particles.stop();
  }

  get isPlaying(): boolean {
    return this.#secondsLeft > 0;
  }

  play(): void {
    const { burst = 0, rate = 0, seconds = Infinity } = this.effect ?? {};
    this.#secondsLeft = rate > 0 ? seconds : 0;
    // The burst waits for the next tick: a caller may well place the node after playing it.
    this.#owed = burst;
    if (!this.#isBusy) this.schedule(this.#throwWhatIsOwed);
    this.#isBusy = true;
  }

  /** Those in the air fly on. */
  stop(): void {
    this.#secondsLeft = this.#owed = 0;
  }

  /** So many from where the node stands now, playing or not. */
  emit(count: number): void {
    const scene = Scene3D.of(this.node);
    if (scene && this.effect) Swarm.of(scene, this.effect).spawn(this.node, count);
  }

  override onEnable(): void {
    if (this.playsOnEnable) this.play();
  }

  #throwWhatIsOwed(dt: number): void {
    const seconds = Math.min(dt, this.#secondsLeft);
    this.#secondsLeft -= seconds;
    this.#owed += seconds * (this.effect?.rate ?? 0);
    if (this.#owed >= 1) this.emit(Math.floor(this.#owed));
    this.#owed %= 1;
    this.#isBusy = this.isPlaying;
    if (!this.#isBusy) this.unschedule(this.#throwWhatIsOwed);
  }
}
