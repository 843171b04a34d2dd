import { highpass, loudestOf, loudnessOf, peakOf, type Sound, through } from "#art/sound";
import { spectrum } from "./spectrum";

const decibels = (gain: number) => 20 * Math.log10(gain + 1e-9);

/** Level of each octave from 62 Hz to 16 kHz, in dB relative to the strongest. Pink noise is flat. */
export function octaves(channels: Sound[], rate: number): number[] {
  const power = new Float64Array(9);
  const part = new Float32Array(8192);
  for (const channel of channels) {
    for (let at = 0; at < channel.length; at += part.length / 2) {
      part.fill(0);
      part.set(channel.subarray(at, at + part.length));
      spectrum(part).forEach((strength, i) => {
        const octave = Math.round(Math.log2(((i + 0.01) * rate) / part.length / 62.5));
        if (octave >= 0 && octave < 9) power[octave] += strength ** 2;
      });
    }
  }
  const top = Math.max(...power);
  return Array.from(power, (value) => Math.round(10 * Math.log10(value / top + 1e-9)));
}

/** The step between the end and start of a loop, relative to the largest step inside it. Above 1 it clicks. */
function seam(channel: Sound): number {
  const bends = (i: number) => {
    const [a, b, c] = [0, 1, 2].map((k) => channel[(i + k) % channel.length]);
    return Math.abs(a - 2 * b + c);
  };
  let inside = 0;
  for (let i = 0; i < channel.length - 2; i++) inside = Math.max(inside, bends(i));
  return Math.max(bends(channel.length - 2), bends(channel.length - 1)) / inside;
}

function quiet(channels: Sound[], rate: number): number {
  const step = Math.round(rate / 20);
  let silent = 0;
  const steps = Math.floor(channels[0].length / step);
  for (let i = 0; i < steps; i++) {
    if (peakOf(...channels.map((channel) => channel.subarray(i * step, (i + 1) * step))) < 0.002) silent++;
  }
  return silent / steps;
}

function together([left, right]: Sound[]): number {
  let [lr, ll, rr] = [0, 0, 0];
  left.forEach((value, i) => {
    lr += value * right[i];
    ll += value * value;
    rr += right[i] * right[i];
  });
  return lr / Math.sqrt(ll * rr);
}

/** Decibels that are lost on a phone's small speaker. Above 8 a sound is barely audible. */
function lostOnPhone(channels: Sound[], rate: number): number {
  const small = channels.map((channel) => through(channel, highpass(500, rate)));
  return loudestOf(channels, rate) - loudestOf(small, rate);
}

/** Describes the problems of a finished sound; empty if there are none. */
export function faults(channels: Sound[], loop: boolean): string[] {
  const found: string[] = [];
  for (const channel of channels) {
    const middle = channel.reduce((sum, value) => sum + value, 0) / channel.length;
    if (channel.some((value) => !Number.isFinite(value))) found.push("broken numbers");
    if (Math.abs(middle) > 0.002) found.push(`off centre by ${middle.toFixed(4)}`);
    if (loop && seam(channel) > 0.7) found.push(`the loop clicks (${seam(channel).toFixed(2)})`);
    if (!loop && Math.max(Math.abs(channel[0]), Math.abs(channel[channel.length - 1])) > 0.003)
      found.push("starts or ends with a click");
  }
  if (decibels(peakOf(...channels)) > -1) found.push("too near to clipping");
  return found;
}

export function line(name: string, channels: Sound[], rate: number, loop: boolean): string {
  const loudness = loop ? loudnessOf(channels, rate) : loudestOf(channels, rate);
  return [
    name.padEnd(28),
    `${(channels[0].length / rate).toFixed(2).padStart(6)} s`,
    `${loudness.toFixed(1).padStart(6)} LUFS`,
    `${decibels(peakOf(...channels))
      .toFixed(1)
      .padStart(6)} dB peak`,
    `octaves ${octaves(channels, rate)
      .map((value) => String(Math.max(-60, value)).padStart(3))
      .join(" ")}`,
    `phone -${lostOnPhone(channels, rate).toFixed(0)} dB`,
    channels.length > 1
      ? `together ${together(channels).toFixed(2)}, silent ${(quiet(channels, rate) * 100).toFixed(0)} %`
      : "",
    ...faults(channels, loop).map((fault) => `!! ${fault}`),
  ].join("  ");
}
