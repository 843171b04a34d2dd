/*
 * Synthesises the sounds of the fight and binds them to audio paths. Each recipe mixes layers,
 * given as start time, sound and optional strength, from voice, cloth, wood and metal. The tearing
 * suit, the landed punch and the victory then get the echo of the street, while a blocked punch
 * stays dry.
 */
import {
  cloth,
  coin,
  faded,
  inRoom,
  type Layer,
  layers,
  type Moment,
  palms,
  paper,
  randomFrom,
  type Sound,
  type SoundRecipes,
  shaped,
  steel,
  utter,
  wood,
} from "#art/sound";
import { swish, thump } from "../sound/blows";
import { cheer } from "../sound/cheer";
import { STREET } from "../sound/rooms";
import { SPEAKERS } from "../sound/speakers";
import { brawl } from "../sound/tunes/brawl";

const random = randomFrom(97);
/**
 * The spread makes a copy, so the rougher, breathier voice here leaves the shared speaker as it
 * is.
 */
const cries = (moments: Moment[], rate: number) =>
  utter(moments, { ...SPEAKERS.大舅, rough: 0.95, breath: 0.3 }, rate, random);

/** The opponent roars while his suit tears and the buttons fall off. */
function suitTears(rate: number): Sound {
  const roar = cries(
    [
      [0, -2, 0.5, 0.3, "o"],
      [0.15, 6, 1, 0.2, "a"],
      [0.7, 9, 1, 0.3, "a"],
      [1.05, 7, 0.8, 0.3, "a"],
      [1.3, -3, 0, 0.4, "o"],
    ],
    rate,
  );
  // The tearing swells until 80 % of its length and then stops quickly: for 0.4 s the peak is at
  // 0.32 s.
  const seam = (seconds: number) =>
    shaped(paper(seconds, 0.15, rate, random), rate, [
      [0, 0.4],
      [seconds * 0.8, 1],
      [seconds, 0],
    ]);
  // Each button gets its own pitch, 2400 plus a random share of 900, so that they don't sound like
  // one coin repeated.
  const buttons = [0.86, 0.98, 1.12, 1.3].map(
    (at): Layer => [at, coin(2400 + 900 * random(), 0.8, rate, random), 0.18],
  );
  // A short tear at 0.3 s precedes the long one from 0.6 to 1.0 s, and the first button drops at
  // 0.86 s, while the cloth is still tearing.
  return inRoom(
    layers(
      rate,
      [0, roar, 0.55],
      [0.3, seam(0.22), 0.9],
      [0.6, seam(0.4), 1.4],
      [0.98, wood(480, 0.2, rate, random), 0.3],
      ...buttons,
    ),
    0.2,
    STREET,
    rate,
  );
}

function punchLands(rate: number): Sound {
  const grunt = cries(
    [
      [0, 2, 0.3, 0.4, "u"],
      [0.04, 6, 1, 0.2, "o"],
      [0.14, 2, 0.7, 0.3, "o"],
      [0.26, -4, 0, 0.3, "u"],
    ],
    rate,
  );
  // The grunt starts 0.03 s after the thump, as an answer to it.
  return inRoom(layers(rate, [0, thump(210, rate, random)], [0.03, grunt, 0.55]), 0.15, STREET, rate);
}

/** A punch on gloves and forearms: dull, without resonance. */
const onGuard = (rate: number): Sound =>
  layers(
    rate,
    [0, wood(250, 0.14, rate, random)],
    [0, palms(560, rate, random), 0.7],
    [0.002, cloth(0.12, rate, random), 0.6],
  );

/** Three strokes of the bell, while passers-by cheer. It ends with the page, after a second. */
function won(rate: number): Sound {
  // Each stroke consists of two tones, the higher one shorter and weaker. Both lists of times must
  // stay equal, or the strokes fall apart.
  const sound = inRoom(
    layers(
      rate,
      ...[0, 0.17, 0.34].map((at): Layer => [at, steel(1180, 1.1, rate, random), 0.8]),
      ...[0, 0.17, 0.34].map((at): Layer => [at, steel(2020, 0.7, rate, random), 0.35]),
      [0.04, cheer(rate, random), 0.9],
    ),
    0.2,
    STREET,
    rate,
  );
  // `rate` samples are one second. The last stroke would ring until about 1.44 s, so the end is
  // faded over 0.25 s to avoid a click at the cut.
  return faded(sound.slice(0, rate), rate, 0.001, 0.25);
}

export default {
  "audio/bgm": brawl,
  "audio/roleEnter": { make: suitTears, loudness: -18 },
  "audio/handAttack": swish(0.17, 900, -24),
  "audio/roleBeHit": { make: punchLands, loudness: -19 },
  "audio/roleAttack": swish(0.55, 430, -20),
  "audio/won": { make: won, loudness: -17 },
  "audio/handBeHit": { make: onGuard, loudness: -20 },
} satisfies SoundRecipes;
