/*
 * Defines the motions and skeletons for the opening story: a drive in a van, then a quarrel in
 * which people are knocked down. The driving motions all derive from `DRIVES` and replace the
 * channels that differ. The figures who fall rely on matching positions between animations. The
 * hero's `play1` ends with `slide` at 40, `DEFIANT` holds 40 for `idle4` and `talk2`, and `play2`
 * starts and ends there. The heroine does the same with 70 in `play2` and `idle2`. If one of these
 * numbers changes alone, the figure jumps when the animations switch.
 */
import type { PersonMotion } from "#engine/figures";
import { person } from "../skeletons";
import { CROSS, DO, KICK, SAD, STRUCK } from "./moods";

/** Drives with the hand on the right of the picture. The other one holds a phone. */
const DRIVES = {
  length: 1.6,
  loop: true,
  lean: [0, 2, 50, 4, 100, 2],
  nod: [0, 0, 25, 2, 50, -1, 75, 2, 100, 0],
  turn: [0, 0.5],
  upR: [0, 46, 50, 50, 100, 46],
  foreR: [0, 30, 50, 24, 100, 30],
  handR: [0, "fist"],
  upL: [0, 14],
  foreL: [0, -30],
  // Raised eyebrows, since the thick ones would otherwise look angry.
  frown: [0, -14],
  brow: [0, 5],
} satisfies PersonMotion;

/**
 * Raises the phone to the ear by replacing the left arm's channels, while the right arm keeps
 * steering as in `DRIVES`. Each channel starts and ends with the same value, because the motion
 * inherits `loop` and would otherwise jerk at the seam. Keys are percentages, so a longer `length`
 * also slows the steering: the right arm reaches 50 after 0.8 s here, but after 1.2 s in `phones`
 * and 1.4 s in `listens`.
 */
const PHONES = {
  ...DRIVES,
  upL: [0, 52, 50, 56, 100, 52],
  foreL: [0, 132, 50, 128, 100, 132],
  nod: [0, -5, 30, -2, 60, -7, 100, -5],
} satisfies PersonMotion;

/** The father at the steering wheel of the van. */
const father = {
  drives: DRIVES,
  phones: {
    ...PHONES,
    length: 2.4,
    mouth: [0, "talk"],
    eyes: [0, "open", 55, "glad"],
    brow: [0, 0, 20, 7, 50, 0, 70, 6, 100, 0],
  },
  listens: { ...PHONES, length: 2.8, mouth: [0, "mm", 60, "sad"], ...{ frown: [0, 8], eyes: [0, "half", 30, "open"] } },
  refuses: {
    ...DRIVES,
    length: 1.4,
    loop: false,
    turn: [0, 0.5, 16, -0.7, 32, 0.9, 48, -0.7, 64, 0.8, 100, 0.5],
    mouth: [0, "talk", 80, "grin"],
    eyes: [0, "shut", 70, "open"],
  },
  brakes: {
    ...DRIVES,
    length: 0.7,
    lean: [0, 2, 24, 15, 50, 1, 74, 15, 100, 2],
    nod: [0, 0, 24, 12, 50, -6, 74, 12, 100, 0],
    eyes: [0, "wide"],
    brow: [0, 12],
    mouth: [0, "talk"],
    sign: [0, "sweat"],
  },
  screams: {
    ...DRIVES,
    length: 0.5,
    lean: [0, -12, 50, -16, 100, -12],
    upL: [0, 120, 50, 150, 100, 120],
    foreL: [0, 20],
    upR: [0, 120, 50, 150, 100, 120],
    foreR: [0, 20],
    handL: [0, "open"],
    handR: [0, "open"],
    eyes: [0, "wide"],
    brow: [0, 16],
    mouth: [0, "wail"],
  },
} satisfies Record<string, PersonMotion>;

/** Stays seated after he was knocked down, so that he is visible and can answer. */
const DEFIANT = {
  ...DO.sunk,
  slide: [0, 40],
  eyes: [0, "half"],
  brow: [0, 0],
  frown: [0, 12],
  sign: [0, ""],
} satisfies PersonMotion;

/** The skeletons of the opening story, the family dinner. */
export const plotSkeletons = {
  "skel/father": person("father", father),
  "skel/hero": person(
    "hero",
    {
      idle1: { ...DO.idle, ...SAD, eyes: [0, "half", 62, "open"] },
      play3: { ...STRUCK, sign: [0, "sweat"] },
      play1: { ...DO.sink, slide: [0, 0, 50, 40, 100, 40] },
      idle4: { ...DEFIANT, mouth: [0, "sad"] },
      talk2: { ...DEFIANT, mouth: [0, "sad"], nod: [0, 0, 20, 6, 40, -3, 70, 5, 100, 0] },
      play2: {
        ...DO.sunk,
        loop: false,
        length: 0.7,
        slide: [0, 40, 16, -20, 60, 10, 100, 40],
        rise: [0, 0, 16, 34, 36, 0, 50, 10, 62, 0],
        lean: [0, -8, 14, -34, 60, -14, 100, -8],
        nod: [0, 0, 12, -26, 50, 8, 100, 0],
        eyes: [0, "tight"],
        mouth: [0, "wail", 70, "sad"],
        sign: [0, "stars"],
      },
      idle5: { ...DO.idle, ...CROSS, mouth: [0, "sad"] },
    },
    { holds: false },
  ),
  "skel/aunt": person("aunt", {
    idle1: DO.idle,
    idle2: { ...DO.idle, ...CROSS },
    play: { ...DO.blow, ...CROSS, length: 0.8, events: [[44, "spit"]] },
    walk: { ...DO.talk, ...CROSS },
  }),
  "skel/uncle": person("uncle", {
    idle1: DO.idle,
    idle2: { ...DO.idle, ...CROSS },
    idle3: DO.angry,
    play1: DO.point,
    play3: KICK,
    talk: { ...DO.talk, ...CROSS },
  }),
  "skel/heroine": person("waitress", {
    idle1: DO.idle,
    play1: DO.give,
    idle3: { ...DO.idle, ...SAD },
    walk: DO.talk,
    play2: { ...DO.sink, slide: [0, 0, 50, 70, 100, 70] },
    idle2: { ...DO.sunk, slide: [0, 70], mouth: [0, "sad"], eyes: [0, "half", 60, "open"] },
  }),
  "skel/cousin": person("cousin", { idle1: DO.idle }),
  "skel/youngUncle": person("youngUncle", { play: DO.throw, idle2: { ...DO.idle, ...SAD } }),
};
