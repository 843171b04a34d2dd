import {
  between,
  cloth,
  handsOf,
  type Layer,
  layers,
  paper,
  randomFrom,
  type Sound,
  type SoundRecipes,
  toyMarimba,
  wood,
} from "#art/sound";
import { bubble } from "../sound/water";

const random = randomFrom(109);
const { note } = handsOf(random);

/** A reel falls into place. The three together are the call of the main tune, and the last one arrives. */
const reelStops = (name: string) => (rate: number) =>
  layers(rate, [0, wood(430, 0.3, rate, random), 0.8], [0.004, note(toyMarimba, name, 0.7, rate), 1.1]);

const sows = (rate: number): Sound =>
  layers(
    rate,
    [0, cloth(0.16, rate, random), 0.6],
    ...Array.from(
      { length: 9 },
      (_, i): Layer => [0.05 + 0.03 * i, wood(between(random, 1100, 1700), 0.06, rate, random), 0.4],
    ),
    [0.34, wood(380, 0.15, rate, random), 0.6],
  );

/** Out of a can with a rose: many small drops on soft earth. */
function waters(rate: number): Sound {
  const drops = Array.from({ length: 60 }, (): Layer => {
    const hz = between(random, 500, 1500);
    return [0.7 * random(), bubble(hz, hz * 1.5, between(random, 0.02, 0.05), rate), 0.2 + 0.5 * random() ** 2];
  });
  return layers(rate, [0, cloth(0.75, rate, random), 0.7], ...drops);
}

/** Pulled out by the stalk: the earth holds on, then lets go. */
const harvests = (rate: number): Sound =>
  layers(
    rate,
    [0, paper(0.14, 0.1, rate, random), 0.6],
    [0.11, bubble(340, 760, 0.07, rate), 0.9],
    [0.11, wood(520, 0.2, rate, random), 0.5],
    [0.15, cloth(0.16, rate, random), 0.6],
  );

export default {
  "audio/reelTicks": { make: (rate) => wood(1150, 0.25, rate, random), loudness: -30 },
  "audio/reelStops1": { make: reelStops("c5"), loudness: -21 },
  "audio/reelStops2": { make: reelStops("a4"), loudness: -21 },
  "audio/reelStops3": { make: reelStops("f5"), loudness: -20 },
  "audio/sows": { make: sows, loudness: -22 },
  "audio/waters": { make: waters, loudness: -23 },
  "audio/harvests": { make: harvests, loudness: -21 },
} satisfies SoundRecipes;
