import {
  cloth,
  type Effect,
  handsOf,
  inRoom,
  layers,
  lowpass,
  palms,
  type Random,
  randomFrom,
  type Sound,
  through,
  warm,
  whoosh,
  wood,
  woodblock,
} from "#art/sound";
import { HALL, STREET } from "./rooms";

const random = randomFrom(61);
const { note } = handsOf(random);

/** A slap, which hits immediately, followed by two high tones. `hz` is the pitch; small hands have a higher one. */
export const slap = (hz: number): Effect => ({
  make(rate) {
    const lands = layers(
      rate,
      [0, palms(hz, rate, random)],
      [0, wood(420, 0.12, rate, random), 0.4],
      [0.004, cloth(0.1, rate, random), 0.12],
    );
    const stars = layers(rate, [0, note(woodblock, "c6", 0.6, rate)], [0.09, note(woodblock, "f5", 0.5, rate)]);
    return inRoom(layers(rate, [0, warm(lands, 2), 1.4], [0.15, stars, 0.5]), 0.3, STREET, rate);
  },
  loudness: -19,
});

/** A fast movement through the air. Large things are longer and lower. */
export const swish = (seconds: number, hz: number, loudness: number): Effect => ({
  make: (rate) =>
    through(
      layers(
        rate,
        [0, whoosh(seconds, hz, rate, random)],
        [0, whoosh(seconds * 0.7, hz * 1.9, rate, random), 0.35],
        [seconds * 0.1, cloth(seconds * 0.7, rate, random), 0.3],
      ),
      lowpass(6000, rate),
    ),
  loudness,
});

/** A blow on something soft and heavy. Phones can only reproduce its part above 500 Hz. */
export function thump(hz: number, rate: number, random: Random): Sound {
  const body = layers(
    rate,
    [0, wood(hz, 0.45, rate, random)],
    [0, wood(hz * 3.4, 0.16, rate, random), 0.8],
    [0, palms(650, rate, random), 0.5],
    [0.003, cloth(0.14, rate, random), 0.35],
  );
  return warm(body, 2.5);
}

export const heavyBlow: Effect = {
  make: (rate) =>
    inRoom(layers(rate, [0, thump(150, rate, random)], [0.13, thump(210, rate, random), 0.25]), 0.3, HALL, rate),
  loudness: -18,
};
