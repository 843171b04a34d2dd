import {
  chime,
  cloth,
  handsOf,
  inRoom,
  type Layer,
  layers,
  paper,
  randomFrom,
  type Sound,
  type SoundRecipes,
  wood,
} from "#art/sound";
import { HALL } from "../sound/rooms";
import { creak } from "../sound/street";
import { bubble } from "../sound/water";

const random = randomFrom(103);
const { note } = handsOf(random);

/** The branches bend, followed by the leaves and the small bells on the ribbons. */
const shakes =
  (notes: string) =>
  (rate: number): Sound => {
    const leaves = [0, 0.16, 0.34, 0.5].map((at): Layer => [at, paper(0.26, 0.1, rate, random), 0.8]);
    const bells = notes.split(" ").map((name, i): Layer => [0.1 + 0.11 * i, note(chime, name, 0.35, rate), 0.22]);
    return inRoom(
      layers(
        rate,
        [0, creak(0.3, 50, 90, rate, random), 0.25],
        [0, cloth(0.6, rate, random), 0.6],
        ...leaves,
        ...bells,
      ),
      0.3,
      HALL,
      rate,
    );
  };

/** Something falls through the leaves into the grass. */
const falls = (rate: number): Sound =>
  layers(
    rate,
    [0, paper(0.1, 0.2, rate, random), 0.6],
    [0.09, paper(0.08, 0.2, rate, random), 0.5],
    [0.2, wood(480, 0.2, rate, random)],
    [0.2, cloth(0.12, rate, random), 0.6],
  );

/** A bird flies out of the leaves and calls. */
const flutters = (rate: number): Sound =>
  layers(
    rate,
    ...Array.from({ length: 7 }, (_, i): Layer => [0.07 * i, cloth(0.06, rate, random), 0.9 - 0.1 * i]),
    [0.1, bubble(1500, 2600, 0.06, rate), 0.5],
    [0.2, bubble(1700, 2900, 0.07, rate), 0.5],
  );

export default {
  "audio/shakes": { make: shakes("f6 c7 a6 f7 d7"), loudness: -21 },
  "audio/shakes-2": { make: shakes("c6 f6 d6 a6 f7"), loudness: -21 },
  "audio/shakes-3": { make: shakes("a6 d7 c7 f6 c7"), loudness: -21 },
  "audio/flutters": { make: flutters, loudness: -24 },
  "audio/falls": { make: falls, loudness: -21 },
} satisfies SoundRecipes;
