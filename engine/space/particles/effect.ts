import type { Shape } from "../shape/shape";
import type { Material } from "../surface/material";
import type { Tone, Triple } from "../triple";

/** A number, or a range from which each particle gets a random value. */
export type Span = number | readonly [least: number, most: number];

/**
 * The options of an emitter. Keep an effect in a constant, because all emitters of a scene with the same effect are
 * drawn with one call.
 */
export interface Effect {
  /** "point" is a soft dot that faces the camera, "streak" is one that is stretched in the direction of movement. */
  look: "point" | "streak" | Shape;
  /** Replaces the default material. Its GLSL can use `attribute float age`, which is between 0 and 1. */
  material?: Material;
  /** Only for the default material of points and streaks. "add" is invisible on a bright background. */
  blend?: "alpha" | "add";
  /** Each particle gets one of them. */
  colors?: readonly Tone[];
  /** The colour at the end. Only for the default material of points and streaks. */
  endColor?: Tone;
  /** The fraction of a particle's life in which it fades in. Only for the default material of points and streaks. */
  fadeIn?: number;
  /**
   * The maximum number of particles at the same time. If there are more, the oldest are removed. The default is 100.
   */
  capacity?: number;

  /** The time from `play` until the first particle, in seconds. */
  delay?: Span;
  /** The number of particles that are emitted at the start. */
  burst?: number;
  /** Particles per second after that, for `seconds`, or until `stop` is called. */
  rate?: number;
  seconds?: number;

  /** In seconds. */
  life: Span;
  size: Span;
  /** The size at the end, relative to that at the start. In addition, shapes shrink to nothing in their last moment. */
  endSize?: number;
  /** A streak is extended by the distance that it moves in this time, in seconds. */
  trail?: number;

  /** The size of the box around the emitter in which particles start. */
  area?: Triple;
  /** Particles start in this direction, or up to `spread` degrees beside it. */
  direction?: Triple;
  spread?: number;
  speed?: Span;
  gravity?: number;
  /** With 1, particles lose about two thirds of their speed per second. */
  drag?: number;
  /** The speed with which particles sway sideways, like paper or dust. */
  flutter?: number;
  /** Only for shapes: the maximum rotation at the start, and per second after that, in degrees around x, y and z. */
  tilt?: Triple;
  spin?: Triple;
  /** The y coordinate in the world at which particles stop. */
  floor?: number;
}
