import {
  cloth,
  handsOf,
  inRoom,
  type Layer,
  layers,
  palms,
  randomFrom,
  type Sound,
  type SoundRecipes,
  steel,
  ukulele,
  whoosh,
  wood,
} from "#art/sound";
import { thump } from "../sound/blows";
import { STREET } from "../sound/rooms";
import { round } from "../sound/rounds";
import { creak } from "../sound/street";
import { bubble, splash } from "../sound/water";

const random = randomFrom(113);
const { note } = handsOf(random);

/** The rod is cast, the line unrolls, and the float hits the water. */
const casts = (rate: number): Sound =>
  layers(
    rate,
    [0, whoosh(0.26, 1100, rate, random), 0.8],
    ...Array.from({ length: 14 }, (_, i): Layer => [0.14 + 0.024 * i, steel(2300, 0.02, rate, random), 0.1]),
    [0.52, bubble(420, 980, 0.08, rate), 0.9],
    [0.54, splash(0.25, rate, random), 0.3],
  );

/** The float is pulled under water twice, and the line hums. */
const bites = (rate: number): Sound =>
  layers(
    rate,
    [0, bubble(520, 900, 0.06, rate)],
    [0.13, bubble(380, 860, 0.09, rate)],
    [0.16, note(ukulele, "c5", 0.8, rate, 0.12), 0.8],
  );

/** The reel's ratchet while the fish pulls. */
const pulls = (rate: number): Sound =>
  round(
    1.2,
    rate,
    ...Array.from({ length: 24 }, (_, i): [number, Sound, number] => [
      0.02 + i * 0.05,
      steel(1750 + 60 * (i % 3), 0.025, rate, random),
      0.6 + 0.2 * Math.sin((i / 24) * 2 * Math.PI),
    ]),
    [0.2, creak(0.5, 60, 110, rate, random), 0.3],
  );

/** The fish leaves the water and flaps on the boards. */
const lands = (rate: number): Sound =>
  inRoom(
    layers(
      rate,
      [0, splash(0.4, rate, random), 0.7],
      ...[0.34, 0.5, 0.61, 0.7].map((at, i): Layer => [at, palms(700 + 90 * i, rate, random), 0.8 - 0.15 * i]),
      [0.34, wood(340, 0.3, rate, random), 0.6],
    ),
    0.12,
    STREET,
    rate,
  );

/** The line becomes slack. */
const escapes = (rate: number): Sound =>
  layers(
    rate,
    [0, wood(900, 0.1, rate, random), 0.5],
    [0.01, cloth(0.2, rate, random), 0.5],
    [0.08, splash(0.5, rate, random)],
  );

/** Each hit is a note higher in an F major chord. */
const hit =
  (name: string) =>
  (rate: number): Sound =>
    layers(
      rate,
      [0, bubble(500, 1100, 0.07, rate), 0.8],
      [0, wood(720, 0.2, rate, random), 0.5],
      [0.02, note(ukulele, name, 0.7, rate, 0.2), 0.9],
      [0.05, creak(0.14, 90, 190, rate, random), 0.25],
    );

/** A dull thud and two falling notes, then the line unrolls more and more slowly. */
const slips = (rate: number): Sound =>
  layers(
    rate,
    [0, thump(120, rate, random)],
    [0, note(ukulele, "b4", 0.8, rate, 0.1), 0.8],
    [0.13, note(ukulele, "e4", 0.9, rate, 0.16), 0.9],
    ...Array.from(
      { length: 12 },
      (_, i): Layer => [0.1 + 0.022 * i + 0.0022 * i * i, steel(1300, 0.025, rate, random), 0.4],
    ),
    [0.1, bubble(700, 260, 0.2, rate), 0.6],
  );

export default {
  "audio/casts": { make: casts, loudness: -21 },
  "audio/bites": { make: bites, loudness: -20 },
  "audio/pulls": { make: pulls, loudness: -28, loop: true },
  "audio/hit-1": { make: hit("f5"), loudness: -20 },
  "audio/hit-2": { make: hit("a5"), loudness: -19.5 },
  "audio/hit-3": { make: hit("c6"), loudness: -19 },
  "audio/slips": { make: slips, loudness: -19 },
  "audio/lands": { make: lands, loudness: -19 },
  "audio/escapes": { make: escapes, loudness: -21 },
} satisfies SoundRecipes;
