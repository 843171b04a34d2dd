/*
 * Mixes six short sound effects for handling and trading stones out of layered noises of stone,
 * wood, cloth, paper and coins. `set` is the shared building block, one stone put down, and three
 * of the recipes call it with different pitches and delays. A recipe gets the sample rate, places
 * its layers by start time in seconds, and states its loudness beside the mix.
 */
import { chime, cloth, coins, handsOf, layers, paper, randomFrom, type SoundRecipes, stone, wood } from "#art/sound";

/**
 * One generator serves the whole file, so an added layer changes the random values that later
 * layers draw.
 */
const random = randomFrom(83);
const { run } = handsOf(random);

/** Something heavy is put down on felt. */
const set = (hz: number, rate: number) =>
  layers(
    rate,
    [0, stone(hz, rate, random)],
    [0, wood(180, 0.25, rate, random), 0.5],
    [0.01, cloth(0.1, rate, random), 0.4],
  );

export default {
  "audio/stone": { make: (rate) => set(340, rate), loudness: -22 },
  "audio/stones": {
    // Three stones land 0.12 s apart, and their pitches of 300, 360 and 330 Hz keep them from
    // sounding like one repeated sample.
    make: (rate) =>
      layers(
        rate,
        [0, cloth(0.2, rate, random), 0.6],
        [0.08, set(300, rate)],
        [0.2, set(360, rate)],
        [0.32, set(330, rate)],
      ),
    loudness: -21,
  },
  /** A fingernail taps on the stone. */
  "audio/tap": {
    make: (rate) => layers(rate, [0, stone(900, rate, random)], [0.09, stone(980, rate, random), 0.7]),
    loudness: -23,
  },
  "audio/cheaper": {
    // The notes rise here, while the two knocks of `audio/dearer` fall from 390 to 310 Hz.
    make: (rate) =>
      layers(rate, [0, wood(520, 0.3, rate, random), 0.5], [0.03, run(chime, "c6 f6 a6", 0.07, 0.5, rate)]),
    loudness: -21,
  },
  "audio/dearer": {
    make: (rate) => layers(rate, [0, wood(390, 0.4, rate, random)], [0.12, wood(310, 0.5, rate, random)]),
    loudness: -21,
  },
  "audio/sold": {
    make: (rate) =>
      layers(
        rate,
        [0, coins(7, 0.25, 0.4, rate, random)],
        [0.25, paper(0.15, 0.7, rate, random), 0.6],
        [0.36, set(280, rate)],
      ),
    loudness: -20,
  },
} satisfies SoundRecipes;
