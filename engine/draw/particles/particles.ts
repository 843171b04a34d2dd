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

/** One emitter at its node's anchor. Its node emits "particles-gone" when it has ended and the last one has died. */
export class Particles extends Look<Quads> {
  static override stored = ["effect", "frames", "playsOnEnable"];

  effect: ParticleEffect = { life: 1, size: 10 };
  /** Without any, particles are plain squares. */
  frames: readonly (Frame | null)[] = [];
  playsOnEnable = true;

  readonly #swarm = new Swarm(seededRandom(++made * 7919));
  /** Seconds that it will go on emitting. */
  #left = 0;
  #burstIsDue = false;
  /** The fraction of a particle that is left over from the last tick. */
  #owed = 0;
  #lastSource: Source | null = null;

  get count(): number {
    return this.#swarm.particles.length;
  }

  get isEmitting(): boolean {
    return this.#left > 0 || this.#burstIsDue;
  }

  /** From `play` until the last particle has died; Infinity where only `stop` ends it. */
  get seconds(): number {
    const { rate, duration = Infinity, life } = this.effect;
    return (rate ? duration : 0) + Math.max(...[life].flat());
  }

  /** Emits from the effect's beginning, where its node stands at the end of the tick. Those alive fly on. */
  play(): void {
    const { rate, burst, duration = Infinity } = this.effect;
    this.#left = rate ? duration : 0;
    this.#burstIsDue = Boolean(burst);
    this.#lastSource = null;
  }

  /** Those alive fly on. */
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

  /** Emits particles now, playing or not. `changes` override the effect for these: `emit(5, { direction, colors })`. */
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

  /** Births are strewn along the way since the last tick, so that a fast finger leaves a trail and no clumps. */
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
