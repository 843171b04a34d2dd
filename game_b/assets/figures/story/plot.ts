import { person } from "../skeletons";
import { CROSS, DO, KICK, SAD, SPEAKS_LYING, STRUCK } from "./moods";

/** The opening: the family dinner. */
export const plotSkeletons = {
  "skel/hero": person(
    "hero",
    {
      idle1: DO.idle,
      play3: { ...STRUCK, sign: [0, "sweat"] },
      play1: DO.fall,
      idle4: DO.down,
      talk2: SPEAKS_LYING,
      play2: {
        ...DO.down,
        loop: false,
        length: 0.7,
        slide: [0, 0, 20, -46, 100, -40],
        mouth: [0, "wail"],
        sign: [0, "stars"],
      },
      idle5: { ...DO.idle, ...CROSS },
    },
    { holds: false },
  ),
  "skel/aunt": person("aunt", {
    idle1: DO.idle,
    idle2: { ...DO.idle, ...CROSS },
    play: { ...DO.throw, length: 0.8, events: [[51, "spit"]] },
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
    play2: DO.fall,
    idle2: DO.down,
  }),
  "skel/cousin": person("cousin", { idle1: DO.idle }),
  "skel/youngUncle": person("youngUncle", { play: DO.throw, idle2: { ...DO.idle, ...SAD } }),
};
