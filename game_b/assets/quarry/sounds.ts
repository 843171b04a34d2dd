import {
  between,
  coin,
  inRoom,
  type Layer,
  layers,
  randomFrom,
  type Sound,
  type SoundRecipes,
  steel,
  stone,
  warm,
  whoosh,
  wood,
} from "#art/sound";
import { thump } from "../sound/blows";
import { HALL } from "../sound/rooms";

const random = randomFrom(101);

/** Steel bites, and two splinters jump off. */
const bites = (rate: number): Sound =>
  inRoom(
    layers(
      rate,
      [0, warm(layers(rate, [0, stone(520, rate, random)], [0, wood(330, 0.4, rate, random), 0.8]), 3), 2],
      [0, steel(1250, 0.14, rate, random), 0.35],
      [0.11, stone(1500, rate, random), 0.2],
      [0.17, stone(1900, rate, random), 0.12],
    ),
    0.2,
    HALL,
    rate,
  );

/** The heap gives way: one blow, then everything that rolls after it, with something bright in between. */
function bursts(rate: number): Sound {
  const rubble = Array.from({ length: 26 }, (_, i): Layer => {
    const late = i / 26;
    return [0.03 + 0.6 * late ** 1.4, stone(between(random, 420, 1500), rate, random), 0.6 * (1 - 0.8 * late)];
  });
  const glints = [0.3, 0.38].map((at): Layer => [at, coin(between(random, 2600, 3400), 0.2, rate, random), 0.2]);
  return inRoom(layers(rate, [0, thump(170, rate, random)], ...rubble, ...glints), 0.25, HALL, rate);
}

export default {
  "audio/swings": { make: (rate) => whoosh(0.24, 640, rate, random), loudness: -25 },
  "audio/bites": { make: bites, loudness: -20 },
  "audio/bursts": { make: bursts, loudness: -18 },
} satisfies SoundRecipes;
