import { bell, highpass, highshelf, lowpass, through } from "./filter";
import { around, type Random } from "./random";
import { faded, type Sound, silence } from "./sound";
import { readWave, waveOf } from "./wave";

/** The first three resonances of a grown man's throat, in Hz. */
export type Mouth = [number, number, number];

/** Seconds between two aims. */
export const STEP = 0.0025;

/** What a mouth does at one moment. */
export interface Aim {
  /** Semitones from the speaker's own pitch. */
  pitch: number;
  voiced: number;
  /** Breath that sounds through the mouth. */
  air: number;
  /** Breath that hisses at the teeth, round `teeth` Hz. */
  hiss: number;
  teeth: number;
  mouth: Mouth;
}

export interface Throat {
  /** Hz in the middle of the voice. */
  pitch: number;
  /** 1 for a man; shorter throats ring higher: 1.15 woman, 1.3 child. */
  throat: number;
  /** 0 clear, 1 whispering. */
  breath: number;
  /** 0 smooth, 1 creaking. */
  rough: number;
  /** Semitones by which the voice swings to and fro: of a singer, or of fear. */
  tremble?: number;
  /** Where this head rings, in Hz, and by how many decibels: 400 a full mouth, 1100 a nose, 3000 a trained singer. */
  rings?: [hz: number, decibels: number];
}

/** Swings a second. */
const TREMBLES = 5.8;

// What the four resonances leave out: the sharp edge of the cords, and the teeth.
const EDGE = 0.11;
const HISS = 0.22;

/** Vocal cords and breath through four resonances in a row. */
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
  // The lips let the highs out more easily than the lows.
  let before = 0;
  const spoken = sound.map((value) => {
    const out = value - 0.86 * before;
    before = value;
    return out;
  });
  // Everything above the fourth resonance, which the row leaves out.
  const [hz, decibels] = speaker.rings ?? [1000, 0];
  return faded(through(spoken, highshelf(2700, rate, 9), bell(hz, rate, decibels, 1.4)), rate, 0.004, 0.03);
}
