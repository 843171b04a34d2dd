import { layers, randomFrom, type SoundRecipes, utter, warm, whoosh, wood } from "#art/sound";
import { qualitySound } from "../sound/quality";
import { SPEAKERS } from "../sound/speakers";
import { bubble } from "../sound/water";

const random = randomFrom(17);

/** A short question without words. */
const hm = (rate: number) =>
  utter(
    [
      [0, 2, 0.2, 0.2, "u"],
      [0.08, 3, 0.9, 0.05, "u"],
      [0.26, 9, 0.8, 0.05, "o"],
      [0.36, 10, 0, 0.2, "o"],
    ],
    SPEAKERS.苗青禾,
    rate,
    random,
  );

const mew = (rate: number) =>
  utter(
    [
      [0, 12, 0.1, 0.15, "i"],
      [0.1, 16, 0.9, 0.03, "i"],
      [0.3, 14, 0.8, 0.04, "a"],
      [0.5, 8, 0, 0.15, "u"],
    ],
    SPEAKERS.苗青禾,
    rate,
    random,
  );

export default {
  /** A board is lifted from the pile, and falls back onto it. */
  "audio/lift": {
    make: (rate) =>
      warm(layers(rate, [0, wood(520, 0.12, rate, random)], [0.05, wood(690, 0.14, rate, random), 0.5]), 3),
    loudness: -26,
  },
  "audio/drop": {
    make: (rate) => warm(layers(rate, [0, wood(390, 0.3, rate, random)], [0.07, wood(510, 0.2, rate, random), 0.6]), 3),
    loudness: -22,
  },
  /** Answers of the things and people in the room to a touch. */
  "audio/hm": { make: hm, loudness: -24 },
  "audio/mews": { make: mew, loudness: -26 },
  "audio/squeaks": {
    make: (rate) => layers(rate, [0, bubble(1300, 2300, 0.06, rate)], [0.1, bubble(1500, 2700, 0.05, rate), 0.8]),
    loudness: -27,
  },
  "audio/rustles": {
    make: (rate) => layers(rate, [0, whoosh(0.14, 1500, rate, random)], [0.12, whoosh(0.2, 1150, rate, random), 0.7]),
    loudness: -29,
  },
  /** Played for each repaired thing. */
  "audio/mended": qualitySound(1),
  /** Played when another home is entered for the first time. */
  "audio/welcome": qualitySound(3),
} satisfies SoundRecipes;
