import { chime, cloth, type Effect, handsOf, inRoom, layers, randomFrom, vibraphone } from "#art/sound";
import { HALL } from "./rooms";

const random = randomFrom(89);
const { run } = handsOf(random);

/**
 * Played when the contents of a stone become visible. Rarer ones ring longer. `gap` is the time between two notes in
 * seconds.
 */
export const shine = (notes: string, quality: number, gap: number): Effect => ({
  make: (rate) =>
    inRoom(
      layers(
        rate,
        [0, cloth(0.18, rate, random), 0.4],
        [0.05, run(vibraphone, notes, gap, 0.6, rate, 0.9 + 0.4 * quality)],
        [0.11, run(chime, notes, gap, 0.35, rate), 0.22 + 0.12 * quality],
      ),
      0.13 + 0.08 * quality,
      HALL,
      rate,
    ),
  loudness: -20 + 0.7 * quality,
});
