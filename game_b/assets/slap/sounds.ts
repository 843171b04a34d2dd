/*
 * Supplies the sounds of the slap page: the gallop tune as its music, a blow from the shared slap
 * function, and a cry. The cry is first uttered with one speaker's voice and then placed in the
 * acoustics of the street.
 */
import { inRoom, randomFrom, type SoundRecipes, utter } from "#art/sound";
import { slap } from "../sound/blows";
import { STREET } from "../sound/rooms";
import { SPEAKERS } from "../sound/speakers";
import { gallop } from "../sound/tunes/gallop";

const random = randomFrom(73);

/** A cry of indignation rather than of pain. */
const yelp = (rate: number) =>
  inRoom(
    utter(
      [
        [0, 3, 0.2, 0.3, "a"],
        [0.05, 12, 1, 0.1, "a"],
        [0.16, 14, 0.9, 0, "a"],
        [0.27, 5, 0.5, 0.1, "u"],
        [0.33, 7, 0.6, 0.1, "u"],
        [0.47, 1, 0, 0.2, "o"],
      ],
      SPEAKERS.钱多宝,
      rate,
      random,
    ),
    0.15,
    STREET,
    rate,
  );

export default {
  "audio/bgm": gallop,
  "audio/slap": slap(950),
  "audio/beHit": { make: yelp, loudness: -21 },
} satisfies SoundRecipes;
