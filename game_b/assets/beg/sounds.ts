import { coin, inRoom, type Layer, layers, randomFrom, type Sound, type SoundRecipes, steel } from "#art/sound";
import { thump } from "../sound/blows";
import { STREET } from "../sound/rooms";

const random = randomFrom(137);

/** Three coins in a tin bowl; the last one runs round the rim. */
function alms(rate: number): Sound {
  const drops = [0, 0.09, 0.2].flatMap((at): Layer[] => [
    [at, coin(2300 + 700 * random(), 0.2, rate, random), 0.7],
    [at, steel(690, 0.12, rate, random), 0.5],
  ]);
  const rim = Array.from(
    { length: 9 },
    (_, i): Layer => [0.3 + 0.045 * i, steel(1400, 0.05, rate, random), 0.3 - 0.03 * i],
  );
  return inRoom(layers(rate, ...drops, ...rim), 0.1, STREET, rate);
}

export default {
  "audio/alms": { make: alms, loudness: -20 },
  "audio/kick": { make: (rate) => inRoom(thump(185, rate, random), 0.15, STREET, rate), loudness: -19 },
} satisfies SoundRecipes;
