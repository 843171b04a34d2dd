import { cloth, layers, randomFrom, type SoundRecipes, wood } from "#art/sound";

const random = randomFrom(53);

/** A board is pulled out of the grass, and dropped on the pile. */
const board = (rate: number) =>
  layers(
    rate,
    [0, cloth(0.16, rate, random), 0.5],
    [0.3, wood(330, 0.5, rate, random)],
    [0.304, wood(720, 0.3, rate, random), 0.6],
  );

export default { "audio/board": { make: board, loudness: -22 } } satisfies SoundRecipes;
