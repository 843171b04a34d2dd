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

const random = randomFrom(103);
const { note } = handsOf(random);

/** The branches bend, the leaves follow, and the small bells on the ribbons wake up. */
function shakes(rate: number): Sound {
  const leaves = [0, 0.16, 0.34, 0.5].map((at): Layer => [at, paper(0.26, 0.1, rate, random), 0.8]);
  const bells = ["f6", "c7", "a6", "f7", "d7"].map(
    (name, i): Layer => [0.1 + 0.11 * i, note(chime, name, 0.35, rate), 0.22],
  );
  return inRoom(
    layers(rate, [0, creak(0.3, 50, 90, rate, random), 0.25], [0, cloth(0.6, rate, random), 0.6], ...leaves, ...bells),
    0.3,
    HALL,
    rate,
  );
}

/** Something drops through the leaves into the grass. */
const falls = (rate: number): Sound =>
  layers(
    rate,
    [0, paper(0.1, 0.2, rate, random), 0.6],
    [0.09, paper(0.08, 0.2, rate, random), 0.5],
    [0.2, wood(480, 0.2, rate, random)],
    [0.2, cloth(0.12, rate, random), 0.6],
  );

export default {
  "audio/shakes": { make: shakes, loudness: -21 },
  "audio/falls": { make: falls, loudness: -21 },
} satisfies SoundRecipes;
