import { bell, highpass, highshelf, lowpass, through } from "./filter";
import { around, type Random } from "./random";
import { faded, type Sound, silence } from "./sound";
import { readWave, waveOf } from "./wave";

/** The first three formants of a man's voice, in Hz. */
export type Mouth = [number, number, number];

/** Seconds between two aims. */
export const STEP = 0.0025;

/** The state of the mouth at one moment. */
export interface Aim {
  /** Semitones relative to the speaker's base pitch. */
  pitch: number;
  voiced: number;
  /** Volume of noise through the mouth. */
  air: number;
  /** Volume of hissing noise at the teeth, around `teeth` Hz. */
  hiss: number;
  teeth: number;
  mouth: Mouth;
}

export interface Throat {
  /** Base frequency of the voice in Hz. */
  pitch: number;
  /** Factor on the formants: 1 man, 1.15 woman, 1.3 child. */
  throat: number;
  /** From 0 (clear) to 1 (whispering). */
  breath: number;
  /** From 0 (smooth) to 1 (creaky). */
  rough: number;
  /** Vibrato in semitones, for singing or fear. */
  tremble?: number;
  /** An additional resonance in Hz and decibels: 400 sounds full, 1100 nasal, 3000 like a trained singer. */
  rings?: [hz: number, decibels: number];
}

/** Vibrato frequency in Hz. */
const TREMBLES = 5.8;

// Components that the four formants lack: the sharp edge of the vocal cords, and the teeth.
const EDGE = 0.11;
const HISS = 0.22;

/** Vocal cords and noise, filtered by four formants in series. */
export function sing(aims: Aim[], speaker: Throat, rate: number, random: Random): Sound {
  const sound = silence(aims.length * STEP, rate);
  const cords = waveOf(Array.from({ length: Math.floor(8500 / speaker.pitch) }, (_, k) => (k + 1) ** -0.8));
  const throat = [0, 1, 2, 3].map(() => [0, 0]);
  const widths = [70, 95, 150, 260];
  const weights = [0, 1, 2, 3].map(() => [0, 0, 0]);
  const soft = lowpass(5200, rate);
  const air = highpass(500, rate);
  const edge = highpass(3200, rate);
  let [low, band] = [0, 0];
  let phase = 0;
  let shake = 0;
  let creak = 1;
  let step = 0;
  let narrow = 0;
  let loud = 0;
  for (let i = 0; i < sound.length; i++) {
    const at = i / rate / STEP;
    const aim = aims[Math.min(aims.length - 1, at | 0)];
    if (i % 64 === 0) {
      const formants = [...aim.mouth, 3500];
      formants.forEach((hz, f) => {
        const r = Math.exp((-Math.PI * widths[f] * (1 + speaker.breath)) / rate);
        const c = 2 * r * Math.cos((2 * Math.PI * hz * speaker.throat) / rate);
        weights[f] = [1 - c + r * r, c, -r * r];
      });
      shake += 0.12 * (around(random) - shake);
      const swing = (speaker.tremble ?? 0) * Math.sin((2 * Math.PI * TREMBLES * i) / rate);
      step = (speaker.pitch * 2 ** ((aim.pitch + swing + shake * (0.5 + speaker.rough)) / 12)) / rate;
      narrow = 2 * Math.sin((Math.PI * aim.teeth * speaker.throat ** 0.5) / rate);
    }
    loud += 0.012 * (aim.voiced - loud);
    phase += step;
    if (phase >= 1) {
      phase -= 1;
      creak = 1 + speaker.rough * 0.35 * around(random);
    }
    const breath = air(random() * 2 - 1);
    const puff = speaker.breath * 0.09 * loud * (phase < 0.5 ? 1 : 0.35);
    const cry = readWave(cords, phase) * loud * creak * 0.3;
    let x = cry + breath * (puff + aim.air * 0.35);
    for (let f = 0; f < 4; f++) {
      const y = weights[f][0] * x + weights[f][1] * throat[f][0] + weights[f][2] * throat[f][1];
      throat[f][1] = throat[f][0];
      throat[f][0] = y;
      x = y;
    }
    low += narrow * band;
    band += narrow * (breath - low - 0.6 * band);
    sound[i] = soft(x + EDGE * edge(cry)) + HISS * aim.hiss * low;
  }
  // The lips radiate high frequencies better than low ones.
  let before = 0;
  const spoken = sound.map((value) => {
    const out = value - 0.86 * before;
    before = value;
    return out;
  });
  // Frequencies above the fourth formant, which the series removes.
  const [hz, decibels] = speaker.rings ?? [1000, 0];
  return faded(through(spoken, highshelf(2700, rate, 9), bell(hz, rate, decibels, 1.4)), rate, 0.004, 0.03);
}
