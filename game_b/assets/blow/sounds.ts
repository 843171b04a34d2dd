/*
 * Synthesises the blowing game's own sounds at a given sample rate and binds them to audio paths,
 * next to shared music and outcome sounds. A puff is filtered noise, while panting is spoken by a
 * character's voice and built as a loop.
 */
import {
  bandpass,
  even,
  layers,
  lowpass,
  noise,
  randomFrom,
  type Sound,
  type SoundRecipes,
  type Speaker,
  shaped,
  utter,
  whoosh,
} from "#art/sound";
import { defeat, victory } from "../sound/outcome";
import { round } from "../sound/rounds";
import { SPEAKERS } from "../sound/speakers";
import { breeze } from "../sound/tunes/breeze";

/**
 * Shared by both recipes, so an extra draw in one changes the noise of whatever is made after it.
 */
const random = randomFrom(89);

/** Somebody blows with full cheeks. */
function puff(rate: number): Sound {
  // The envelope falls to 0 at 0.42 s, the length of the noise. Change both together, or the sound
  // breaks off.
  const lips = shaped(noise(0.42, rate, random, bandpass(780, rate, 1.1), lowpass(4500, rate)), rate, [
    [0, 0.6],
    [0.04, 1],
    [0.2, 0.6],
    [0.42, 0],
  ]);
  // The whoosh starts 0.02 s late and lasts 0.4 s, so both layers end at 0.42 s.
  return layers(rate, [0, even(lips)], [0.02, whoosh(0.4, 900, rate, random), 0.4]);
}

/** Panting: breathing in is voiceless, breathing out slightly voiced. Every second breath is deeper. */
function panting(throat: Speaker, seconds: number, rate: number): Sound {
  // The moments are shares of `seconds`. With 0.62, breathing in is strongest at 0.10 s, breathing
  // out at 0.29 s, and silence follows from 0.56 s until the next breath.
  const breath = (depth: number) =>
    utter(
      [
        [0, 2, 0, 0.1, "e"],
        [seconds * 0.16, 2, 0, 0.8 * depth, "e"],
        [seconds * 0.38, 2, 0, 0, "a"],
        [seconds * 0.46, 5, 0.16 * depth, 1, "a"],
        [seconds * 0.6, 2, 0.1 * depth, 0.7, "a"],
        [seconds * 0.9, 0, 0, 0, "e"],
      ],
      throat,
      rate,
      random,
    );
  // Four breaths fill the loop exactly: with 0.62 they start at 0, 0.62, 1.24 and 1.86 s of 2.48
  // s.
  return round(
    seconds * 4,
    rate,
    [0, breath(1)],
    [seconds, breath(0.8), 0.8],
    [seconds * 2, breath(1)],
    [seconds * 3, breath(0.9), 0.7],
  );
}

export default {
  "audio/bgm": breeze,
  "audio/blow": { make: puff, loudness: -23 },
  "audio/succ": victory,
  "audio/fail": defeat,
  "audio/pantBoy": { make: (rate) => panting(SPEAKERS.林远, 0.62, rate), loudness: -26, loop: true },
  "audio/pantGirl": { make: (rate) => panting(SPEAKERS.苗青禾, 0.52, rate), loudness: -26, loop: true },
} satisfies SoundRecipes;
