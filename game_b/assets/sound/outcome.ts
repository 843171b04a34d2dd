import {
  claps,
  clarinet,
  cloth,
  type Effect,
  handsOf,
  inRoom,
  type Layer,
  layers,
  randomFrom,
  ukulele,
  wood,
  woodblock,
} from "#art/sound";
import { STREET } from "./rooms";

const random = randomFrom(67);
const { note, run, breath } = handsOf(random);
const strum = (names: string, force: number, rate: number, seconds: number) =>
  run(ukulele, names, 0.014, force, rate, seconds);

/** The rising phrase of the main tune, which reaches the top here. */
export const victory: Effect = {
  make(rate) {
    const climb = breath(clarinet, "c5 a4 c5 c#5 d5 f5", 0.1, 0.5, 0.75, rate);
    const hands = layers(rate, [0, note(claps, "c5", 0.8, rate)], [0.2, note(claps, "c5", 0.7, rate)]);
    return inRoom(
      layers(
        rate,
        [0, climb, 1.8],
        [0, strum("a3 c4 f4", 0.5, rate, 0.3), 0.35],
        [0.5, strum("a3 c4 f4 a4 c5", 0.7, rate, 1), 0.45],
        [0.5, hands, 0.6],
      ),
      0.2,
      STREET,
      rate,
    );
  },
  loudness: -17,
};

/** The rising phrase of the main tune, which fails just before the top. */
export const defeat: Effect = {
  make(rate) {
    const slip = breath(clarinet, "f5 f#5 g5 f#5 f5 e5 eb5 d5 c#5", 0.075, 0.09, 0.7, rate);
    const steps = layers(
      rate,
      ...["c6", "a5", "f5", "c5"].map((name, i): Layer => [i * 0.07, note(woodblock, name, 0.7, rate), 0.8]),
    );
    const lands = layers(
      rate,
      [0, cloth(0.16, rate, random), 0.4],
      [0.02, wood(330, 0.3, rate, random), 0.5],
      [0.02, strum("a3 c#4 f4", 0.7, rate, 0.16)],
    );
    return inRoom(layers(rate, [0, slip, 2], [0.38, steps, 0.8], [0.78, lands, 0.5]), 0.18, STREET, rate);
  },
  loudness: -18,
};
