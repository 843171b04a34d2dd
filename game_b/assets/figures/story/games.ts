import type { PersonMotion } from "#engine/figures";
import { BEAST } from "../motions/beast";
import { BIRD } from "../motions/bird";
import { beast, bird, person } from "../skeletons";
import { CROSS, DO, KICK, SAD, STRUCK, STRUCK_BACK } from "./moods";

const FREEZING_IN_BED = {
  ...DO.lie,
  length: 1,
  nod: [0, -6, 10, -9, 20, -6, 30, -9, 40, -6, 50, -10, 60, -6, 70, -9, 80, -6, 90, -9, 100, -6],
  eyes: [0, "tight", 60, "half", 90, "tight"],
  mouth: [0, "grit"],
  frown: [0, -14],
  sign: [0, ""],
} satisfies PersonMotion;

/** On the floor, with her arms round herself. */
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

export const houseSkeletons = {
  "skel/cat": beast("cat"),
  "skel/heroine": person("heiress", { idle: DO.sit }),
  "skel/sleeper": person("heiress", { lie: { ...DO.lie, side: [0, 0.2] }, freeze: FREEZING_IN_BED }),
  "skel/squatter": person("heiress", { idle: SQUATS }),
};

export const blowSkeletons = {
  "skel/boy": person(
    "hero",
    {
      idle1: { ...DO.idle, side: [0, 0.3] },
      idle2: DO.pant,
      idle3: DO.cheer,
      play1: DO.blow,
      play2: { ...DO.blow, length: 1, squash: [0, 0, 30, -0.07, 46, 0.08, 76, 0.05, 100, 0] },
    },
    { holds: false },
  ),
  "skel/girl": person("heiress", {
    play1: DO.blow,
    play2: { ...DO.blow, length: 1.6, sign: [0, "sweat"] },
    play3: { ...DO.pant, mouth: [0, "oh", 30, "ah", 60, "oh"] },
    play4: DO.sunk,
    idle2: DO.laugh,
  }),
};

export const boxingSkeletons = {
  "skel/uncle": person("fighter", {
    bao: DO.burst,
    idle1: { ...DO.idle, ...CROSS },
    idle2: DO.angry,
    shouji1: { ...STRUCK, length: 0.5 },
    shouji2: { ...STRUCK_BACK, length: 0.5 },
    gongji1: { ...DO.punch, length: 0.8 },
    gongji2: { ...DO.kick, length: 0.8 },
  }),
};

const begs = { qitao: { ...DO.bow, length: 1.3 }, duobi: DO.dodge };

export const begSkeletons = {
  "skel/xj": person("beggar", begs),
  "skel/wbg": person("madam", begs),
  "skel/kicker": person("madam", { ti: KICK }),
  "skel/kicked": person("beggar", { beiti: DO.fall, idle: DO.down }),
};

/** Over the head, and down, again and again. */
const DIG = {
  ...DO.dig,
  loop: true,
  upR: [0, 40, 36, 164, 44, 166, 56, 62, 70, 58, 100, 40],
  foreR: [0, 40, 36, 12, 44, 14, 56, 4, 70, 8, 100, 40],
} satisfies PersonMotion;

export const quarrySkeletons = {
  "skel/digger": person("digger", {
    play1: { ...DIG, length: 0.8 },
    play2: { ...DIG, length: 0.62, sign: [0, "sweat"], eyes: [0, "tight"] },
  }),
};

/** A ribbon is in his hand, so nothing else is. */
export const wishSkeletons = {
  "skel/wisher": person(
    "hero",
    { cheer: { ...DO.cheer, upR: [0, 100, 22, 150, 40, 160, 62, 148, 100, 100] } },
    { holds: false },
  ),
};

export const pubSkeletons = {
  "skel/host1": person("banker"),
  "skel/host2": person("boss"),
};

export const stallSkeletons = {
  "skel/role/customer1": person("housewife"),
  "skel/role/customer2": person("porter"),
  "skel/role/customer3": person("oldMan"),
  "skel/role/customer4": person("student"),
};

const prey = { pao: BEAST.run, play2: BEAST.caught };
const fowl = { pao: BIRD.run, play2: BIRD.caught };

/** The folder "animal" is what runs: one is drawn at random. */
export const huntSkeletons = {
  "skel/person": person("walker", {
    go: DO.walk,
    play2: { ...DO.shiver, ...SAD, eyes: [0, "wide", 50, "tight"], mouth: [0, "wail"], sign: [0, "sweat"] },
  }),
  "skel/animal/goat": beast("goat", prey),
  "skel/animal/pig": beast("pig", prey),
  "skel/animal/deer": beast("deer", prey),
  "skel/animal/goose": bird("goose", fowl),
  "skel/animal/rooster": bird("rooster", fowl),
};
