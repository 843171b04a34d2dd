import { Component, type Node, registerComponent } from "../../node";
import { Scene3D } from "../scene/scene";
import type { Effect } from "./effect";
import { Swarm, within } from "./swarm";

/** Emits particles at its node. They belong to the scene, so they remain when the emitter is destroyed. */
export class Particles extends Component {
  static override stored = ["effect", "playsOnEnable"];

  effect: Effect | null = null;
  playsOnEnable = false;

  #wait = 0;
  #secondsLeft = 0;
  #owed = 0;
  /** Whether it is scheduled. Emitters that have finished aren't called. */
  #isBusy = false;

  /** Starts all emitters of a node and its descendants. */
  static play(root: Node): void {
    for (const particles of root.getComponentsInChildren(Particles)) particles.play();
  }

  static stop(root: Node): void {
    for (const particles of root.getComponentsInChildren(Particles)) particles.stop();
  }

  get isPlaying(): boolean {
    return this.#secondsLeft > 0;
  }

  /**
   * The duration from `play` until the last particle has disappeared. It is infinite if the emitter only stops by
   * `stop`.
   */
  get seconds(): number {
    const { delay = 0, rate = 0, seconds = Infinity, life = 0 } = this.effect ?? {};
    return Math.max(...[delay].flat()) + (rate > 0 ? seconds : 0) + Math.max(...[life].flat());
  }

  play(): void {
    const { delay = 0, burst = 0, rate = 0, seconds = Infinity } = this.effect ?? {};
    this.#wait = within(delay);
    this.#secondsLeft = rate > 0 ? seconds : 0;
    // The burst is emitted in the next tick, because the caller may still move the node.
    this.#owed = burst;
    if (!this.#isBusy) this.schedule(this.#emitOwed);
    this.#isBusy = true;
  }

  /** Existing particles remain. */
  stop(): void {
    this.#wait = this.#secondsLeft = this.#owed = 0;
  }

  /** Removes all particles of this emitter. */
  clear(): void {
    const scene = Scene3D.of(this.node);
    if (scene && this.effect) Swarm.of(scene, this.effect).clear(this.node);
  }

  /** Emits particles immediately, even if the emitter isn't playing. */
  emit(count: number): void {
    const scene = Scene3D.of(this.node);
    if (scene && this.effect) Swarm.of(scene, this.effect).spawn(this.node, count);
  }

  override onEnable(): void {
    if (this.playsOnEnable) this.play();
  }

  #emitOwed(dt: number): void {
    const waited = Math.min(dt, this.#wait);
    this.#wait -= waited;
    if (this.#wait > 0) return;
    const seconds = Math.min(dt - waited, this.#secondsLeft);
    this.#secondsLeft -= seconds;
    this.#owed += seconds * (this.effect?.rate ?? 0);
    if (this.#owed >= 1) this.emit(Math.floor(this.#owed));
    this.#owed %= 1;
    this.#isBusy = this.isPlaying;
    if (!this.#isBusy) this.unschedule(this.#emitOwed);
  }
}

registerComponent("SpatialParticles", Particles);
