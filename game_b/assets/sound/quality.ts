import {
  chime,
  cloth,
  type Effect,
  handsOf,
  inRoom,
  type Layer,
  layers,
  randomFrom,
  type Sound,
  shaped,
  softBrass,
  toyMarimba,
  ukulele,
  vibraphone,
  wood,
  woodblock,
} from "#art/sound";

const random = randomFrom(31);
const { note, run } = handsOf(random);

const strum = (names: string, force: number, rate: number, seconds: number) =>
  run(ukulele, names, 0.014, force, rate, seconds);

const damped = (sound: Sound, rate: number): Sound =>
  shaped(sound, rate, [
    [0, 1],
    [0.26, 1],
    [0.5, 0],
  ]);

/** The same phrase for each quality, each a step higher and with a richer sound. */
const CALLS = [
  (rate: number) =>
    layers(
      rate,
      [0, damped(run(toyMarimba, "a4 f4 a4", 0.11, 0.6, rate), rate)],
      [0, run(woodblock, "a5 f5 a5", 0.11, 0.6, rate), 2],
    ),
  (rate: number) =>
    layers(rate, [0, run(ukulele, "c5 a4 c5", 0.11, 0.65, rate)], [0.22, strum("a3 c4 f4", 0.5, rate, 0.7), 0.5]),
  (rate: number) =>
    layers(
      rate,
      [0, run(vibraphone, "f5 c5 f5", 0.11, 0.65, rate, 1)],
      [0.22, strum("a3 c4 f4 a4", 0.6, rate, 0.9), 0.6],
    ),
  (rate: number) =>
    layers(
      rate,
      [0, run(vibraphone, "a5 f5 a5 c6", 0.11, 0.7, rate, 1.5)],
      ...["f4", "a4", "c5"].map((name): Layer => [0.3, note(softBrass, name, 0.7, rate, 0.9), 0.45]),
      [0.33, run(chime, "f6 a6 c7", 0.07, 0.35, rate), 0.3],
    ),
];

/** The sound for an item of quality 0 to 3. */
export const qualitySound = (quality: number): Effect => ({
  make(rate) {
    const lid = layers(rate, [0, wood(600 - 40 * quality, 0.3, rate, random)], [0, cloth(0.12, rate, random), 0.4]);
    const room = { seconds: 0.5 + 0.35 * quality, soft: 4000 };
    return inRoom(layers(rate, [0, lid, 0.14], [0.02, CALLS[quality](rate)]), 0.1 + 0.08 * quality, room, rate);
  },
  loudness: -19 + 0.7 * quality,
});
