import { Color, lerp, type Point, toRadians } from "../../math";
import type { ParticleEffect, Span } from "./effect";

export interface Particle {
  x: number;
  y: number;
  speedX: number;
  speedY: number;
  age: number;
  life: number;
  size: number;
  /** The emitter's scale when the particle started. */
  scale: number;
  /** In radians, like the next three. */
  angle: number;
  spin: number;
  tilt: number;
  tumble: number;
  color: Color;
  /** A random number between 0 and 1 that selects the frame. */
  frameLot: number;
}

/** The position, angle in degrees and scale of an emitter. */
export interface Source extends Point {
  angle: number;
  scale: number;
}

/** The existing particles of an emitter. */
export class Swarm {
  particles: Particle[] = [];

  constructor(readonly random: () => number) {}

  bear(effect: ParticleEffect, { x, y, angle: turn, scale }: Source): void {
    const { most = 300, area: [width, height] = [0, 0], direction = 90, spread = 360, angle, colors } = effect;
    if (this.particles.length >= most) return;
    const heading = toRadians(turn + direction + this.#around(spread));
    const speed = this.#pick(effect.speed) * scale;
    const [aside, above] = [this.#around(width) * scale, this.#around(height) * scale];
    const [cos, sin] = [Math.cos(toRadians(turn)), Math.sin(toRadians(turn))];
    this.particles.push({
      x: x + aside * cos - above * sin,
      y: y + aside * sin + above * cos,
      speedX: Math.cos(heading) * speed,
      speedY: Math.sin(heading) * speed,
      age: 0,
      life: this.#pick(effect.life),
      size: this.#pick(effect.size) * scale,
      scale,
      angle: angle === "along" ? heading - Math.PI / 2 : toRadians(turn + this.#pick(angle)),
      spin: toRadians(this.#pick(effect.spin)),
      tilt: effect.tumble ? this.random() * Math.PI : 0,
      tumble: this.#pick(effect.tumble) * 2 * Math.PI,
      color: colors ? Color.from(colors[Math.floor(this.random() * colors.length)]) : Color.WHITE,
      frameLot: this.random(),
    });
  }

  advance({ gravity = 0, drag = 0, angle }: ParticleEffect, dt: number): void {
    const kept = Math.exp(-drag * dt);
    for (const particle of this.particles) {
      particle.age += dt;
      particle.speedX *= kept;
      particle.speedY = particle.speedY * kept - gravity * particle.scale * dt;
      particle.x += particle.speedX * dt;
      particle.y += particle.speedY * dt;
      particle.tilt += particle.tumble * dt;
      if (angle === "along") particle.angle = Math.atan2(-particle.speedX, particle.speedY);
      else particle.angle += particle.spin * dt;
    }
    this.particles = this.particles.filter(({ age, life }) => age < life);
  }

  #pick(span: Span = 0): number {
    return typeof span === "number" ? span : lerp(span[0], span[1], this.random());
  }

  #around(width: number): number {
    return (this.random() - 0.5) * width;
  }
}
