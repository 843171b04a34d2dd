/** The measures of a person. A man is 770 units high; widths are half widths. The drawings and the rig both use them. */
export interface PersonBuild {
  /** Of everything. */
  size: number;
  /** From the hip to the ground. */
  legs: number;
  /** From the hip to the neck. */
  trunk: number;
  /** What the neck adds. */
  neck: number;
  shoulders: number;
  chest: number;
  waist: number;
  hips: number;
  /** Of arms and legs; 1 is a man's. */
  thick: number;
  head: number;
  /** Degrees. */
  stoop: number;
}

/** The measures of an animal, which is seen from its side and looks to the right. */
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

/** Design pixels to a unit. */
export const SCALE = 0.5;
/** Height of the ankle. */
export const ANKLE = 30;

export const armsOf = ({ trunk }: PersonBuild) => ({ upper: trunk * 0.41, fore: trunk * 0.375 });
export const shoulderOf = ({ shoulders, thick, trunk }: PersonBuild) => ({
  x: shoulders - 12 * thick,
  y: -trunk * 0.82,
});
export const hipJointOf = ({ hips, thick }: PersonBuild) => Math.max(22, hips - 33 * thick);
