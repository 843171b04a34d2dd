import { cloth, coins, type Layer, layers, paper, randomFrom, type SoundRecipes, wood } from "#art/sound";

const random = randomFrom(61);

/** Coins on the counter, and goods being wrapped in paper. */
const sold = (rate: number) =>
  layers(
    rate,
    [0, coins(4, 0.22, 0.4, rate, random)],
    [0.02, wood(330, 0.25, rate, random), 0.5],
    [0.2, paper(0.2, 0.7, rate, random), 0.7],
    [0.4, cloth(0.12, rate, random), 0.5],
  );

/** Nine items are put on shelves. */
const restock = (rate: number) =>
  layers(
    rate,
    [0, cloth(0.2, rate, random), 0.8],
    ...Array.from({ length: 9 }, (_, i): Layer => [0.06 + i * 0.045, wood(300 + 34 * i, 0.3, rate, random), 0.7]),
  );

export default {
  "audio/sold": { make: sold, loudness: -21 },
  "audio/restock": { make: restock, loudness: -22 },
} satisfies SoundRecipes;
