/**
 * The measurements of a person, for the drawings and the rig. A man is 770 units high. Widths are half of the real
 * ones.
 */
export interface PersonBuild {
  /** The scale of the whole figure. */
  size: number;
  /** From the hip to the ground. */
  legs: number;
  /** From the hip to the neck. */
  trunk: number;
  /** The additional height of the neck. */
  neck: number;
  shoulders: number;
  chest: number;
  waist: number;
  hips: number;
  /** The thickness of arms and legs, relative to a man's. */
  thick: number;
  head: number;
  /** In degrees. */
  stoop: number;
}

/** The measurements of an animal, which is seen from the side and looks to the right. */
export interface AnimalBuild {
  size: number;
  legs: number;
  thick: number;
  /** From the hip to the shoulder. */
  length: number;
  girth: number;
  neck: number;
  /** Degrees above the horizontal. */
  neckUp: number;
  head: number;
  tailUp: number;
}

/** Design pixels per unit. */
export const SCALE = 0.5;
/** The height of the ankle above the ground. */
export const ANKLE = 30;

export const armsOf = ({ trunk }: PersonBuild) => ({ upper: trunk * 0.41, fore: trunk * 0.375 });
export const shoulderOf = ({ shoulders, thick, trunk }: PersonBuild) => ({
  x: shoulders - 12 * thick,
  y: -trunk * 0.82,
});
export const hipJointOf = ({ hips, thick }: PersonBuild) => Math.max(22, hips - 33 * thick);
