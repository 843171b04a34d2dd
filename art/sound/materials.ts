import { bandpass, highpass, lowpass, through } from "./filter";
import { type Mode, struck } from "./modal";
import { drift, noise } from "./noise";
import { around, between, type Random } from "./random";
import { addInto, even, faded, layers, type Sound, shaped, silence } from "./sound";

/**
 * Sounds of materials when they are struck or rubbed. Their peak is at about 1. `hz` is the lowest mode: large objects
 * are low.
 */

/** Stone: many equally strong modes that decay within a twentieth of a second, so it has no pitch. */
export function stone(hz: number, rate: number, random: Random): Sound {
  const weights = [0.55, 0.9, 1, 0.8, 0.9, 0.6, 0.5, 0.35, 0.25];
  const modes = [1, 1.43, 1.91, 2.38, 3.02, 3.9, 5.1, 6.6, 8.7].map(
    (ratio, k): Mode => [
      hz * ratio * (1 + 0.05 * around(random)),
      weights[k],
      (0.075 / ratio ** 0.45) * (430 / hz) ** 0.4,
    ],
  );
  const grit = faded(
    noise(0.014, rate, random, lowpass(Math.min(9000, hz * 10), rate), highpass(hz, rate)),
    rate,
    0.0003,
    0.013,
  );
  return even(layers(rate, [0, even(struck(modes, rate, 0.05 / hz))], [0, grit, 0.45]));
}

/** Boards and boxes. A `ring` of 1 is a free plank, 0.3 one with things lying on it. */
export function wood(hz: number, ring: number, rate: number, random: Random): Sound {
  const modes = [1, 1.72, 2.41, 3.35, 4.6, 6.2].map(
    (ratio, k): Mode => [
      hz * ratio * (1 + 0.03 * around(random)),
      0.86 ** k,
      ((0.26 * ring) / ratio ** 0.7) * (300 / hz) ** 0.5,
    ],
  );
  const tap = faded(noise(0.007, rate, random, lowpass(3500, rate)), rate, 0.0004, 0.006);
  return even(layers(rate, [0, even(struck(modes, rate, 0.09 / hz))], [0, tap, 0.3]));
}

/** A small, slightly bent disc of brass. `dull`: 0 rings freely, 1 lies in a heap. */
export function coin(hz: number, dull: number, rate: number, random: Random): Sound {
  const ring = 0.42 * (1 - 0.8 * dull);
  const modes = [1, 1.013, 1.72, 2.33, 2.36, 3.1].map(
    (ratio, k): Mode => [
      hz * ratio,
      [1, 0.6, 0.55, 0.35, 0.2, 0.12][k] * (1 + 0.3 * around(random)),
      ring / ratio ** 0.8,
    ],
  );
  return even(struck(modes, rate, 0.00009 + 0.00012 * dull));
}

/** A handful of coins that fall and come to rest: `count` coins in `seconds`. */
export function coins(count: number, seconds: number, dull: number, rate: number, random: Random): Sound {
  const sound = silence(seconds + 0.6, rate);
  for (let n = 0; n < count; n++) {
    const x = n / Math.max(1, count - 1);
    const at = (x ** 0.8 * seconds + (0.5 * seconds * random()) / count) * rate;
    addInto(
      sound,
      coin(between(random, 1900, 3300), dull, rate, random),
      Math.round(at),
      (1 - 0.55 * x) * between(random, 0.5, 1),
    );
  }
  return even(sound);
}

/** Hardened metal: `hz` 300 is a saw blade, 1500 a chisel. */
export function steel(hz: number, ring: number, rate: number, random: Random): Sound {
  const modes = [1, 1.59, 2.14, 2.83, 3.46, 4.2, 5.15, 6.5].map(
    (ratio, k): Mode => [hz * ratio * (1 + 0.015 * around(random)), 0.8 ** k, ring / ratio ** 0.55],
  );
  return even(struck(modes, rate, 0.1 / hz));
}

/** Crumpling paper. `crisp`: 0 is soft rice paper, 1 a new banknote. */
export function paper(seconds: number, crisp: number, rate: number, random: Random): Sound {
  const sound = silence(seconds, rate);
  const hand = drift(seconds, rate, random, 9);
  const creases = seconds * (260 + 500 * crisp);
  for (let n = 0; n < creases; n++) {
    const at = Math.floor(random() * sound.length);
    const size = random() ** 5 * Math.max(0.05, 0.55 + 0.6 * hand[at]);
    const hz = between(random, 900 + 700 * crisp, 2600 + 2600 * crisp);
    const snap = struck(
      [
        [hz, 1, 0.006 + 0.008 * random()],
        [hz * 1.9, 0.4, 0.004],
      ],
      rate,
    );
    addInto(sound, snap, at, size * (random() < 0.5 ? 1 : -1));
  }
  const rub = noise(seconds, rate, random, bandpass(1500 + 1300 * crisp, rate, 0.5), lowpass(6000, rate));
  for (let i = 0; i < sound.length; i++) sound[i] += rub[i] * 0.14 * Math.max(0, 0.5 + hand[i]);
  return even(faded(through(sound, highpass(450, rate)), rate, 0.02, 0.06));
}

/** Moving cloth: only a soft hiss, without clicks. */
export function cloth(seconds: number, rate: number, random: Random): Sound {
  const hand = drift(seconds, rate, random, 14);
  const rub = noise(seconds, rate, random, bandpass(750, rate, 0.5), lowpass(2800, rate), highpass(180, rate));
  return even(
    shaped(
      rub.map((value, i) => value * (0.6 + 0.4 * hand[i])),
      rate,
      [
        [0, 0],
        [seconds * 0.35, 1],
        [seconds, 0],
      ],
    ),
  );
}

/** Something that moves past quickly. The hiss rises as it approaches and falls as it leaves. */
export function whoosh(seconds: number, hz: number, rate: number, random: Random): Sound {
  const sound = silence(seconds, rate);
  let low = 0;
  let band = 0;
  for (let i = 0; i < sound.length; i++) {
    const near = Math.sin(Math.PI * (i / sound.length) ** 0.8);
    const turn = 2 * Math.sin((Math.PI * hz * (0.35 + 1.9 * near * near)) / rate);
    low += turn * band;
    band += turn * (random() * 2 - 1 - low - 0.55 * band);
    sound[i] = band * near ** 1.5;
  }
  return even(through(faded(sound, rate, 0.02, 0.05), highpass(hz * 0.25, rate)));
}

/** A brush, file or wheel with grit: `grains` per second, each of which excites a resonance at `hz`. */
export function grinding(seconds: number, hz: number, grains: number, rate: number, random: Random): Sound {
  const sound = silence(seconds, rate);
  const hand = drift(seconds, rate, random, 6);
  for (let n = 0; n < seconds * grains; n++) {
    const at = Math.floor(random() * sound.length);
    const pitch = hz * 2 ** (0.7 * around(random));
    const knock = struck(
      [
        [pitch, 1, 0.012],
        [pitch * 1.83, 0.5, 0.008],
        [pitch * 2.9, 0.22, 0.005],
      ],
      rate,
      0.12 / pitch,
    );
    addInto(sound, knock, at, (0.25 + random() ** 3) * (1 + 0.35 * hand[at]) * (random() < 0.5 ? 1 : -1));
  }
  return even(through(sound, highpass(hz * 0.3, rate)));
}
