/*
 * Synthesizes the sounds of the dice game, from the shaking of the cup to the last bounce of a
 * die, and the laughs of two speakers. Each maker collects layers of start time, sound and gain,
 * and all of them draw from one seeded generator, so the order in which they run affects the
 * details.
 */
import {
  between,
  inRoom,
  type Layer,
  layers,
  type Moment,
  randomFrom,
  type Sound,
  type SoundRecipes,
  stone,
  utter,
  warm,
  whoosh,
  wood,
} from "#art/sound";
import { STREET } from "../sound/rooms";
import { SPEAKERS } from "../sound/speakers";

const random = randomFrom(107);
const bone = (rate: number) => stone(between(random, 1300, 2100), rate, random);

/** Six dice are shaken in a wooden cup. */
function rattles(rate: number): Sound {
  const knocks = Array.from({ length: 34 }, (_, i): Layer => {
    // Five swells across the 34 knocks, about 0.18 seconds each, which matches the spacing of the
    // cup's own five knocks below.
    const swing = 0.5 + 0.5 * Math.abs(Math.sin((i / 34) * Math.PI * 5));
    return [i * 0.026 + 0.012 * random(), bone(rate), 0.6 * swing];
  });
  const cup = [0, 0.18, 0.36, 0.54, 0.72].map((at): Layer => [at, wood(620, 0.15, rate, random), 0.7]);
  return layers(rate, ...knocks, ...cup);
}

/** The cup is put on the table upside down, and one die keeps rolling for a moment. */
function cupLands(rate: number): Sound {
  const table = layers(rate, [0, wood(260, 0.5, rate, random)], [0, wood(840, 0.3, rate, random), 0.8]);
  return inRoom(layers(rate, [0, warm(table, 3), 2], [0.1, bone(rate), 0.25]), 0.2, STREET, rate);
}

const cupLifts = (rate: number): Sound =>
  layers(rate, [0, wood(700, 0.2, rate, random)], [0.02, whoosh(0.2, 900, rate, random), 0.4]);

/** A die bounces at decreasing intervals. */
function dieRolls(rate: number): Sound {
  const hops: Layer[] = [];
  // Gaps shrink from 0.13 by a factor of 0.74, which gives seven bounces before the limit of
  // 0.016. Both gains depend on the gap, so the bounces also get quieter.
  for (let [at, apart] = [0, 0.13]; apart > 0.016; at += apart, apart *= 0.74)
    hops.push([at, bone(rate), 0.2 + 6 * apart], [at, wood(900, 0.1, rate, random), 3 * apart]);
  return layers(rate, ...hops);
}

/** Three short laughs, each lower than the previous one. */
const laughs = (speaker: string) => (rate: number) => {
  // Each laugh rises by 3 and falls back within 0.12 seconds, before the next begins at 0.17.
  const laugh = [6, 4, 1].flatMap((pitch, i): Moment[] => [
    [i * 0.17, pitch, 0, 0.5, "a"],
    [i * 0.17 + 0.04, pitch + 3, 1, 0.2, "a"],
    [i * 0.17 + 0.12, pitch, 0.2, 0.3, "a"],
  ]);
  return inRoom(utter([...laugh, [0.56, -2, 0, 0.1, "a"]], SPEAKERS[speaker], rate, random), 0.15, STREET, rate);
};

export default {
  "audio/laughs-1": { make: laughs("胡大吉"), loudness: -22 },
  "audio/laughs-2": { make: laughs("白三娘"), loudness: -22 },
  "audio/rattles": { make: rattles, loudness: -21 },
  "audio/cupLands": { make: cupLands, loudness: -20 },
  "audio/cupLifts": { make: cupLifts, loudness: -22 },
  "audio/dieRolls": { make: dieRolls, loudness: -23 },
} satisfies SoundRecipes;
