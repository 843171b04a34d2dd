import type { Shape } from "../shape/shape";
import type { Material } from "../surface/material";
import type { Tone, Triple } from "../triple";

/** One value, or any between two. */
export type Span = number | readonly [least: number, most: number];

/** What flies, and how. All emitters of one effect in a scene are one draw, so keep it in a constant. */
export interface Effect {
  /** A soft dot that faces the camera, the same drawn out along its way, or a shape that tumbles. */
  look: "point" | "streak" | Shape;
  /** In place of the plain one. Its GLSL can read `attribute float age`, 0 to 1. */
  material?: Material;
  /** Of the plain dots and streaks. On a bright ground "add" vanishes. */
  blend?: "alpha" | "add";
  /** Each takes one of them. */
  colors?: readonly Tone[];
  /** What the plain dots and streaks cool down to. */
  endColor?: Tone;
  /** The share of their life over which they appear. */
  fadeIn?: number;
  /** The most in the air at once; then the oldest go. 100 by default. */
  capacity?: number;

  /** Seconds from `play` to the first. */
  delay?: Span;
  /** Emitted at once by `play`. */
  burst?: number;
  /** Emitted each second after that, for `seconds` or until `stop`. */
  rate?: number;
  seconds?: number;

  /** Seconds. */
  life: Span;
  size: Span;
  /** The share of its size that it has at the end. Shapes also shrink away in their last moment. */
  endSize?: number;
  /** A streak is longer by the way of so many seconds. */
  trail?: number;

  /** They start anywhere in a box of this size around the emitter, and fly within `spread` degrees of `direction`. */
  area?: Triple;
  direction?: Triple;
  spread?: number;
  speed?: Span;
  gravity?: number;
  /** How fast the air takes their speed, per second. */
  drag?: number;
  /** Units a second by which they sway, as paper and dust do. */
  flutter?: number;
  /** Shapes start turned by up to `tilt`, and go on by up to `spin` a second: degrees about x, y and z. */
  tilt?: Triple;
  spin?: Triple;
  /** The height in the world at which they come to rest. */
  floor?: number;
}
