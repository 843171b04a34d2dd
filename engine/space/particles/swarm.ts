/*
 * Simulates the particles of an effect and writes them into the instance buffers of one mesh. `of`
 * finds or creates the swarm for a scene and effect, `spawn` appends particles, and `lateUpdate`
 * moves them, drops the expired ones and fills the buffers. Particles are kept in world
 * coordinates, so they don't follow their emitter after the start. The list stays ordered from
 * oldest to newest, on which the capacity limit relies.
 */
import { Vector3 } from "three";
import { clamp, lerp, toRadians } from "../../math";
import { Node } from "../../node";
import { seededRandom } from "../../time";
import { Pose } from "../pose";
import type { Scene3D } from "../scene/scene";
import { shapes } from "../shape/shapes";
import { Material } from "../surface/material";
import { Instances } from "../things/instances";
import { linear, type Triple } from "../triple";
import { dotMaterial } from "./dots";
import type { Effect, Span } from "./effect";

interface Bit {
  /**
   * Only compared by `clear`, so it may already be destroyed.
   */
  emitter: Node;
  at: Vector3;
  velocity: Vector3;
  turn: Vector3;
  spin: Vector3;
  color: Triple;
  size: number;
  life: number;
  age: number;
  /**
   * Shifts the flutter, so that particles of the same age don't sway in step.
   */
  phase: number;
  /** The index of the instance whose tint was set for this particle. */
  index: number;
}

/** The options of the effect that are needed in each frame, including the defaults. */
type Flight = Required<Pick<Effect, "gravity" | "drag" | "flutter" | "floor" | "endSize" | "trail">> & {
  isDot: boolean;
};

const SHRINK_SECONDS = 0.2;
const random = seededRandom(7);
export const within = (span: Span) => (typeof span === "number" ? span : lerp(span[0], span[1], random()));
/**
 * Each part is chosen separately between its negative and positive limit, so the results fill a
 * box.
 */
const upTo = (most: Triple) => new Vector3(...most.map((part) => within([-part, part])));

/** All particles of one effect in a scene. */
export class Swarm extends Instances {
  #effect!: Effect;
  #flight!: Flight;
  #bits: Bit[] = [];

