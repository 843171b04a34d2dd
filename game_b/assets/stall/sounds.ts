import { cloth, layers, randomFrom, type SoundRecipes, warm, wood } from "#art/sound";

const random = randomFrom(67);

/** Something is put on a shelf. */
const shelved = (rate: number) =>
  layers(
    rate,
    [0, cloth(0.1, rate, random), 0.5],
    [0.05, wood(260, 0.22, rate, random)],
    [0.11, wood(390, 0.14, rate, random), 0.4],
  );

/** A customer knocks on the stall. */
const calls = (rate: number) =>
  warm(layers(rate, [0, wood(520, 0.12, rate, random)], [0.12, wood(620, 0.12, rate, random), 0.8]), 3);

export default {
  "audio/shelved": { make: shelved, loudness: -22 },
  "audio/calls": { make: calls, loudness: -26 },
} satisfies SoundRecipes;
