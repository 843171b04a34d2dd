import { highpass, highshelf } from "./filter";
import type { Sound } from "./sound";

/** The perceived loudness (ITU-R BS.1770) of windows of 0.4 s, ten per second. */
export function momentary(channels: Sound[], rate: number): number[] {
  const step = Math.round(rate / 10);
  const steps = Math.ceil(channels[0].length / step);
  const power = new Float64Array(steps + 3);
  for (const channel of channels) {
    const head = highshelf(1681.97, rate, 4, 0.7072);
    const low = highpass(38.14, rate, 0.5);
    for (let i = 0; i < channel.length; i++) power[Math.floor(i / step)] += low(head(channel[i])) ** 2 / step;
  }
  const weighed: number[] = [];
  for (let i = 0; i < steps; i++) {
    const mean = (power[i] + (power[i - 1] ?? 0) + (power[i - 2] ?? 0) + (power[i - 3] ?? 0)) / 4;
    weighed.push(-0.691 + 10 * Math.log10(mean + 1e-12));
  }
  return weighed;
}

/** Loudness of a whole piece in LUFS. Pauses are ignored. */
export function loudnessOf(channels: Sound[], rate: number): number {
  const heard = (all: number[], gate: number) => all.filter((value) => value > gate);
  const mean = (all: number[]) => 10 * Math.log10(all.reduce((sum, value) => sum + 10 ** (value / 10), 0) / all.length);
  const loud = heard(momentary(channels, rate), -70);
  return loud.length ? mean(heard(loud, mean(loud) - 10)) : -Infinity;
}

/** The loudness of a short effect is that of its loudest moment. */
export const loudestOf = (channels: Sound[], rate: number) => Math.max(...momentary(channels, rate));
