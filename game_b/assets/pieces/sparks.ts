import type { ParticleEffect } from "#engine/draw";
import { type ElementOptions, particles } from "#engine/layout";

const BURST: ParticleEffect = {
  burst: 24,
  spread: 230,
  life: [0.7, 1.3],
  speed: [350, 900],
  drag: 2.5,
  gravity: 250,
  size: [18, 50],
  spin: [-160, 160],
  sizeOverLife: [0.4, 1, 0.9, 0],
  colors: ["#ffffff", "#fff3a8", "#ffd75e"],
  blend: "add",
};

/** Sparks that fly up and to the sides. Scripts call `play()` or `emit` of the `Particles`. */
export const sparks = (name: string, options: ElementOptions) =>
  particles(name, BURST, { ...options, idle: true, pictures: ["publicRes://ui/spark"] });
