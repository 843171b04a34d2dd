import { smooth } from "./curve";
import { bell, highpass, highshelf, lowpass, through } from "./filter";
import type { Instrument, Note } from "./instrument";
import { around, type Random } from "./random";
import { even, faded, type Sound, scaled, silence } from "./sound";

interface Strings {
  /** compensates for differences in loudness between instruments */
  gain: number;
  /** decay time in seconds of a string at 220 Hz; higher ones are shorter */
  ring: number;
  /** decay time in seconds of overtones at 3 kHz */
  shine: number;
  /** where the string is plucked: 0.5 middle (hollow), 0.1 near the bridge (nasal) */
  pick: number;
  /** upper frequency in Hz of the excitation by finger or plectrum */
  nail: number;
  /** volume of the finger's noise */
  scratch: number;
  /** seconds of fading after the end of the note */
  damp: number;
  /** resonances of the body: frequency in Hz, gain, sharpness */
  body: [number, number, number][];
}

const GUZHENG: Strings = {
  gain: 0.8,
  ring: 5,
  shine: 1.5,
  pick: 0.17,
  nail: 6500,
  scratch: 0.05,
  damp: 0.8,
  body: [
    [118, 0.5, 5],
    [205, 0.8, 5],
    [330, 0.7, 4],
    [560, 0.6, 3],
    [980, 0.4, 2],
  ],
};
const PIPA: Strings = {
  gain: 1.15,
  ring: 1.9,
  shine: 0.7,
  pick: 0.12,
  nail: 7500,
  scratch: 0.08,
  damp: 0.35,
  body: [
    [240, 0.5, 4],
    [430, 1, 4],
    [650, 0.8, 4],
    [1150, 0.6, 2.5],
  ],
};
const UKULELE: Strings = {
  gain: 1.05,
  ring: 1.5,
  shine: 0.3,
  pick: 0.24,
  nail: 4200,
  scratch: 0.06,
  damp: 0.2,
  body: [
    [205, 0.8, 5],
    [370, 1, 4],
    [610, 0.6, 4],
    [900, 0.35, 3],
  ],
};
const BASS: Strings = {
  gain: 0.65,
  ring: 2.6,
  shine: 0.2,
  pick: 0.22,
  nail: 1500,
  scratch: 0.02,
  damp: 0.14,
  body: [
    [98, 0.5, 2],
    [190, 0.8, 2],
    [390, 0.5, 2],
  ],
};

export const guzheng = plucked(GUZHENG);
export const pipa = plucked(PIPA);
export const ukulele = plucked(UKULELE);
/** Played with fingernails, for a brighter sound. */
export const nailedUkulele: Instrument = (note, rate, random) =>
  through(ukulele(note, rate, random), highshelf(1500, rate, 7));
/** A long, low silk string, plucked with the fingertip. */
export const silkString: Instrument = (note, rate, random) =>
  through(guzheng(note, rate, random), lowpass(2200 + 2500 * note.force, rate), bell(650, rate, 5));
/** Round and short. Its overtones make it audible on phones, which don't reproduce frequencies below 200 Hz. */
export const bass = plucked(BASS);

function plucked(kind: Strings): Instrument {
  return (note, rate, random) => {
    const seconds = Math.min(note.seconds + kind.damp * 1.6, ringOf(kind, note.hz) * 1.1);
    const pluck = finger(kind, note, rate, random);
    // A string vibrates in two planes with slightly different pitches, which causes slow beats.
    const sound = swing(kind, note, seconds, pluck, rate, 1);
    const across = swing(kind, note, seconds, pluck, rate, 0.99965);
    for (let i = 0; i < sound.length; i++) sound[i] = 0.62 * sound[i] + 0.38 * across[i];
    const whole = box(kind, sound, rate);
    const off = note.seconds * rate;
    const fall = 10 ** (-3 / (kind.damp * 2 * rate));
    let open = 1;
    for (let i = 0; i < whole.length; i++) {
      if (i > off) open *= fall;
      whole[i] *= open;
    }
    return faded(whole, rate, 0.0004, 0.08).map((value) => value * kind.gain * note.force ** 1.4);
  };
}

const ringOf = (kind: Strings, hz: number) => kind.ring * (220 / hz) ** 0.55;

