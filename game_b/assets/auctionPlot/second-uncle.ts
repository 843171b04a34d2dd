import { skeleton, thing } from "#engine/figures";
import { at } from "#engine/layout";

const alone = { hero: { alpha: [0, 0] } } as const;
const HERO = { x: [0, 125], y: [0, -32] } as const;
const COOK = { x: [0, 255], y: [0, -36] } as const;
const lies = { cook: { plays: [0, "lieStill"], ...COOK }, hero: { plays: [0, "sunk"], ...HERO } } as const;

/** 二舅 with his noodles. At the end he lies in the arms of 林远, and both speak. */
export const secondUncle = thing({
  size: [300, 400],
  parts: [
    skeleton("hero", "auctionPlot://skel/hero", at(-190, 0)),
    skeleton("cook", "auctionPlot://skel/cook", at(0, 0)),
  ],
  animations: {
    idle2: { length: 3.8, loop: true, moves: { ...alone, cook: { plays: [0, "cross"] } } },
    speak: { length: 2.6, loop: true, moves: { ...alone, cook: { plays: [0, "talk"] } } },
    chong1: { length: 0.9, moves: { ...alone, cook: { plays: [0, "lunge"] } } },
    // As long as his last words, since their speech bubble disappears when the animation ends.
    reng: { length: 4, moves: { ...alone, cook: { plays: [0, "talk", 72, "throw"] } }, events: [[86, "throw"]] },
    chong2: { length: 1.2, moves: { ...alone, cook: { plays: [0, "leap"] } } },
    dao1: { length: 2, loop: true, moves: { ...lies, cook: { plays: [0, "speakLying"], ...COOK } } },
    dao2: { length: 3.8, loop: true, moves: lies },
    dao3: { length: 2.6, loop: true, moves: { ...lies, hero: { plays: [0, "speakSunk"], ...HERO } } },
  },
});
