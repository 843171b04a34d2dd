import type { PersonMotion } from "#engine/figures";
import { person } from "../skeletons";
import { CROSS, DO, SAD, SPEAKS_LYING, STANDING } from "./moods";

/** Flies horizontally with the face down, and keeps the bowl level. */
const FLY = {
  length: 1.2,
  loop: true,
  side: [0, 1],
  roll: [0, 66, 50, 74, 100, 66],
  slide: [0, -340],
  rise: [0, 385],
  upL: [0, -150, 50, -158, 100, -150],
  foreL: [0, -10],
  upR: [0, 60, 25, 90, 50, 60, 75, 90, 100, 60],
  foreR: [0, 30],
  footLX: [0, -30, 50, 20, 100, -30],
  footRX: [0, 20, 50, -30, 100, 20],
  nod: [0, -30],
  eyes: [0, "wide"],
  mouth: [0, "wail"],
} satisfies PersonMotion;

export const auctionSkeletons = {
  "skel/auctioneer": person("auctioneer", {
    idle1: DO.idle,
    idle2: DO.talk,
    play: {
      ...DO.idle,
      loop: false,
      length: 1.05,
      upL: [0, 24, 34, 150, 42, 154, "quadIn", 52, 30, 62, 40, 70, 30, 100, 24],
      foreL: [0, 62, 34, 34, "quadIn", 52, 22, 70, 24, 100, 62],
      wristL: [0, 0, 34, -30, "quadIn", 52, 150, 62, 128, 70, 146, 100, 0],
      lean: [0, 0, 36, -9, "quadIn", 52, 14, 70, 8, 100, 0],
      mouth: [0, "mm", 40, "ah", 76, "grin"],
      events: [[58, "knock"]],
    },
  }),
};

/** Holds a gun with a straight arm. */
const AIMS = {
  ...CROSS,
  upR: [0, 58, 50, 61, 100, 58],
  foreR: [0, 10],
  wristR: [0, 0],
  handR: [0, "fist"],
} satisfies Partial<PersonMotion>;

/** Has come to settle accounts, and looks straight at a gun. */
const GRAVE = { ...CROSS, eyes: [0, "open"], mouth: [0, "mm"] } satisfies Partial<PersonMotion>;

/** The skeletons of the auction's story. If two people touch, the page combines their skeletons in a `thing`. */
export const auctionPlotSkeletons = {
  "skel/wmy": person("actor", {
    idle1: DO.idle,
    speak1: DO.talk,
    play1: DO.take,
    idle2: { ...DO.idle, ...AIMS },
    speak2: { ...DO.talk, ...AIMS },
    play2: { ...DO.punch, length: 0.8 },
  }),
  "skel/hero": person(
    "hero",
    {
      idle1: { ...DO.idle, ...GRAVE },
      talk1: { ...DO.talk, ...GRAVE },
      startled: STANDING.startled,
      sunk: DO.sunk,
      speakSunk: { ...DO.sunk, mouth: [0, "sad"] },
    },
    { holds: false },
  ),
  /** The cook alone. In the `thing` "skel/wyx" he lies in the hero's arms. */
  "skel/cook": person("noodleCook", {
    cross: { ...DO.idle, ...CROSS },
    /** Jumps so high that the hero doesn't hide his face, and lands where he stood. */
    lunge: {
      ...DO.lunge,
      slide: [0, 0, 26, -20, 52, 36, 80, 0],
      rise: [0, 0, 26, 0, 52, 130, 80, 0],
      lean: [0, 0, 26, -10, 52, 20, 80, 6, 100, 0],
    },
    leap: { ...DO.lunge, length: 1.2, rise: [0, 0, 30, 0, 52, 110, 78, 0, 100, 0] },
    speakLying: SPEAKS_LYING,
    lieStill: { ...DO.lie, sign: [0, ""] },
  }),
  "skel/wyxFly": person("noodleCook", { play: FLY }),
  "skel/swq": person("sage", { idle1: DO.idle, speak: { ...DO.talk, ...SAD } }),
};
