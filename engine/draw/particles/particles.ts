import { lerp, toDegrees } from "../../math";
import { seededRandom } from "../../time";
import { Look } from "../look";
import { Quads } from "../quads";
import type { Frame } from "../textures/frame";
import { drawSwarm } from "./draw-swarm";
import type { ParticleEffect } from "./effect";
import { type Source, Swarm } from "./swarm";

const AT_HOME: Source = { x: 0, y: 0, angle: 0, scale: 1 };

let made = 0;

/**
 * Emits particles at the anchor of its node. The node emits "particles-gone" when the last particle has disappeared.
 */
export class Particles extends Look<Quads> {
  static override stored = ["effect", "frames", "playsOnEnable"];

  effect: ParticleEffect = { life: 1, size: 10 };
  /** If it is empty, particles are plain squares. */
  frames: readonly (Frame | null)[] = [];
  playsOnEnable = true;

  readonly #swarm = new Swarm(seededRandom(++made * 7919));
  /** The time until the emitter stops, in seconds. */
  #left = 0;
  #burstIsDue = false;
  /** The fraction of a particle that remains from the last tick. */
  #owed = 0;
  #lastSource: Source | null = null;

  get count(): number {
    return this.#swarm.particles.length;
  }

  get isEmitting(): boolean {
    return this.#left > 0 || this.#burstIsDue;
  }

  /**
   * The duration from `play` until the last particle has disappeared. It is infinite if the emitter only stops by
   * `stop`.
   */
  get seconds(): number {
    const { rate, duration = Infinity, life } = this.effect;
    return (rate ? duration : 0) + Math.max(...[life].flat());
  }

  /** Restarts the emitter. Existing particles remain. New ones start where the node is at the end of the tick. */
  play(): void {
    const { rate, burst, duration = Infinity } = this.effect;
    this.#left = rate ? duration : 0;
    this.#burstIsDue = Boolean(burst);
    this.#lastSource = null;
  }

  /** Existing particles remain. */
  stop(): void {
    this.#left = 0;
    this.#burstIsDue = false;
  }

  clear(): void {
    this.#swarm.particles = [];
    this.invalidate();
  }

  restart(): void {
    this.clear();
    this.play();
  }

  /**
   * Emits particles immediately, even if the emitter isn't playing. `changes` override the effect for these particles:
   * `emit(5, { direction, colors })`.
   */
  emit(count: number, changes?: Partial<ParticleEffect>): void {
    const [effect, source] = [{ ...this.effect, ...changes }, this.#source];
    for (let born = 0; born < count; born++) this.#swarm.bear(effect, source);
    this.invalidate();
  }

  override onEnable(): void {
    if (this.playsOnEnable) this.play();
  }

  override onDisable(): void {
    this.stop();
    this.clear();
  }

  override lateUpdate(dt: number): void {
    if (!this.isEmitting && this.count === 0) return;
    this.#swarm.advance(this.effect, dt);
    if (this.#burstIsDue) this.emit(this.effect.burst ?? 0);
    this.#burstIsDue = false;
    if (this.#left > 0) this.#stream(Math.min(dt, this.#left));
    this.invalidate();
    if (!this.isEmitting && this.count === 0) this.node.emit("particles-gone");
  }

  protected createView(): Quads {
    return new Quads();
  }

  protected redraw(view: Quads): void {
    const toNode = this.effect.carried ? undefined : this.node.worldMatrix.inverse();
    const particles = toNode === null ? [] : this.#swarm.particles;
    drawSwarm(view, particles, this.effect, this.frames, toNode ?? undefined);
  }

  get #source(): Source {
    if (this.effect.carried) return AT_HOME;
    const [a, b, , , , , , , , , , , x, y] = this.node.worldMatrix.values;
    return { x, y, angle: toDegrees(Math.atan2(b, a)), scale: Math.hypot(a, b) };
  }

  /**
   * Particles start at positions between those of the last and the current tick, so that a fast emitter leaves an even
   * trail.
   */
  #stream(seconds: number): void {
    const source = this.#source;
    const last = this.#lastSource ?? source;
    this.#lastSource = source;
    this.#left -= seconds;
    this.#owed += (this.effect.rate ?? 0) * seconds;
    const count = Math.floor(this.#owed);
    this.#owed -= count;
    for (let born = 1; born <= count; born++) {
      const [x, y] = [lerp(last.x, source.x, born / count), lerp(last.y, source.y, born / count)];
      this.#swarm.bear(this.effect, { ...source, x, y });
    }
  }
}
