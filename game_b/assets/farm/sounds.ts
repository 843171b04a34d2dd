import {
  between,
  chime,
  cloth,
  handsOf,
  type Layer,
  layers,
  paper,
  randomFrom,
  type Sound,
  type SoundRecipes,
  toyMarimba,
  warm,
  whoosh,
  wood,
} from "#art/sound";
import { bubble } from "../sound/water";

const random = randomFrom(109);
const { note } = handsOf(random);

/** A drum of the machine stops. The three sounds together are the beginning of the main tune. */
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

/** Water from a watering can: many small drops on soft soil. */
function waters(rate: number): Sound {
  const drops = Array.from({ length: 60 }, (): Layer => {
    const hz = between(random, 500, 1500);
    return [0.7 * random(), bubble(hz, hz * 1.5, between(random, 0.02, 0.05), rate), 0.2 + 0.5 * random() ** 2];
  });
  return layers(rate, [0, cloth(0.75, rate, random), 0.7], ...drops);
}

/** A plant is pulled out of the soil. */
const harvests = (rate: number): Sound =>
  layers(
    rate,
    [0, paper(0.14, 0.1, rate, random), 0.6],
    [0.11, bubble(340, 760, 0.07, rate), 0.9],
    [0.11, wood(520, 0.2, rate, random), 0.5],
    [0.15, cloth(0.16, rate, random), 0.6],
  );

/** A spade digs twice, and the soil falls next to the hole. */
const digs = (rate: number): Sound =>
  layers(
    rate,
    ...[0, 0.2].flatMap((at): Layer[] => [
      [at, wood(300, 0.18, rate, random)],
      [at, paper(0.16, 0.2, rate, random), 0.8],
      [at + 0.09, cloth(0.14, rate, random), 0.7],
    ]),
  );

/** Dry grains from a sack. */
function manures(rate: number): Sound {
  const grains = Array.from({ length: 44 }, (_, i): Layer => {
    const hz = between(random, 700, 1500);
    return [0.12 + 0.012 * i + 0.02 * random(), wood(hz, 0.03, rate, random), 0.15 + 0.3 * random()];
  });
  return layers(rate, [0, cloth(0.2, rate, random)], [0.14, paper(0.5, 0, rate, random), 0.5], ...grains);
}

/** Three puffs from a spray bottle. */
const sprays = (rate: number): Sound =>
  layers(
    rate,
    ...[0.14, 0.32, 0.48].flatMap((at): Layer[] => [
      [at, wood(900, 0.04, rate, random), 0.35],
      [at + 0.01, whoosh(0.14, 1500, rate, random)],
    ]),
  );

const CLIMB = ["f5", "a5", "c6", "f6", "a6", "c7"];

/** A note for each window that lights up: three for the most common seeds, six with an echo for the rarest. */
const lights = (count: number) => (rate: number) => {
  const notes = CLIMB.slice(0, count).map((name, i): Layer => [0.07 * i, note(toyMarimba, name, 0.75, rate)]);
  const bells = CLIMB.slice(0, count).map((name, i): Layer => [0.07 * i, note(chime, name, 0.4, rate), 0.3]);
  return layers(rate, ...notes, ...(count > 4 ? bells : []));
};

export default {
  "audio/reelTicks": { make: (rate) => warm(wood(1150, 0.25, rate, random), 2), loudness: -27 },
  "audio/reelStops1": { make: reelStops("c5"), loudness: -21 },
  "audio/reelStops2": { make: reelStops("a4"), loudness: -21 },
  "audio/reelStops3": { make: reelStops("f5"), loudness: -20 },
  "audio/sows": { make: sows, loudness: -22 },
  "audio/waters": { make: waters, loudness: -23 },
  "audio/digs": { make: digs, loudness: -20 },
  "audio/manures": { make: manures, loudness: -23 },
  "audio/sprays": { make: sprays, loudness: -24 },
  "audio/lights0": { make: lights(3), loudness: -21 },
  "audio/lights1": { make: lights(4), loudness: -20 },
  "audio/lights2": { make: lights(5), loudness: -19 },
  "audio/lights3": { make: lights(6), loudness: -18 },
  "audio/harvests": { make: harvests, loudness: -21 },
} satisfies SoundRecipes;
