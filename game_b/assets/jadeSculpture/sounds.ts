/*
 * Builds the sounds of carving: four rising blows, a closing melody for each of four qualities,
 * and an unlocking click with a chime. Blows and melodies come from lists, whose numbers end up in
 * the paths.
 */
import { chime, grinding, handsOf, layers, randomFrom, type SoundRecipes, steel, stone, warm, wood } from "#art/sound";
import { shine } from "../sound/shine";

const random = randomFrom(101);
const { run } = handsOf(random);

/** A mallet hits a chisel, and chips fall on the bench. Each blow has a slightly higher pitch. */
const blow = (step: number) => (rate: number) =>
  warm(
    layers(
      rate,
      [0, wood(230 + 22 * step, 0.25, rate, random)],
      [0.002, steel(1250 + 130 * step, 0.16, rate, random), 0.34],
      [0.004, stone(620 + 70 * step, rate, random), 0.8],
      [0.05, grinding(0.14, 2600, 90, rate, random), 0.22],
    ),
    3,
  );

/**
 * The index is the quality in the path, so these paths count from 0, while the blows count from 1.
 */
const SHINES = ["f5 c6", "f5 a5 c6", "f5 a5 c6 f6", "c5 f5 a5 c6 f6 a6 c7"];

/**
 * The blows grow louder as well as higher: step 1 has a loudness of -21.2 and wood at 252 Hz, step
 * 4 has -18.8 and 318 Hz.
 */
export default {
  ...Object.fromEntries(
    [1, 2, 3, 4].map((step) => [`audio/blow-${step}`, { make: blow(step), loudness: -22 + step * 0.8 }]),
  ),
  ...Object.fromEntries(SHINES.map((notes, quality) => [`audio/done-${quality}`, shine(notes, quality, 0.09)])),
  "audio/unlock": {
    make: (rate) =>
      layers(
        rate,
        [0, steel(700, 0.2, rate, random), 0.6],
        [0.07, steel(980, 0.3, rate, random)],
        [0.14, run(chime, "f6 c7", 0.06, 0.4, rate), 0.4],
      ),
    loudness: -21,
  },
} satisfies SoundRecipes;
