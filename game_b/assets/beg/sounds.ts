/*
 * Makes the sounds of the begging game from coins, steel, wood, cloth and blows. All but the
 * flying egg are placed in the acoustics of the street here.
 */
import {
  cloth,
  coin,
  inRoom,
  type Layer,
  layers,
  palms,
  randomFrom,
  type Sound,
  type SoundRecipes,
  steel,
  wood,
} from "#art/sound";
import { swish, thump } from "../sound/blows";
import { STREET } from "../sound/rooms";

const random = randomFrom(137);

/** Three coins fall into a tin bowl. The last one rolls along the edge. */
function alms(rate: number): Sound {
  // Each start time yields two layers, a coin with a random pitch between 2300 and 3000 and the
  // ring of the tin, which keeps the same pitch.
  const drops = [0, 0.09, 0.2].flatMap((at): Layer[] => [
    [at, coin(2300 + 700 * random(), 0.2, rate, random), 0.7],
    [at, steel(690, 0.12, rate, random), 0.5],
  ]);
  // Nine light ticks from 0.3 to 0.66 seconds. Their strength falls from 0.3 to 0.06; a tenth or
  // eleventh tick would reach 0.03 and 0.
  const rim = Array.from(
    { length: 9 },
    (_, i): Layer => [0.3 + 0.045 * i, steel(1400, 0.05, rate, random), 0.3 - 0.03 * i],
  );
  return inRoom(layers(rate, ...drops, ...rim), 0.1, STREET, rate);
}

/** A breaking eggshell, followed by a wet splash. */
const splash = (rate: number): Sound =>
  inRoom(
    layers(
      rate,
      [0, wood(1300, 0.05, rate, random), 0.6],
      [0, palms(480, rate, random)],
      [0.01, cloth(0.16, rate, random), 0.7],
    ),
    0.1,
    STREET,
    rate,
  );

export default {
  "audio/alms": { make: alms, loudness: -20 },
  "audio/kick": { make: (rate) => inRoom(thump(185, rate, random), 0.15, STREET, rate), loudness: -19 },
  "audio/egg": swish(0.24, 800, -24),
  "audio/splash": { make: splash, loudness: -21 },
} satisfies SoundRecipes;
