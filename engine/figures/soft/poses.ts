import type { Keys, Timing, Words } from "../motion";

/** Every number that a motion of a person can move. Angles are degrees; up and outwards are positive for arms. */
export const PERSON_POSE = {
  // The whole body: sideways, upwards, fallen over, flattened.
  slide: 0,
  rise: 0,
  roll: 0,
  squash: 0,
  hipX: 0,
  hipY: 0,
  lean: 0,
  curl: 0,
  shrug: 0,
  /** 1: seen from the side, for walks. */
  side: 0,
  // The head: leant, turned, chin down.
  nod: 0,
  turn: 0.5,
  tip: 0,
  upL: 10,
  foreL: 6,
  wristL: 0,
  /** 1: the hand reaches its spot at the face. */
  faceL: 0,
  upR: 10,
  foreR: 6,
  wristR: 0,
  faceR: 0,
  footLX: 0,
  footLY: 0,
  footLT: 0,
  footRX: 0,
  footRY: 0,
  footRT: 0,
  brow: 0,
  frown: 0,
};

/** The same for an animal. Feet are near or far, front or hind; a bird stands on its front ones. */
export const ANIMAL_POSE = {
  slide: 0,
  rise: 0,
  roll: 0,
  squash: 0,
  hipY: 0,
  /** The front goes down. */
  pitch: 0,
  arch: 0,
  /** Degrees down. */
  neck: 0,
  /** 1: the mouth is at the ground. */
  graze: 0,
  nod: 0,
  tail: 0,
  ear: 0,
  wing: 0,
  nearFX: 0,
  nearFY: 0,
  farFX: 0,
  farFY: 0,
  nearHX: 0,
  nearHY: 0,
  farHX: 0,
  farHY: 0,
};

/** What is chosen, not blended. */
export const WORDS = {
  eyes: "",
  mouth: "",
  handL: "relax",
  handR: "relax",
  /** Where a hand reaches the face: cheek, eyes or mouth. */
  spotL: "cheek",
  spotR: "cheek",
  /** What flies about the head: tears, sweat, anger, stars or zzz. */
  sign: "",
};

export type PersonPose = typeof PERSON_POSE;
export type AnimalPose = typeof ANIMAL_POSE;
export type FigureWords = typeof WORDS;

type Moves<Pose> = Timing & {
  /** How far the ground passes in one round, for a man's legs. */
  stride?: number;
} & { [channel in keyof Pose]?: Keys } & { [word in keyof FigureWords]?: Words };

/** Arm angles are what they say; all else is added to how the figure stands. */
export type PersonMotion = Moves<PersonPose>;
export type AnimalMotion = Moves<AnimalPose>;
export type FigureMotion = PersonMotion | AnimalMotion;
