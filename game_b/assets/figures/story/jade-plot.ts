/*
 * Defines the figures for a story and for its slapping game, from shared motions with a few
 * channels replaced. The keys "skel/shy" and "skel/whx" occur in both records with different
 * animations, so spreading the two into one object would lose some. In the game, the three "da"
 * events of `shan3` come about 0.3 s apart, and the head in `shouji3` jerks at 8, 36 and 64 % of
 * one second, so a change to one rhythm needs the same change in the other.
 */
import { person } from "../skeletons";
import { after, CROSS, DO, SAD, SLAP, STRUCK } from "./moods";

/** Keeps the pose in which `surprised` ends. */
const STARTLED = {
  ...DO.idle,
  upL: [0, 42],
  foreL: [0, 96],
  upR: [0, 42],
  foreR: [0, 96],
  handL: [0, "open"],
  handR: [0, "open"],
  eyes: [0, "wide"],
  mouth: [0, "oh"],
  brow: [0, 13],
} as const;

/**
 * `daren` and `aida` fit together if they start at the same time: the blow's event comes at 49 %
 * of 0.8 s, or 0.39 s, and the victim holds his first pose for 0.42 s before he sinks. `aida` ends
 * with `slide` at 40, and `idle_aida` keeps 40, since he would otherwise jump sideways when the
 * animation changes.
 */
export const jadePlotSkeletons = {
  "skel/mxy": person("auctioneer", { play1: DO.idle, play2: { ...DO.point, length: 1.2 }, play3: DO.talk }),
  "skel/hero": person(
    "hero",
    { idle1: DO.idle, idle2: { ...DO.idle, ...CROSS }, play: DO.bow, talk1: DO.talk },
    { holds: false },
  ),
  "skel/whx": person("cousin", { speak: DO.talk, shouji: STRUCK }),
  "skel/madam": person("madam", { slap: SLAP }),
  "skel/shy": person("boss", {
    idle_z2: { ...DO.idle, ...CROSS },
    speak2: { ...DO.talk, ...CROSS },
    speak3: DO.talk,
    shan: SLAP,
    daren: { ...SLAP, length: 0.8, slide: [0, 0, 34, 90, 49, 130, 74, 130, 100, 0], events: [[49, "da"]] },
  }),
  "skel/wdq": person("banker", {
    idle1: DO.idle,
    speak1: DO.talk,
    jingya: DO.surprised,
    idle_jingya: STARTLED,
    speak_jingya: { ...STARTLED, mouth: [0, "talk"] },
    aida: after(0.42, { ...DO.sink, slide: [0, 0, 50, 40, 100, 40] }),
    idle_aida: { ...DO.sunk, ...SAD, slide: [0, 40], mouth: [0, "wail", 40, "sad"] },
  }),
};

/** The slapping game. Each slap hits 0.3 s after it has started. */
export const slapSkeletons = {
  "skel/shy": person("boss", {
    idle_b: { ...DO.idle, ...CROSS },
    shan: SLAP,
    shan2: {
      ...SLAP,
      upR: [0, 10, 20, -50, 38, -60, 49, 84, 64, 112, 100, 14],
      foreR: [0, 6, 20, -70, 38, -60, 49, 4, 64, 10, 100, 6],
      lean: [0, 0, 36, 12, 50, -14, 66, -10, 100, 0],
      hipX: [0, 0, 36, 18, 50, -20, 100, 0],
    },
    shan3: {
      ...SLAP,
      length: 1.05,
      upR: [0, 10, 12, 146, 20, 150, 29, 90, 38, 30, 48, 120, 57, 92, 66, 30, 76, 140, 86, 92, 100, 14],
      foreR: [0, 6, 12, 44, 20, 50, 29, 0, 38, -20, 48, 40, 57, 0, 66, -20, 76, 40, 86, 0, 100, 6],
      lean: [0, 0, 20, -14, 29, 16, 44, -6, 57, 16, 72, -8, 86, 18, 100, 0],
      hipX: [0, 0, 20, -16, 29, 22, 44, 0, 57, 22, 72, 0, 86, 24, 100, 0],
      events: [
        [29, "da"],
        [57, "da"],
        [86, "da"],
      ],
    },
  }),
  "skel/whx": person(
    "cousin",
    {
      idle: { ...DO.idle, ...SAD },
      shouji: STRUCK,
      shouji2: {
        ...STRUCK,
        length: 0.7,
        turn: [0, 0, 12, 1.3, 60, 0.6, 100, 0],
        nod: [0, 0, 12, 28, 40, 14, 100, 4],
        lean: [0, 0, 14, 18, 60, 6, 100, 2],
      },
      shouji3: {
        ...STRUCK,
        length: 1,
        nod: [0, 0, 8, -30, 24, -6, 36, 26, 52, 4, 64, -30, 84, -14, 100, -4],
        lean: [0, 0, 8, -18, 24, -4, 36, 18, 52, 0, 64, -22, 100, -3],
      },
    },
    { holds: false },
  ),
};
