/*
 * Provides the general sounds of the game: music, button, coins, phone, chat, repairs, wind and
 * typing. Two effects and the tune are taken over ready-made, and the others are synthesised here.
 * One-off sounds are simply layered, while the looping ones are built so that their end leads back
 * to their beginning.
 */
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
  // The ring is made once and used twice, so both rings are identical. It is specified as 0.42
  // seconds long, which leaves a pause of about 0.18 before the second one at 0.6.
  const ring = layers(rate, [0, bellRings(0.42, rate, random)], [0, creak(0.42, 24, 24, rate, random), 0.25]);
  return layers(rate, [0, ring], [0.6, ring]);
}

/**
 * A bubble between 430 and 1050 with a faint wooden tick that gives it a clear beginning.
 */
const pop = (rate: number): Sound =>
  layers(rate, [0, bubble(430, 1050, 0.07, rate)], [0, wood(880, 0.12, rate, random), 0.35]);

/** Two boards are nailed, each with two blows. The animations of the repairs have the same timing. */
function hammering(rate: number): Sound {
  // The sound of a board being put in place, made once and used for both boards.
  const board = layers(
    rate,
    [0, wood(300, 0.6, rate, random)],
    [0.004, wood(690, 0.4, rate, random), 0.7],
    [0.03, cloth(0.1, rate, random), 0.3],
  );
  // The second blow has a higher pitch, because the nail is almost in.
  const blow = (deep: number) =>
    layers(
      rate,
      [0, wood(360 + 50 * deep, 0.4, rate, random)],
      [0, steel(1500 + 160 * deep, 0.05, rate, random), 0.35],
      [0.002, wood(740, 0.2, rate, random), 0.5],
    );
  // One cycle has a board at 0 with blows at 0.36 and 0.72; the second adds 1.7 to all three. The
  // blows are made anew each time and so differ slightly, with a wood pitch of 360 for the first
  // and 410 for the second.
  const nailed = [0, 1.7].flatMap((start): Layer[] => [
    [start, board, 0.8],
    [start + 0.36, blow(0), 0.9],
    [start + 0.72, blow(1)],
  ]);
  // The length is twice the cycle of 1.7, which keeps the rhythm even across the seam. The creak
  // at 1.25 falls into the pause before the second board.
  return round(3.4, rate, ...nailed, [1.25, creak(0.2, 60, 110, rate, random), 0.12]);
}

/** Wind that whistles through a gap. The pitch varies with the gusts. */
function draught(rate: number): Sound {
  const seconds = 9;
  // This one curve controls the pitch of the whistle, its strength and the strength of the air, so
  // the three rise and fall together.
  const gusts = drift(seconds, rate, random, 0.9);
  const whistle = silence(seconds, rate);
  // The two values are the memory of a resonant filter and have to survive from sample to sample.
  // Resetting them inside the loop would destroy the whistle.
  let [low, band] = [0, 0];
  for (let i = 0; i < whistle.length; i++) {
    // The filter is tuned to 620 Hz times 2 to the power of 0.55 * gust: a gust of 1 gives about
    // 908 Hz, a gust of -1 about 423 Hz.
    const turn = 2 * Math.sin((Math.PI * 620 * 2 ** (0.55 * gusts[i])) / rate);
    low += turn * band;
    // White noise drives the filter. The factor 0.09 is its damping: a smaller one makes the
    // whistle purer, a larger one makes it more like plain noise. The new value of "low" is used
    // here, so the two updates must not change places.
    band += turn * (random() * 2 - 1 - low - 0.09 * band);
    whistle[i] = band * (0.55 + 0.45 * gusts[i]);
  }
  const air = noise(seconds, rate, random, bandpass(900, rate, 0.4), lowpass(3500, rate));
  // The air varies less than the whistle: a gust of -1 leaves 0.2 of it, but only 0.1 of the
  // whistle.
  const body = air.map((value, i) => value * (0.6 + 0.4 * gusts[i]));
  return looped(layers(rate, [0, even(whistle), 0.8], [0, even(body), 0.3]), rate, 1.5);
}

/** Soft keys at slightly irregular intervals. */
function typing(rate: number): Sound {
  // A function and not a finished sound, so that each stroke gets its own pitch and noise.
  const key = () =>
    layers(
      rate,
      [0, wood(between(random, 900, 1250), 0.1, rate, random)],
      [0.004, cloth(0.03, rate, random), 0.4],
      [0, paper(0.02, 0.5, rate, random), 0.2],
    );
  // Stroke i starts up to 0.03 seconds after i * 0.1, so strokes cannot overtake each other. The
  // last one starts at 2.13 at the latest, within the loop of 2.2.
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