  /**
   * Effects are compared by identity: an equal copy of an effect gets its own swarm.
   */
  static of(scene: Scene3D, effect: Effect): Swarm {
    for (const { components } of scene.air.children)
      if (components[0] instanceof Swarm && components[0].#effect === effect) return components[0];
    const { look, capacity = 100 } = effect;
    const isDot = typeof look === "string";
    const swarm = scene.air.addChild(new Node()).addComponent(Swarm, {
      shape: isDot ? shapes.plane() : look,
      material: isDot ? dotMaterial(effect) : (effect.material ?? new Material({ side: "both" })),
      attributes: { age: 1 },
      capacity,
      count: 0,
      // Such small shadows would look like dirt.
      castsShadow: false,
      takesShadow: false,
    });
    swarm.#effect = effect;
    swarm.#flight = flightOf(effect);
    // Creates the tints now, because the shader depends on them and may be compiled before the first particle exists.
    swarm.values("tint");
    return swarm;
  }

  /**
   * The emitter's scale stretches the area but not the speed, because `transformDirection`
   * normalizes its result. `area` is halved since it is a full size: 2 gives offsets from -1 to 1.
   */
  spawn(emitter: Node, count: number): void {
    const { life, size, area = [0, 0, 0], speed = 0, colors = [0xffffff], tilt, spin } = this.#effect;
    const { world } = Pose.of(emitter);
    for (let made = 0; made < count; made++)
      this.#bits.push({
        emitter,
        at: upTo(area).multiplyScalar(0.5).applyMatrix4(world),
        velocity: this.#anyWay().transformDirection(world).multiplyScalar(within(speed)),
        turn: upTo(tilt ?? [180, 180, 180]),
        spin: upTo(spin ?? [0, 0, 0]),
        color: linear(colors[Math.floor(random() * colors.length)]),
        size: within(size),
        life: within(life),
        age: 0,
        phase: random() * 100,
        index: -1,
      });
    // Keeps the newest: with a capacity of 100, adding 30 to 90 drops the oldest 20.
    this.#bits = this.#bits.slice(-this.capacity);
  }

  /** Removes all particles of this emitter. */
  clear(emitter: Node): void {
    this.#bits = this.#bits.filter((bit) => bit.emitter !== emitter);
  }

  override lateUpdate(dt: number): void {
    // After `clear` the list can be empty while instances are still shown, so `count` must also be
    // 0 to skip the update.
    if (this.count === 0 && this.#bits.length === 0) return;
    const ages = this.values("age");
    const matrices = this.values("matrix");
    // An exponential makes the drag independent of the frame rate: two half steps give the same
    // factor as a whole one.
    const kept = Math.exp(-this.#flight.drag * dt);
    let alive = 0;
    for (const bit of this.#bits) {
      this.#fly(bit, dt, kept);
      if (bit.age >= bit.life) continue;
      ages[alive] = bit.age / bit.life;
      // The tint only has to be written when a particle gets another slot. If the second of three
      // expires, the third moves from index 2 to 1 and takes its colour along.
      if (bit.index !== alive) this.values("tint").set(bit.color, alive * 3);
      bit.index = alive;
      this.#show(alive, bit, matrices);
      // `alive` never passes the reading position, so no unread particle is overwritten.
      this.#bits[alive++] = bit;
    }
    this.count = this.#bits.length = alive;
  }

  /**
   * The cross product gives a random axis perpendicular to the direction, and turning around it
   * tilts the direction by at most `spread`. The square root keeps particles from crowding in the
   * middle: a random value of 0.25 already gives half the angle.
   */
  #anyWay(): Vector3 {
    const { direction = [0, 1, 0], spread = 0 } = this.#effect;
    const ahead = new Vector3(...direction).normalize();
    const aside = upTo([1, 1, 1]).cross(ahead).normalize();
    return ahead.applyAxisAngle(aside, toRadians(spread) * Math.sqrt(random()));
  }

  /** `kept` is the factor by which drag reduces the speed. */
  #fly(bit: Bit, dt: number, kept: number): void {
    const { gravity, flutter, floor, isDot } = this.#flight;
    const { at, velocity } = bit;
    // Comes before the floor check, so that particles lying on the floor still expire.
    bit.age += dt;
    if (at.y <= floor && velocity.y <= 0) return;
    velocity.y -= gravity * dt;
    at.addScaledVector(velocity.multiplyScalar(kept), dt);
    // Moves the position and not the velocity, so drag doesn't dampen the swaying.
    if (flutter !== 0) {
      at.x += Math.sin(bit.phase + bit.age * 5) * flutter * dt;
      at.z += Math.cos(bit.phase * 2 + bit.age * 4) * flutter * dt;
    }
    at.y = Math.max(at.y, floor);
    if (!isDot) bit.turn.addScaledVector(bit.spin, dt);
  }

  #show(index: number, { at, velocity, turn, size, age, life }: Bit, matrices: Float32Array): void {
    const { isDot, endSize, trail } = this.#flight;
    const grown = size * lerp(1, endSize, age / life);
    if (!isDot) {
      // With 0.05 seconds left, a shape has a quarter of its size.
      const scale = grown * clamp((life - age) / SHRINK_SECONDS, 0, 1);
      this.place(index, { at: at.toArray(), turn: turn.toArray(), scale });
      return;
    }
    // A streak can't be longer than the way since its start.
    const seconds = Math.min(trail, age);
    // Matrices are stored by column, 16 numbers each: the trail is the first column, the position
    // the fourth.
    const first = index * 16;
    matrices[first] = velocity.x * seconds;
    matrices[first + 1] = velocity.y * seconds;
    matrices[first + 2] = velocity.z * seconds;
    at.toArray(matrices, first + 12);
    matrices[first + 5] = grown;
    matrices[first + 10] = matrices[first + 15] = 1;
  }
}

function flightOf({
  look,
  gravity = 0,
  drag = 0,
  flutter = 0,
  floor = -Infinity,
  endSize = 1,
  trail = 0.04,
}: Effect): Flight {
  // With the default floor of -Infinity, the floor check never applies and the clamp changes
  // nothing.
  return {
    gravity,
    drag,
    flutter,
    floor,
    endSize,
    trail: look === "streak" ? trail : 0,
    isDot: typeof look === "string",
  };
}
