/*
 * Synthesizes the sounds of the plot scenes as recipes that compute samples for a given rate. Most
 * makers build short noises, tones and knocks, stack them with `layers` as start in seconds, sound
 * and optional gain, and often put the result into a room. They draw from one shared random
 * generator. The spoken lines come from `voicesOf`, and the news is replaced by a babble made from
 * its own text and speaker.
 */
import {
  babble,
  bandpass,
  between,
  cloth,
  drawnTone,
  drift,
  even,
  faded,
  handsOf,
  highpass,
  inRoom,
  type Layer,
  layers,
  looped,
  lowpass,
  noise,
  palms,
  randomFrom,
  type Sound,
  type SoundRecipes,
  type Speech,
  shaped,
  silence,
  steel,
  struck,
  teacup,
  through,
  utter,
  warm,
  waveOf,
  wood,
} from "#art/sound";
import { swish, thump } from "../sound/blows";
import { HALL, STREET } from "../sound/rooms";
import { round } from "../sound/rounds";
import { SPEAKERS } from "../sound/speakers";
import { creak } from "../sound/street";
import { dinner } from "../sound/tunes/dinner";
import { voicesOf } from "../sound/voices";
import { splash } from "../sound/water";

/**
 * One seeded generator serves all makers here, so the draws made by one sound shift those of the
 * sounds made after it. An additional draw changes more than its own sound.
 */
const random = randomFrom(79);
const { note } = handsOf(random);

/** Constant rain, and single drops on tin nearby. */
function rain(rate: number): Sound {
  const seconds = 8;
  const gusts = drift(seconds, rate, random, 1.2);
  const hush = noise(seconds, rate, random, bandpass(1100, rate, 0.35), lowpass(5000, rate), highpass(250, rate));
  // Silence of the full 8 seconds gives this layer the same length as the hush, wherever the
  // random drops fall.
  const drops = silence(seconds, rate);
  // 320 drops per second, 2560 altogether.
  const near = Array.from({ length: seconds * 320 }, (): Layer => {
    const hz = between(random, 700, 3400);
    const ring = between(random, 0.006, 0.03);
    // The second partial lies at 1.7 times the pitch, which is no harmonic, and dies sooner. That
    // makes the drop sound like metal.
    const drop = struck(
      [
        [hz, 1, ring],
        [hz * 1.7, 0.4, ring * 0.6],
      ],
      rate,
    );
    // Starts no later than 7.9 seconds, which leaves room for the ring. The fifth power keeps most
    // drops faint: 0.5 becomes 0.03, and 0.9 becomes 0.59.
    return [between(random, 0, seconds - 0.1), drop, random() ** 5];
  });
  // The hush and the gusts have the same length and rate, so one index fits both. A gust of 1
  // keeps the full level, and one of -1 lowers it to 0.7.
  const whole = layers(
    rate,
    [0, even(hush.map((value, i) => value * (0.85 + 0.15 * gusts[i])))],
    [0, even(layers(rate, [0, drops], ...near)), 2],
  );
  return looped(whole, rate, 1);
}

/** Tyres that skid on a wet road. */
function skid(rate: number): Sound {
  const seconds = 1.7;
  const wander = drift(seconds, rate, random, 14);
  const jitter = drift(seconds, rate, random, 130);
  const tread = waveOf(Array.from({ length: 9 }, (_, k) => (k + 1) ** -0.9));
  // The sum in the exponent is in semitones. Slow wander and fast jitter lie over a steady fall of
  // 5 semitones, which alone would take 880 Hz down to about 659 Hz.
  const pitch = wander.map((value, i) => 880 * 2 ** ((1.6 * value + 0.8 * jitter[i] - (5 * i) / rate / seconds) / 12));
  const squeal = through(drawnTone(tread, pitch, rate), bandpass(1500, rate, 0.7));
  const water = noise(seconds, rate, random, highpass(900, rate), lowpass(7000, rate));
  // Times and levels, used for both the squeal and the water so that they swell together. The two
  // peaks, at 0.06 and 0.95 seconds, are two swerves, and the last point ends in silence.
  const swerve: [number, number][] = [
    [0, 0.2],
    [0.06, 1],
    [0.7, 0.65],
    [0.95, 1],
    [seconds, 0],
  ];
  return inRoom(
    layers(rate, [0, even(shaped(squeal, rate, swerve)), 0.7], [0, even(shaped(water, rate, swerve)), 0.45]),
    0.25,
    HALL,
    rate,
  );
}

/** The van breaks through the railing immediately. It hits the river when the picture shakes. */
function crash(rate: number): Sound {
  const railing = layers(
    rate,
    [0, thump(130, rate, random)],
    [0, steel(260, 0.5, rate, random), 0.6],
    [0.02, steel(610, 0.35, rate, random), 0.5],
    [0.09, wood(420, 0.5, rate, random), 0.6],
    ...Array.from(
      { length: 16 },
      (): Layer => [
        between(random, 0.03, 0.7),
        steel(between(random, 2200, 4800), 0.12, rate, random),
        0.16 * random(),
      ],
    ),
    [0.34, steel(330, 0.4, rate, random), 0.3],
    [0.55, wood(510, 0.3, rate, random), 0.25],
  );
  const river = layers(rate, [0, splash(1.2, rate, random)], [0, thump(120, rate, random), 0.7]);
  // `SHAKES` is declared further down. That works because it is read only when `crash` runs, after
  // the module has loaded.
  return inRoom(layers(rate, [0, warm(railing, 1.5), 1.1], [SHAKES, river]), 0.25, HALL, rate);
}