/** The excitation by the finger: a soft edge, followed by its reflection from the bridge. */
function finger(kind: Strings, note: Note, rate: number, random: Random): Sound {
  const period = rate / note.hz;
  const push = silence(0.012 + 1 / note.hz, rate);
  const edge = lowpass(Math.min(kind.nail * (0.45 + 0.8 * note.force), rate * 0.4), rate, 0.6);
  // The overtones of a plucked string decrease as 1/k.
  const slope = 1 - Math.exp((-2 * Math.PI * note.hz) / rate);
  let pull = 0;
  for (let i = 0; i < push.length; i++) {
    const hit = i === 1 ? 1 : 0;
    const rub = i < 0.008 * rate ? (random() * 2 - 1) * kind.scratch * 0.12 : 0;
    pull += slope * (edge(hit + rub) - pull);
    push[i] = pull;
  }
  const back = Math.max(1, Math.round(kind.pick * (1 + 0.15 * around(random)) * period));
  const both = new Float32Array(push.length + back);
  for (let i = 0; i < push.length; i++) {
    both[i] += push[i];
    both[i + back] -= push[i];
  }
  return even(both);
}

/** A digital waveguide: a delay line with the length of one period, which loses some treble in each round. */
function swing(kind: Strings, note: Note, seconds: number, push: Sound, rate: number, tune: number): Sound {
  const sound = silence(seconds, rate);
  const hz = note.hz * tune;
  const loss = lossOf(kind, hz, rate);
  const line = new Float32Array(8192);
  let kept = 0;
  let whole = 0;
  let taps = [0, 1, 0, 0];
  for (let i = 0; i < sound.length; i++) {
    if (i === 0 || (note.touch && i % 8 === 0)) {
      const length = rate / (hz * bend(note, i / rate)) - loss.delay;
      whole = Math.floor(length) - 1;
      taps = between4(length - whole);
    }
    const at = i - whole + 8192;
    const returned =
      taps[0] * line[at & 8191] +
      taps[1] * line[(at - 1) & 8191] +
      taps[2] * line[(at - 2) & 8191] +
      taps[3] * line[(at - 3) & 8191];
    kept = returned * loss.through + kept * loss.hold;
    line[i & 8191] = kept * loss.gain + (i < push.length ? push[i] : 0);
    sound[i] = line[i & 8191];
  }
  return sound;
}

/** Weights for cubic interpolation between four samples. `x` goes from 1 to 2. */
function between4(x: number): number[] {
  return [
    (-(x - 1) * (x - 2) * (x - 3)) / 6,
    (x * (x - 2) * (x - 3)) / 2,
    (-x * (x - 1) * (x - 3)) / 2,
    (x * (x - 1) * (x - 2)) / 6,
  ];
}

/** The pitch over time: slides start below the note, and vibrato starts late. */
function bend(note: Note, second: number): number {
  if (note.touch === "slide") return 2 ** ((-2 / 12) * (1 - smooth((second - 0.05) / 0.11)));
  if (note.touch === "vibrato") {
    return 2 ** ((0.2 / 12) * smooth((second - 0.3) / 0.5) * Math.sin(2 * Math.PI * 5.1 * second));
  }
  return 1;
}

/** The loop filter, designed so that fundamental and treble decay as specified. */
function lossOf(kind: Strings, hz: number, rate: number) {
  const high = Math.max(3000, hz * 5);
  const low = 10 ** (-3 / (hz * ringOf(kind, hz)));
  const top = 10 ** (-3 / (hz * Math.min(kind.shine * (3000 / high) ** 0.5, ringOf(kind, hz) * 0.8)));
  const w = (2 * Math.PI * hz) / rate;
  const ratio = (top / low) ** 2;
  const b = (Math.cos(w) - ratio * Math.cos(Math.min((2 * Math.PI * high) / rate, 3))) / (1 - ratio);
  const hold = b - Math.sqrt(b * b - 1);
  const real = 1 - hold * Math.cos(w);
  const turned = hold * Math.sin(w);
  return {
    hold,
    through: 1 - hold,
    gain: (low * Math.hypot(real, turned)) / (1 - hold),
    delay: Math.atan2(turned, real) / w,
  };
}

/** Adds the resonances of the instrument's body. */
function box(kind: Strings, sound: Sound, rate: number): Sound {
  const whole = scaled(sound, 0.55);
  for (const [hz, gain, q] of kind.body) {
    const w = (2 * Math.PI * hz) / rate;
    const wide = Math.sin(w) / (2 * q);
    const inward = (gain * wide) / (1 + wide);
    const c = (2 * Math.cos(w)) / (1 + wide);
    const r = (1 - wide) / (1 + wide);
    let [x1, x2, y1, y2] = [0, 0, 0, 0];
    for (let i = 0; i < sound.length; i++) {
      const y = inward * (sound[i] - x2) + c * y1 - r * y2;
      x2 = x1;
      x1 = sound[i];
      y2 = y1;
      y1 = y;
      whole[i] += y;
    }
  }
  return through(whole, highpass(55, rate));
}
