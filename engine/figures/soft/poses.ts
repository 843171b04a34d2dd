import type { Keys, Timing, Words } from "../motion";

/**
 * The channels of a motion of a person, with their default values. Angles are in degrees, and positive outwards for
 * arms.
 */
export const PERSON_POSE = {
  // The whole body: sideways, upwards, rotated, squashed.
  slide: 0,
  rise: 0,
  roll: 0,
  squash: 0,
  hipX: 0,
  hipY: 0,
  lean: 0,
  curl: 0,
  shrug: 0,
  /** 1 if the person is seen from the side, for example while walking. */
  side: 0,
  // The head: tilted, turned, lowered.
  nod: 0,
  turn: 0.5,
  tip: 0,
  upL: 10,
  foreL: 6,
  wristL: 0,
  /** At 1, the hand is at `spotL`. */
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

/** The channels of animals. Legs are near or far, and at the front (F) or hind (H). Birds use the front legs. */
export const ANIMAL_POSE = {
  slide: 0,
  rise: 0,
  roll: 0,
  squash: 0,
  hipY: 0,
  /** Lowers the front. */
  pitch: 0,
  arch: 0,
  /** Degrees downwards. */
  neck: 0,
  /** At 1, the mouth is at the ground. */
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

/** Channels whose values are words, which aren't interpolated. */
export const WORDS = {
  eyes: "",
  mouth: "",
  handL: "relax",
  handR: "relax",
  /** Where the hand touches the face: "cheek", "eyes" or "mouth". */
  spotL: "cheek",
  spotR: "cheek",
  /** Symbols around the head: "tears", "sweat", "anger", "stars" or "zzz". */
  sign: "",
};

export type PersonPose = typeof PERSON_POSE;
export type AnimalPose = typeof ANIMAL_POSE;
export type FigureWords = typeof WORDS;

type Moves<Pose> = Timing & {
  /** The distance that a man walks in one round of the motion. */
  stride?: number;
} & { [channel in keyof Pose]?: Keys } & { [word in keyof FigureWords]?: Words };

/** Angles of arms replace those of the resting pose. All other values are added to it. */
export type PersonMotion = Moves<PersonPose>;
export type AnimalMotion = Moves<AnimalPose>;
export type FigureMotion = PersonMotion | AnimalMotion;
