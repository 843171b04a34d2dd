import { rising, smooth } from "./curve";

/** Mono samples. Functions don't modify their arguments unless their name contains `into`. */
export type Sound = Float32Array;

export const silence = (seconds: number, rate: number): Sound => new Float32Array(Math.ceil(seconds * rate));

export function addInto(target: Sound, source: Sound, at: number, gain = 1) {
  const end = Math.min(source.length, target.length - at);
  for (let i = Math.max(0, -at); i < end; i++) target[at + i] += source[i] * gain;
}

/** Mixes a sound into a loop. What extends beyond the end continues at the start. */
export function wrapInto(loop: Sound, source: Sound, at: number, gain = 1) {
  let to = ((at % loop.length) + loop.length) % loop.length;
  for (let i = 0; i < source.length; i++) {
    loop[to] += source[i] * gain;
    if (++to === loop.length) to = 0;
  }
}

export type Layer = [at: number, sound: Sound, gain?: number];

/** Mixes several sounds; `at` is in seconds. */
export function layers(rate: number, ...all: Layer[]): Sound {
  const length = Math.max(...all.map(([at, sound]) => Math.round(at * rate) + sound.length));
  const mixed = new Float32Array(length);
  for (const [at, sound, gain] of all) addInto(mixed, sound, Math.round(at * rate), gain);
  return mixed;
}

export function peakOf(...channels: Sound[]): number {
  let peak = 0;
  for (const channel of channels) for (const value of channel) peak = Math.max(peak, Math.abs(value));
  return peak;
}

export const scaled = (sound: Sound, gain: number): Sound => sound.map((value) => value * gain);

/** Normalises the peak to 1, so that layers can be mixed with known weights. */
export const even = (sound: Sound): Sound => scaled(sound, 1 / (peakOf(sound) || 1));

export function faded(sound: Sound, rate: number, rise = 0.001, fall = 0.02): Sound {
  const up = Math.max(1, Math.min(sound.length, rise * rate));
  const down = Math.max(1, Math.min(sound.length, fall * rate));
  return sound.map((value, i) => {
    const open = Math.min(1, i / up) * Math.min(1, (sound.length - 1 - i) / down);
    return value * smooth(open);
  });
}

/** Applies a volume envelope of points [second, gain] with smooth transitions. */
export function shaped(sound: Sound, rate: number, points: [number, number][]): Sound {
  let next = 1;
  return sound.map((value, i) => {
    const second = i / rate;
    while (next < points.length - 1 && second > points[next][0]) next++;
    const [from, a] = points[next - 1];
    const [to, b] = points[next];
    return value * (a + (b - a) * rising(second, from, to));
  });
}

/** Makes a loop from a steady sound by crossfading its last `seconds` into its start. */
export function looped(sound: Sound, rate: number, seconds = 0.25): Sound {
  const over = Math.round(seconds * rate);
  const loop = sound.slice(0, sound.length - over);
  for (let i = 0; i < over; i++) {
    const x = ((i + 0.5) / over) * (Math.PI / 2);
    loop[i] = sound[i] * Math.sin(x) + sound[loop.length + i] * Math.cos(x);
  }
  return loop;
}
