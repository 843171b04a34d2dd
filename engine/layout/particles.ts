import { type ParticleEffect, Particles, PICTURE } from "../draw";
import { type Element, type ElementOptions, element } from "./element";
import { part } from "./part";
import { asset } from "./reference";

export interface ParticlesOptions extends ElementOptions {
  /** The addresses of pictures. By default, particles are plain squares. */
  pictures?: readonly string[];
  /** Whether it only starts when `play` or `emit` is called. */
  idle?: boolean;
}

export function particles(name: string, effect: ParticleEffect, options: ParticlesOptions = {}): Element {
  const frames = options.pictures?.map((address) => asset(PICTURE, address));
  return element("box", name, options, [], [part(Particles, { effect, frames, playsOnEnable: !options.idle })]);
}
