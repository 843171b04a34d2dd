/*
 * Synthesizes the sounds of throwing, catching, pulling, tearing and missing. Each recipe lists
 * layers with a start in seconds, a sound and often a volume, and mixes them at the given sample
 * rate. Catches and the tear are also placed in the street's room, while the flights, the pull and
 * the miss stay dry.
 */
import {
  cloth,
  even,
  handsOf,
  inRoom,
  type Layer,
  layers,
  lowpass,
  randomFrom,
  type Sound,
  type SoundRecipes,
  steel,
  through,
  ukulele,
  whoosh,
  wood,
} from "#art/sound";
import { STREET } from "../sound/rooms";
import { creak } from "../sound/street";

/**
 * All recipes here draw from this one sequence, and so do the played notes. An added or removed
 * draw, or another order of making the sounds, changes the details of those made afterwards.
 */
const random = randomFrom(127);
const { note } = handsOf(random);

/**
 * Spreads twelve clinks evenly and shifts each a little, so that they don't tick like a clock. For
 * a start of 0.04 and a span of 0.34 they are about 0.028 apart, and the last begins near 0.35,
 * before the whoosh of 0.42 ends.
 */
const links = (at: number, seconds: number, rate: number): Layer[] =>
  Array.from(
    { length: 12 },
    (_, i): Layer => [
      at + (seconds * i) / 12 + 0.01 * random(),
      steel(1500 + 900 * random(), 0.05, rate, random),
      0.3 + 0.3 * random(),
    ],
  );

/** A rope flies through the air. */
function ropeFlies(rate: number): Sound {
  // The volume swings between 0.5 and 1, 34 times a second. Dividing the index by the rate gives
  // seconds, so the flutter keeps its speed at any sample rate.
  const turn = (seconds: number, hz: number) =>
    whoosh(seconds, hz, rate, random).map(
      (value, i) => value * (0.75 + 0.25 * Math.sin((2 * Math.PI * 34 * i) / rate)),
    );
  return through(layers(rate, [0, turn(0.3, 620), 0.6], [0.16, turn(0.36, 900)]), lowpass(4500, rate));
}

const chainFlies = (rate: number): Sound =>
  layers(rate, [0, whoosh(0.42, 560, rate, random)], ...links(0.04, 0.34, rate));

/** The noose falls, closes, and the rope hums for a moment. */
const ropeCatches = (rate: number): Sound =>
  inRoom(
    layers(
      rate,
      [0, cloth(0.09, rate, random), 0.4],
      [0, wood(380, 0.3, rate, random), 0.8],
      [0.04, creak(0.18, 70, 210, rate, random), 0.5],
      [0.18, even(note(ukulele, "c4", 0.9, rate, 0.1)), 0.7],
      [0.18, wood(640, 0.3, rate, random), 0.35],
    ),
    0.12,
    STREET,
    rate,
  );

/**
 * The clinks begin within the first 0.1 seconds, and the two heavier knocks follow at 0.1 as the
 * chain closes.
 */
const chainCatches = (rate: number): Sound =>
  inRoom(
    layers(
      rate,
      ...links(0, 0.1, rate),
      [0.1, steel(620, 0.2, rate, random)],
      [0.1, wood(420, 0.3, rate, random), 0.7],
    ),
    0.15,
    STREET,
    rate,
  );

/** A single pull at the rope. */
const tugs = (rate: number): Sound =>
  layers(
    rate,
    [0, wood(300, 0.12, rate, random), 0.5],
    [0, cloth(0.07, rate, random), 0.5],
    [0.01, creak(0.09, 110, 230, rate, random), 0.6],
  );

/** The rope tears and whips back. */
const snaps = (rate: number): Sound =>
  inRoom(
    layers(
      rate,
      [0, wood(1250, 0.08, rate, random)],
      [0.012, wood(760, 0.12, rate, random), 0.8],
      [0.02, cloth(0.12, rate, random), 0.6],
      [0.05, whoosh(0.34, 1100, rate, random), 0.7],
      [0.03, even(note(ukulele, "g4", 0.5, rate, 0.1)), 0.5],
    ),
    0.12,
    STREET,
    rate,
  );

/** The rope lands in the dust. */
const misses = (rate: number): Sound =>
  layers(
    rate,
    [0, cloth(0.2, rate, random), 0.8],
    [0.02, wood(430, 0.15, rate, random), 0.7],
    [0.12, cloth(0.16, rate, random), 0.4],
  );

export default {
  "audio/ropeFlies": { make: ropeFlies, loudness: -21 },
  "audio/ropeCatches": { make: ropeCatches, loudness: -19 },
  "audio/chainFlies": { make: chainFlies, loudness: -21 },
  "audio/chainCatches": { make: chainCatches, loudness: -19 },
  "audio/tugs": { make: tugs, loudness: -25 },
  "audio/snaps": { make: snaps, loudness: -18 },
  "audio/misses": { make: misses, loudness: -23 },
} satisfies SoundRecipes;
