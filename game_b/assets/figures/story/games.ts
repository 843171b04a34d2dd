/*
 * Assembles the skeletons for several small games by varying shared motions. A motion is a spread
 * of `DO` or a mood, followed by the channels that differ, so the order matters: a later channel
 * replaces the whole earlier one, and keys aren't merged. Times within a channel are percentages
 * of `length`, which is in seconds. `person` then adds the result to the standard animations,
 * where an equal name replaces the standard one.
 */
import type { PersonMotion } from "#engine/figures";
import { beast, person } from "../skeletons";
import { CROSS, DO, KICK, SAD, STRUCK, STRUCK_BACK } from "./moods";

/**
 * Shivers: the head swings between -6 and about -9 five times in one second. It ends at -6, where
 * it began, so a repeat doesn't jerk.
 */
const FREEZING_IN_BED = {
  ...DO.lie,
  length: 1,
  nod: [0, -6, 10, -9, 20, -6, 30, -9, 40, -6, 50, -10, 60, -6, 70, -9, 80, -6, 90, -9, 100, -6],
  eyes: [0, "tight", 60, "half", 90, "tight"],
  mouth: [0, "grit"],
  frown: [0, -14],
  sign: [0, ""],
} satisfies PersonMotion;

/** Sits on the floor with her arms around herself. */
const SQUATS = {
  ...DO.sunk,
  ...SAD,
  footLX: [0, 34],
  footRX: [0, 66],
  footLT: [0, 0],
  footRT: [0, 0],
  slide: [0, -2, 10, 2, 20, -2, 30, 2, 40, -2, 50, 2, 60, 0, 100, 0],
  eyes: [0, "half", 60, "shut", 64, "half"],
  sign: [0, ""],
} satisfies PersonMotion;

/** Leans over the bed with the medicine until she has swallowed it. */
const FEEDS = {
  ...DO.give,
  length: 1.8,
  side: [0, 0.5],
  lean: [0, 0, 30, 20, 80, 20, 100, 4],
  nod: [0, 0, 30, 12, 80, 12, 100, 0],
  sign: [0, ""],
} satisfies PersonMotion;

/**
 * Plays once. The forearm rises from 32 to 96 within 0.32 s (16 % of 2 s) and is back at 32 at the
 * end.
 */
const SITS_GLAD = {
  ...DO.sit,
  loop: false,
  length: 2,
  nod: [0, 0, 12, 12, 26, -6, 40, 10, 54, -4, 80, 4, 100, 0],
  shrug: [0, 0, 14, 14, 60, 10, 100, 0],
  foreR: [0, 32, 16, 96, 74, 92, 100, 32],
  eyes: [0, "glad"],
  mouth: [0, "laugh", 80, "grin"],
} satisfies PersonMotion;

/**
 * The heiress has a separate skeleton for each situation, so `idle` can mean sitting in one and
 * squatting in another.
 */
export const houseSkeletons = {
  "skel/nurse": person("hero", { feed: FEEDS }, { holds: false }),
  "skel/cat": beast("cat"),
  "skel/heroine": person("heiress", { idle: DO.sit, glad: SITS_GLAD }),
  "skel/sleeper": person("heiress", { lie: { ...DO.lie, side: [0, 0.2] }, freeze: FREEZING_IN_BED }),
  "skel/squatter": person("heiress", { idle: SQUATS }),
};

/**
 * `play2` of the boy overrides `squash`: he is pressed down most at 0.3 s and stretched most at
 * 0.46 s.
 */
export const blowSkeletons = {
  "skel/boy": person(
    "hero",
    {
      idle1: { ...DO.idle, side: [0, 0.3] },
      idle2: DO.pant,
      idle3: DO.cheer,
      lost: DO.cry,
      play1: DO.blow,
      play2: { ...DO.blow, length: 1, squash: [0, 0, 30, -0.07, 46, 0.08, 76, 0.05, 100, 0] },
    },
    { holds: false },
  ),
  "skel/girl": person("heiress", {
    idle: { ...DO.idle, side: [0, 0.3] },
    play1: { ...DO.idle, ...CROSS, side: [0, 0.3], mouth: [0, "grin"] },
    play2: { ...DO.pant, length: 1.5, lean: [0, 6], curl: [0, 6, 50, 3, 100, 6] },
    play3: { ...DO.pant, mouth: [0, "oh", 30, "ah", 60, "oh"] },
    play4: DO.cry,
    idle2: DO.laugh,
    blow: { ...DO.blow, side: [0, 0.5] },
  }),
};

/** Sits on the ground and sees stars. */
const KNOCKED_OUT = {
  ...DO.sunk,
  length: 0.9,
  lean: [0, -8, 25, 4, 50, -8, 75, -20, 100, -8],
  nod: [0, 0, 25, 16, 50, 0, 75, -16, 100, 0],
  eyes: [0, "tight"],
  mouth: [0, "wail"],
  sign: [0, "stars"],
} satisfies PersonMotion;

/**
 * A new `length` changes only the speed. `STRUCK_BACK` turns the head furthest at 12 %, which is
 * 0.06 s here and 0.072 s at its own length of 0.6 s.
 */
