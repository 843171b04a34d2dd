import { smooth } from "./curve";
import { bandpass, highpass } from "./filter";
import type { Instrument } from "./instrument";
import { drift, noise } from "./noise";
import { around } from "./random";
import { silence } from "./sound";
import { readWave, waveOf } from "./wave";

interface Wind {
  /** strength of overtone k (1 is the fundamental) at pitch `hz`, for soft and for loud notes */
  soft: (k: number, hz: number) => number;
  full: (k: number, hz: number) => number;
  breath: number;
  /** attack and release time in seconds */
  rise: number;
  fall: number;
  /** semitones */
  vibrato: number;
  /** seconds of the transition between tied notes */
  glide: number;
  /** how much the breath noise modulates the tone */
  flutter: number;
}

const above = (hz: number, corner: number, steep: number) => 1 / (1 + (hz / corner) ** steep);

const CLARINET: Wind = {
  // A pipe that is closed at one end: even overtones are weak, especially for low notes.
  soft: (k, hz) => (k % 2 ? 1 : 0.06 + hz / 9000) * k ** -1.5 * above(k * hz, 1500, 2.4),
  full: (k, hz) => (k % 2 ? 1 : 0.1 + hz / 6000) * k ** -0.95 * above(k * hz, 2300, 2.6),
  breath: 0.012,
  rise: 0.045,
  fall: 0.07,
  vibrato: 0.12,
  glide: 0.016,
  flutter: 0,
};
const FLUTE: Wind = {
  soft: (k, hz) => [0, 1, 0.22, 0.08, 0.02][k] ?? 0.012 * above(k * hz, 2000, 3),
  full: (k, hz) => [0, 1, 0.55, 0.24, 0.1, 0.05][k] ?? 0.03 * above(k * hz, 3000, 3),
  breath: 0.05,
  rise: 0.07,
  fall: 0.1,
  vibrato: 0.22,
  glide: 0.016,
  flutter: 0,
};
const BRASS: Wind = {
  soft: (k, hz) => k ** -0.6 * above(k * hz, 620, 3),
  full: (k, hz) => k ** -0.4 * above(k * hz, 1250, 3),
  breath: 0.006,
  rise: 0.08,
  fall: 0.12,
  vibrato: 0.07,
  glide: 0.016,
  flutter: 0,
};
// Whistling: almost a pure tone, with breath noise around it.
const WHISTLE: Wind = {
  soft: (k) => [0, 1, 0.11, 0.04][k] ?? 0,
  full: (k) => [0, 1, 0.26, 0.06][k] ?? 0,
  breath: 0.035,
  rise: 0.045,
  fall: 0.09,
  vibrato: 0.16,
  glide: 0.05,
  flutter: 0.3,
};
// A two-stringed fiddle with a snakeskin body. Bowed continuously, like one breath.
const ERHU: Wind = {
  soft: (k, hz) => k ** -0.9 * skin(k * hz),
  full: (k, hz) => k ** -0.6 * skin(k * hz),
  breath: 0.02,
  rise: 0.07,
  fall: 0.12,
  vibrato: 0.32,
  glide: 0.045,
  flutter: 0.04,
};

/** The frequency response of its small body: a nasal resonance, little below it, and no shrill treble. */
function skin(hz: number): number {
  const hump = (at: number, wide: number) => Math.exp(-((Math.log2(hz / at) / wide) ** 2));
  return (0.25 + 0.9 * hump(620, 0.7) + 0.6 * hump(1500, 0.5) + 0.25 * hump(2900, 0.4)) * above(hz, 3800, 3);
}

export const clarinet = blown(CLARINET);
export const flute = blown(FLUTE);
export const softBrass = blown(BRASS);
export const whistle = blown(WHISTLE);
export const erhu = blown(ERHU);

/** Tied notes are played in one breath: the tone continues, only the pitch changes. */
function blown(kind: Wind): Instrument {
  return (first, rate, random) => {
    const line = [first, ...(first.tied ?? [])];
    const end = line.reduce((sum, { seconds }) => sum + seconds, 0);
    const sound = silence(end + kind.fall, rate);
    const reeds = line.map(({ hz }) => [reedOf(kind.soft, hz), reedOf(kind.full, hz)]);
    const air = noise(
      end + kind.fall,
      rate,
      random,
      bandpass(Math.min(first.hz * 2, 2600), rate, 0.7),
      highpass(300, rate),
    );
    const lungs = drift(end + kind.fall, rate, random, 7);
    const flutter = drift(end + kind.fall, rate, random, 110);
    const speed = 5 + around(random) * 0.3;
    let phase = 0;
    let now = 0;
    let began = 0;
    let shakes = 0;
    for (let i = 0; i < sound.length; i++) {
      const second = i / rate;
      while (now < line.length - 1 && second >= began + line[now].seconds) began += line[now++].seconds;
      const since = second - began;
      const { hz, force, touch } = line[now];
      const before = line[now - 1] ?? line[now];
      const open = Math.min(1, second / kind.rise) * Math.min(1, Math.max(0, (end + kind.fall - second) / kind.fall));
      const tone = smooth(open) * (now && since < 0.2 ? tongue(since, hz === before.hz) : 1);
      shakes += since > 0.3 ? (1 - shakes) / (0.2 * rate) : -shakes / (0.015 * rate);
      const wave = shakes * Math.sin(2 * Math.PI * speed * second);
      const depth = touch === "vibrato" ? kind.vibrato * 1.6 : kind.vibrato;
      const turn = smooth(since / (touch === "slide" ? 0.13 : kind.glide));
      const scoop = now
        ? turn < 1
          ? 12 * Math.log2(before.hz / hz) * (1 - turn)
          : 0
        : touch === "slide"
          ? -1.6 * Math.exp(-since / 0.05)
          : -0.22 * Math.exp(-since / 0.018);
      phase = (phase + (hz / rate) * 2 ** ((scoop + depth * wave + lungs[i] * 0.035) / 12)) % 1;
      const push = before.force + (force - before.force) * smooth(since / 0.04);
      const swell = now ? 1 : 0.72 + 0.28 * Math.min(1, since / 0.25);
      const blow = Math.min(1, push * swell * (1 + 0.06 * wave + 0.08 * lungs[i]) * tone);
      let reed = readReed(reeds[now], phase, blow);
      if (now && turn < 1) reed = reed * turn + readReed(reeds[now - 1], phase, blow) * (1 - turn);
      const hiss = air[i] * kind.breath * (2.4 + 3 * Math.exp(-second / 0.04)) * (1 + 0.5 * reed);
      sound[i] = tone * (0.3 + 0.7 * blow) * push * 0.3 * (reed * (1 + kind.flutter * flutter[i]) + hiss);
    }
    return sound;
  };
}

const readReed = ([soft, full]: Float32Array[], phase: number, blow: number) =>
  readWave(soft, phase) * (1 - blow) + readWave(full, phase) * blow;

/** The volume drops for a moment between two notes; more so if the same note is repeated. */
function tongue(since: number, again: boolean): number {
  const x = since / (again ? 0.016 : 0.009);
  return 1 - (again ? 0.92 : 0.25) * (x * Math.exp(1 - x)) ** 2;
}

function reedOf(strength: Wind["soft"], hz: number): Float32Array {
  const partials = Array.from({ length: Math.min(40, Math.floor(9000 / hz)) }, (_, k) => strength(k + 1, hz));
  const power = Math.hypot(...partials);
  return waveOf(partials.map((gain) => gain / power));
}
