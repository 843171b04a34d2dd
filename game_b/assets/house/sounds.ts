import { layers, randomFrom, type SoundRecipes, wood } from "#art/sound";
import { qualitySound } from "../sound/quality";

const random = randomFrom(17);

export default {
  /** A board is lifted from the pile, and falls back onto it. */
  "audio/lift": {
    make: (rate) => layers(rate, [0, wood(520, 0.12, rate, random)], [0.05, wood(690, 0.14, rate, random), 0.5]),
    loudness: -26,
  },
  "audio/drop": {
    make: (rate) => layers(rate, [0, wood(230, 0.3, rate, random)], [0.07, wood(300, 0.2, rate, random), 0.6]),
    loudness: -22,
  },
  /** Played for each repaired thing. */
  "audio/mended": qualitySound(1),
  /** Played when another home is entered for the first time. */
  "audio/welcome": qualitySound(3),
} satisfies SoundRecipes;
