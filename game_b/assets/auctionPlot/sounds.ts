/*
 * Makes the sounds of the story scene and joins them with its voices and two tunes. Effects inside
 * the hall are layered from short materials and then given the hall's acoustics, whereas the siren
 * gets no room but a lowpass and is built as a loop. The random generator is shared by the
 * recipes, so their order of calls affects the details.
 */
import {
  bandpass,
  even,
  faded,
  hzOf,
  inRoom,
  type Layer,
  layers,
  lowpass,
  noise,
  randomFrom,
  roundLoop,
  type Sound,
  type SoundRecipes,
  shaped,
  silence,
  softBrass,
  steel,
  whoosh,
  wood,
} from "#art/sound";
import { HALL } from "../sound/rooms";
import { round } from "../sound/rounds";
import { farewell } from "../sound/tunes/farewell";
import { showdown } from "../sound/tunes/showdown";
import { voicesOf } from "../sound/voices";

const random = randomFrom(83);

/** The gun is cocked: backwards and forwards. */
function cocked(rate: number): Sound {
  // A click of steel with a wooden knock at half its pitch, one millisecond later.
  const bolt = (hz: number) =>
    layers(rate, [0, steel(hz, 0.06, rate, random)], [0.001, wood(hz * 0.5, 0.2, rate, random), 0.7]);
  return inRoom(layers(rate, [0, bolt(1250), 0.8], [0.17, bolt(980)]), 0.3, HALL, rate);
}

/** A dart is shot from a blowpipe. */
function dart(rate: number): Sound {
  // The puff of air is loudest at once, drops to 0.6 within 0.03 seconds and has died away at
  // 0.16, the full length of the noise.
  const air = shaped(noise(0.16, rate, random, bandpass(1300, rate, 0.6), lowpass(6000, rate)), rate, [
    [0, 1],
    [0.03, 0.6],
    [0.16, 0],
  ]);
  return inRoom(
    layers(
      rate,
      [0, faded(even(air), rate, 0.0005)],
      [0, wood(520, 0.25, rate, random), 0.6],
      [0.03, whoosh(0.3, 2100, rate, random), 0.35],
    ),
    0.3,
    HALL,
    rate,
  );
}

/** A heart monitor: five beeps at increasing intervals, then a continuous tone. */
function heartStops(rate: number): Sound {
  // A tone of the given length: the base pitch plus a weak third harmonic (6π is three times 2π).
  const beep = (seconds: number): Sound => {
    const hz = hzOf("a5");
    // The silence only supplies an array of the right length; its values are ignored.
    const tone = silence(seconds, rate).map(
      (_, i) => Math.sin((2 * Math.PI * hz * i) / rate) + 0.12 * Math.sin((6 * Math.PI * hz * i) / rate),
    );
    // Short fades at both ends prevent clicks where the tone would otherwise start or stop
    // abruptly.
    return faded(tone, rate, 0.004, 0.02);
  };
  // The points of the curve are in seconds, so the last one has to agree with the 2.6 passed to
  // the beep.
  const last = shaped(beep(2.6), rate, [
    [0, 1],
    [1.5, 0.85],
    [2.6, 0],
  ]);
  // The gaps between the starts grow: 0.62, 0.70, 0.82 and 0.96 seconds. The continuous tone at
  // 4.2 follows after 1.1, which carries the slowing on.
  const beats = [0, 0.62, 1.32, 2.14, 3.1].map((at): Layer => [at, beep(0.11)]);
  return inRoom(layers(rate, ...beats, [4.2, last]), 0.12, HALL, rate);
}

/** A siren with two alternating tones, some streets away. */
function siren(rate: number): Sound {
  const horn = (name: string) => softBrass({ hz: hzOf(name), seconds: 0.62, force: 1 }, rate, random);
  // Four tones at a distance of 0.7 fill 2.8 seconds exactly. The last one ends at 2.72, so the
  // pause at the seam is as long as the others.
  return roundLoop(
    round(2.8, rate, [0, horn("c5")], [0.7, horn("f5")], [1.4, horn("c5")], [2.1, horn("f5")]),
    lowpass(4200, rate),
  );
}

export default {
  ...voicesOf("auctionPlot"),
  "audio/bgm": showdown,
  "audio/bgm2": farewell,
  "audio/showGun": { make: cocked, loudness: -20 },
  "audio/shoot": { make: dart, loudness: -19 },
  "audio/ecg": { make: heartStops, loudness: -24 },
  "audio/ambulance": { make: siren, loudness: -26, loop: true },
} satisfies SoundRecipes;
