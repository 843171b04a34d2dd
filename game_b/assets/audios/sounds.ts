import {
  bandpass,
  between,
  cloth,
  drift,
  even,
  highpass,
  type Layer,
  layers,
  looped,
  lowpass,
  noise,
  paper,
  randomFrom,
  roundLoop,
  type Sound,
  type SoundRecipes,
  silence,
  steel,
  wood,
} from "#art/sound";
import { effects } from "../sound/effects";
import { round } from "../sound/rounds";
import { bellRings, creak } from "../sound/street";
import { slum } from "../sound/tunes/slum";
import { bubble } from "../sound/water";

const random = randomFrom(71);

function phoneRings(rate: number): Sound {
  const ring = layers(rate, [0, bellRings(0.42, rate, random)], [0, creak(0.42, 24, 24, rate, random), 0.25]);
  return layers(rate, [0, ring], [0.6, ring]);
}

const pop = (rate: number): Sound =>
  layers(rate, [0, bubble(430, 1050, 0.07, rate)], [0, wood(880, 0.12, rate, random), 0.35]);

/** Three blows for each nail; every one drives it deeper, so the pitch rises. */
function hammering(rate: number): Sound {
  const blow = (step: number) =>
    layers(
      rate,
      [0, wood(330 + 40 * step, 0.4, rate, random)],
      [0, steel(1500 + 130 * step, 0.05, rate, random), 0.3],
      [0.002, wood(740, 0.2, rate, random), 0.5],
    );
  const nails = [0, 1.7].flatMap((start) =>
    [0, 1, 2].map((step): Layer => [start + 0.36 * step + between(random, 0, 0.02), blow(step), 0.75 + 0.12 * step]),
  );
  return round(3.4, rate, ...nails, [1.25, creak(0.2, 60, 110, rate, random), 0.12]);
}

/** Air that squeezes through a gap: a hollow whistle that wanders with the gusts. */
function draught(rate: number): Sound {
  const seconds = 9;
  const gusts = drift(seconds, rate, random, 0.9);
  const whistle = silence(seconds, rate);
  let [low, band] = [0, 0];
  for (let i = 0; i < whistle.length; i++) {
    const turn = 2 * Math.sin((Math.PI * 620 * 2 ** (0.55 * gusts[i])) / rate);
    low += turn * band;
    band += turn * (random() * 2 - 1 - low - 0.09 * band);
    whistle[i] = band * (0.55 + 0.45 * gusts[i]);
  }
  const air = noise(seconds, rate, random, bandpass(900, rate, 0.4), lowpass(3500, rate));
  const body = air.map((value, i) => value * (0.6 + 0.4 * gusts[i]));
  return looped(layers(rate, [0, even(whistle), 0.8], [0, even(body), 0.3]), rate, 1.5);
}

/** Soft keys, never quite even. */
function typing(rate: number): Sound {
  const key = () =>
    layers(
      rate,
      [0, wood(between(random, 900, 1250), 0.1, rate, random)],
      [0.004, cloth(0.03, rate, random), 0.4],
      [0, paper(0.02, 0.5, rate, random), 0.2],
    );
  const strokes = Array.from(
    { length: 22 },
    (_, i): Layer => [i * 0.1 + between(random, 0, 0.03), key(), between(random, 0.5, 1)],
  );
  return roundLoop(round(2.2, rate, ...strokes), highpass(200, rate));
}

export default {
  "bgm/bgm": slum,
  "sfx/btn": effects.press,
  "sfx/getGold": effects.coins,
  "sfx/newChat": { make: phoneRings, loudness: -20 },
  "sfx/chatRoll": { make: pop, loudness: -25 },
  "sfx/beat": { make: hammering, loudness: -27, loop: true },
  "sfx/wind": { make: draught, loudness: -30, loop: true },
  "sfx/printer": { make: typing, loudness: -31, loop: true },
} satisfies SoundRecipes;
