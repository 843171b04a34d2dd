import { Component, type Node, registerComponent } from "../../node";
import { Scene3D } from "../scene/scene";
import type { Effect } from "./effect";
import { Swarm, within } from "./swarm";

/** Throws an effect from its node. What is in the air belongs to the scene and outlives the emitter. */
export class Particles extends Component {
  static override stored = ["effect", "playsOnEnable"];

  effect: Effect | null = null;
  playsOnEnable = false;

  #wait = 0;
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

  /** From `play` until the last is gone; Infinity where only `stop` ends it. */
  get seconds(): number {
    const { delay = 0, rate = 0, seconds = Infinity, life = 0 } = this.effect ?? {};
    return Math.max(...[delay].flat()) + (rate > 0 ? seconds : 0) + Math.max(...[life].flat());
  }

  play(): void {
    const { delay = 0, burst = 0, rate = 0, seconds = Infinity } = this.effect ?? {};
    this.#wait = within(delay);
    this.#secondsLeft = rate > 0 ? seconds : 0;
    // The burst waits for the next tick: a caller may well place the node after playing it.
    this.#owed = burst;
    if (!this.#isBusy) this.schedule(this.#throwWhatIsOwed);
    this.#isBusy = true;
  }

  /** Those in the air fly on. */
  stop(): void {
    this.#wait = this.#secondsLeft = this.#owed = 0;
  }

  /** Takes what it has thrown out of the air. */
  clear(): void {
    const scene = Scene3D.of(this.node);
    if (scene && this.effect) Swarm.of(scene, this.effect).clear(this.node);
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
    const waited = Math.min(dt, this.#wait);
    this.#wait -= waited;
    if (this.#wait > 0) return;
    const seconds = Math.min(dt - waited, this.#secondsLeft);
    this.#secondsLeft -= seconds;
    this.#owed += seconds * (this.effect?.rate ?? 0);
    if (this.#owed >= 1) this.emit(Math.floor(this.#owed));
    this.#owed %= 1;
    this.#isBusy = this.isPlaying;
    if (!this.#isBusy) this.unschedule(this.#throwWhatIsOwed);
  }
}

registerComponent("SpatialParticles", Particles);
