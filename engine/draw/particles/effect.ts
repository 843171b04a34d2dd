import type { Blend } from "../blend";

/** A number, or a range from which each particle gets a random value. */
export type Span = number | readonly [least: number, most: number];

/**
 * The options of an emitter. Lengths are in design pixels, times in seconds, angles in counter-clockwise degrees, where
 * 90 is up.
 */
export interface ParticleEffect {
  /** Particles per second, for `duration`, or until the emitter is stopped. */
  rate?: number;
  duration?: number;
  /** The number of particles that are emitted immediately at each start. */
  burst?: number;
  /** The maximum number of particles at the same time. The default is 300. */
  most?: number;
  /** The size of the area around the emitter in which particles start. */
  area?: readonly [width: number, height: number];
  /** Whether the particles move with the emitter. By default, they don't. */
  carried?: boolean;

  life: Span;
  speed?: Span;
  /** The default is up. */
  direction?: number;
  /** The range of directions in degrees. The default is 360. */
  spread?: number;
  /** Positive values accelerate downwards. */
  gravity?: number;
  /** With 1, particles lose about two thirds of their speed per second. */
  drag?: number;

  /** The width. The height depends on the frame's proportions and `stretch`. */
  size: Span;
  stretch?: number;
  /** The angle at the start. With "along", the top of the frame points in the direction of movement. */
  angle?: Span | "along";
  spin?: Span;
  /** Rotations per second around the horizontal axis, like those of falling paper or coins. */
  tumble?: Span;
  /** Each particle gets one of them. */
  colors?: readonly string[];
  /** Factors at equal intervals from the start to the end of a particle. */
  sizeOverLife?: readonly number[];
  alphaOverLife?: readonly number[];
  colorOverLife?: readonly string[];
  /** Whether each particle shows all frames in order. By default, it shows one of them. */
  animated?: boolean;
  blend?: Blend;
}