/** Seconds until the word that fades in during the crash is fully visible and shakes. */
const SHAKES = 1.4;

/** Somebody spits, and the husk hits the table. */
function spit(rate: number): Sound {
  const puff = noise(0.07, rate, random, bandpass(2300, rate, 0.8), highpass(600, rate));
  const lips = shaped(puff, rate, [
    [0, 1],
    [0.02, 0.7],
    [0.07, 0],
  ]);
  // The husk lands at 0.2 seconds and bounces once, higher and at half the level.
  return layers(
    rate,
    [0, wood(760, 0.08, rate, random), 0.4],
    [0, faded(even(lips), rate, 0.001, 0.01)],
    [0.2, wood(1700, 0.06, rate, random), 0.4],
    [0.27, wood(1900, 0.05, rate, random), 0.2],
  );
}

const kick = (rate: number): Sound =>
  inRoom(layers(rate, [0, thump(185, rate, random)], [0.01, palms(800, rate, random), 0.4]), 0.15, STREET, rate);

/** A fall, followed by falling plates. The last one spins for a while. */
function fall(rate: number): Sound {
  const plate = (name: string, force: number) => note(teacup, name, force, rate, 0.4);
  const names = ["f6", "c6", "a6", "eb6", "f6", "d6", "bb5", "c6"];
  // The random delay of up to 0.03 is smaller than the step of 0.055, so the plates keep their
  // order while the rhythm stays uneven.
  const clatter = names.map((name, i): Layer => [0.1 + 0.055 * i + 0.03 * random(), plate(name, 0.9), 1 - 0.07 * i]);
  const spinning: Layer[] = [];
  // Each gap is 0.88 times the previous one: hits at 0.75, 0.9, 1.032 and so on, 17 in total. `at`
  // must advance before `apart` shrinks. The level falls with the gap, from 0.61 to about 0.3.
  for (let [at, apart] = [0.75, 0.15]; apart > 0.018; at += apart, apart *= 0.88)
    spinning.push([at, plate("a5", 0.5), 0.25 + 2.4 * apart]);
  return inRoom(
    layers(rate, [0, thump(160, rate, random), 0.9], [0.05, cloth(0.2, rate, random), 0.3], ...clatter, ...spinning),
    0.2,
    HALL,
    rate,
  );
}

/** Two men pull at a pole, and groan in turn. */
function tugOfWar(rate: number): Sound {
  const grunt = (name: string, pitch: number) =>
    utter(
      [
        [0, pitch - 2, 0, 0.2, "e"],
        [0.06, pitch + 2, 0.8, 0, "e"],
        [0.22, pitch + 3, 0.9, 0.05, "a"],
        [0.38, pitch - 3, 0, 0.4, "e"],
      ],
      SPEAKERS[name],
      rate,
      random,
    );
  const feet = (at: number): [number, Sound, number][] => [
    [at, cloth(0.3, rate, random), 1.1],
    [at + 0.05, creak(0.24, 70, 130, rate, random), 0.45],
    [at + 0.2, wood(430, 0.2, rate, random), 0.35],
  ];
  // Four heaves about 0.7 seconds apart fill the 2.8 seconds, so the beat continues when the loop
  // restarts. Both men groan higher the second time.
  return round(
    2.8,
    rate,
    [0, grunt("林远", 2), 0.5],
    ...feet(0.1),
    [0.72, grunt("小舅", 1), 0.5],
    ...feet(0.8),
    [1.4, grunt("林远", 4), 0.55],
    ...feet(1.5),
    [2.12, grunt("小舅", 5), 0.55],
    ...feet(2.2),
  );
}

const voices = voicesOf("plot");
const report = voices["audio/news"] as Speech;

/** The news, heard from a small television. */
const news = (rate: number): Sound =>
  through(babble(report.text, report.speaker, rate), highpass(420, rate), lowpass(3600, rate));

/**
 * `voices` comes first, so that the entry for the news below replaces the spoken one with the same
 * key.
 */
export default {
  ...voices,
  "audio/news": { make: news, loudness: -18 },
  "audio/rain": { make: rain, loudness: -27, loop: true },
  "audio/car": { make: skid, loudness: -22 },
  "audio/accident": { make: crash, loudness: -17 },
  "audio/1/bgm": dinner,
  "audio/1/spit": { make: spit, loudness: -23 },
  "audio/1/kick": { make: kick, loudness: -19 },
  "audio/1/fallDown": { make: fall, loudness: -19 },
  "audio/1/wave": swish(0.36, 520, -21),
  "audio/1/grabStick": { make: tugOfWar, loudness: -25, loop: true },
} satisfies SoundRecipes;