export const boxingSkeletons = {
  "skel/uncle": person("fighter", {
    bao: DO.burst,
    idle1: { ...DO.idle, ...CROSS },
    idle2: DO.angry,
    shouji1: { ...STRUCK, length: 0.5 },
    shouji2: { ...STRUCK_BACK, length: 0.5 },
    gongji1: { ...DO.punch, length: 1.2 },
    gongji2: { ...DO.kick, length: 1.2 },
    sink: DO.sink,
    sunk: KNOCKED_OUT,
  }),
};

/**
 * The resting pose for the two reactions below. `DUCKS` starts and ends with `upR` at 40 as here,
 * so change these values together.
 */
const BEGS = {
  ...DO.sunk,
  ...SAD,
  upR: [0, 40, 50, 46, 100, 40],
  foreR: [0, 50, 50, 44, 100, 50],
  eyes: [0, "half", 60, "shut", 66, "half"],
  sign: [0, ""],
} satisfies PersonMotion;
/**
 * Bows twice, with `lean` at 22 and then 24. `frown` and `brow` are set again to remove the sad
 * brows that come with `BEGS`.
 */
const THANKS = {
  ...BEGS,
  loop: false,
  length: 1,
  lean: [0, -8, 12, -14, 34, 22, 54, 16, 70, 24, 100, -8],
  nod: [0, 0, 12, -8, 34, 10, 54, 2, 70, 10, 100, 0],
  eyes: [0, "wide", 16, "glad", 92, "half"],
  mouth: [0, "oh", 16, "laugh", 90, "grin"],
  frown: [0, 0],
  brow: [0, 8],
} satisfies PersonMotion;
/**
 * Is 60 aside after 0.21 s, stays there until 0.5 s and then slides back, so the next pose starts
 * from the old place.
 */
const DUCKS = {
  ...BEGS,
  loop: false,
  length: 0.8,
  slide: [0, 0, 26, -60, 62, -60, 100, 0],
  lean: [0, -8, 24, -34, 62, -28, 100, -8],
  nod: [0, 0, 24, -16, 62, -6, 100, 0],
  upR: [0, 40, 24, 130, 62, 120, 100, 40],
  eyes: [0, "wide", 24, "tight", 70, "wide"],
  mouth: [0, "oh", 24, "wail", 70, "oh"],
} satisfies PersonMotion;
/**
 * Shared by both beggars, so a renamed animation changes for both.
 */
const begs = { idle: BEGS, qitao: THANKS, duobi: DUCKS };

export const begSkeletons = {
  "skel/xj": person("beggar", begs, { holds: false }),
  "skel/wbg": person("madam", begs),
  "skel/kicker": person("madam", { ti: KICK, proud: { ...DO.talk, ...CROSS } }),
  "skel/kicked": person("beggar", { stand: DO.idle, beiti: DO.sink, idle: DO.sunk }, { holds: false }),
};

/** Repeatedly swings the tool over the head and down. */
const DIG = {
  ...DO.dig,
  loop: true,
  upR: [0, 40, 36, 164, 44, 166, 56, 62, 70, 58, 100, 40],
  foreR: [0, 40, 36, 12, 44, 14, 56, 4, 70, 8, 100, 40],
} satisfies PersonMotion;

/**
 * Both play the same swing. The tool is highest at 44 %, after 0.4 s in `play1` and 0.27 s in
 * `play2`.
 */
export const quarrySkeletons = {
  "skel/digger": person("digger", {
    play1: { ...DIG, length: 0.9 },
    play2: { ...DIG, length: 0.62, sign: [0, "sweat"], eyes: [0, "tight"] },
  }),
};

/** His hands are empty, because the ribbon is a separate part. */
export const wishSkeletons = {
  "skel/wisher": person(
    "hero",
    { cheer: { ...DO.cheer, upR: [0, 100, 22, 150, 40, 160, 62, 148, 100, 100] } },
    { holds: false },
  ),
};

/** The body is behind a narrow bar, so one hand stays near the face and the other one low. */
const GASPS = {
  ...DO.surprised,
  upL: [0, 10, 28, 18, 100, 10],
  foreL: [0, 6],
  upR: [0, 10, 12, 6, 28, 40, 44, 24, 100, 20],
  foreR: [0, 6, 12, 0, 28, 116, 46, 130, 100, 126],
} satisfies PersonMotion;

export const pubSkeletons = {
  "skel/host1": person("banker", { surprised: GASPS }),
  "skel/host2": person("boss", { surprised: GASPS }),
};

/**
 * Without `more`, these have just the animations in `PERSON`.
 */
export const stallSkeletons = {
  "skel/role/customer1": person("housewife"),
  "skel/role/customer2": person("porter"),
  "skel/role/customer3": person("oldMan"),
  "skel/role/customer4": person("student"),
  "skel/role/customer5": person("walker"),
  "skel/role/customer6": person("farmer"),
  "skel/role/customer7": person("miner"),
  "skel/role/customer8": person("girl"),
};
