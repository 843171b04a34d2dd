/*
 * Synthesizes the sounds of the quarry from layers, each with a start, a sound and an optional
 * strength. The recipes for hits and collapses take a base pitch and return a function of the
 * sample rate, so that one recipe gives several variants.
 */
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
import { bubble } from "../sound/water";

/**
 * Shared by the recipes that use chance. Each draw advances the sequence, so adding or reordering
 * draws changes the sounds made afterwards.
 */
const random = randomFrom(101);

/** A steel pick hits a stone, and two splinters fly off. Each stone has a different pitch. */
const bites =
  (hz: number) =>
  (rate: number): Sound =>
    inRoom(
      layers(
        rate,
        [0, warm(layers(rate, [0, stone(hz, rate, random)], [0, wood(0.63 * hz, 0.4, rate, random), 0.8]), 3), 2],
        [0, steel(2.4 * hz, 0.14, rate, random), 0.35],
        [0.11, stone(1500, rate, random), 0.2],
        [0.17, stone(1900, rate, random), 0.12],
      ),
      0.2,
      HALL,
      rate,
    );

/** The heap collapses: a blow, rolling stones, and a bright tone. */
const bursts =
  (hz: number) =>
  (rate: number): Sound => {
    const rubble = Array.from({ length: 26 }, (_, i): Layer => {
      const late = i / 26;
      // The power of 1.4 crowds the stones at the beginning, and they get quieter. Stone 13 has
      // late = 0.5, so it starts at about 0.26 with strength 0.36.
      return [0.03 + 0.6 * late ** 1.4, stone(between(random, hz, 3.5 * hz), rate, random), 0.6 * (1 - 0.8 * late)];
    });
    const glints = [0.3, 0.38].map((at): Layer => [at, coin(between(random, 2600, 3400), 0.2, rate, random), 0.2]);
    return inRoom(layers(rate, [0, thump(0.4 * hz, rate, random)], ...rubble, ...glints), 0.25, HALL, rate);
  };

/** The squeak of a small surprised animal. */
const peeps = (rate: number): Sound =>
  layers(rate, [0, bubble(900, 1700, 0.07, rate)], [0.12, bubble(1100, 2100, 0.06, rate), 0.8]);

/**
 * Variants differ only in base pitch, to which their layers are relative: 520 gives a wooden layer
 * at about 328 and a steel one at 1248.
 */
export default {
  "audio/swings": { make: (rate) => whoosh(0.24, 640, rate, random), loudness: -25 },
  "audio/bites": { make: bites(520), loudness: -20 },
  "audio/bites-2": { make: bites(620), loudness: -20 },
  "audio/bites-3": { make: bites(440), loudness: -20 },
  "audio/bursts": { make: bursts(420), loudness: -18 },
  "audio/bursts-2": { make: bursts(330), loudness: -18 },
  "audio/peeps": { make: peeps, loudness: -25 },
} satisfies SoundRecipes;
