import { person } from "../skeletons";
import { CROSS, DO, SAD } from "./moods";

export const auctionSkeletons = {
  "skel/auctioneer": person("auctioneer", {
    idle1: DO.idle,
    idle2: DO.talk,
    play: {
      ...DO.idle,
      loop: false,
      length: 0.9,
      upL: [0, 24, 30, 130, 42, 134, 52, 40, 60, 48, 100, 24],
      foreL: [0, 62, 30, 40, 52, 30, 60, 36, 100, 62],
      lean: [0, 0, 34, -10, 52, 13, 70, 8, 100, 0],
      mouth: [0, "mm", 40, "ah", 76, "grin"],
      events: [[52, "knock"]],
    },
  }),
};

/** The auction's story. Where two people are seen as one, the page's own thing puts them together. */
export const auctionPlotSkeletons = {
  "skel/wmy": person("actor", {
    idle1: DO.idle,
    speak1: DO.talk,
    play1: DO.take,
    idle2: { ...DO.idle, ...CROSS },
    speak2: { ...DO.talk, ...CROSS },
    play2: { ...DO.punch, length: 0.8, handR: [0, "open"] },
  }),
  "skel/hero": person("hero", { idle1: DO.idle, talk1: DO.talk }, { holds: false }),
  "skel/wyx": person("cook", {
    idle2: { ...DO.idle, ...CROSS },
    speak: DO.talk,
    chong1: DO.lunge,
    reng: DO.throw,
    chong2: { ...DO.lunge, length: 1.2 },
    dao1: { ...DO.down, mouth: [0, "talk"] },
    dao2: { ...DO.lie, sign: [0, ""] },
    dao3: { ...DO.lie, sign: [0, ""] },
  }),
  "skel/swq": person("sage", { idle1: DO.idle, speak: { ...DO.talk, ...SAD, mouth: [0, "talk"] } }),
};
