import type { Blend } from "../blend";

/** A number, or the two between which each particle draws its own. */
export type Span = number | readonly [least: number, most: number];

/** What an emitter does, as plain data: design pixels, seconds, degrees counter-clockwise with 90 straight up. */
export interface ParticleEffect {
  /** Particles a second, for `duration` or until it is stopped. */
  rate?: number;
  duration?: number;
  /** Particles at once, at every start. */
  burst?: number;
  /** Alive at one time; 300 by default. */
  most?: number;
  /** They are born anywhere in a rectangle around the emitter. */
  area?: readonly [width: number, height: number];
  /** They move with the emitter, in place of staying in the world. */
  carried?: boolean;

  life: Span;
  speed?: Span;
  /** Up by default. */
  direction?: number;
  /** The whole width of the fan; all around by default. */
  spread?: number;
  /** Downward. */
  gravity?: number;
  /** 1 takes about two thirds of the speed in a second. */
  drag?: number;

  /** Width; the height follows the frame's proportions times `stretch`. */
  size: Span;
  stretch?: number;
  /** At birth; "along" keeps the frame's top pointing where it flies. */
  angle?: Span | "along";
  spin?: Span;
  /** Turns a second about its own width, as paper and coins tumble. */
  tumble?: Span;
  /** Each particle takes one. */
  colors?: readonly string[];
  /** Evenly spaced from birth to death, and multiplied in. */
  sizeOverLife?: readonly number[];
  alphaOverLife?: readonly number[];
  colorOverLife?: readonly string[];
  /** Plays the frames in order over its life, in place of taking one. */
  animated?: boolean;
  blend?: Blend;
}
