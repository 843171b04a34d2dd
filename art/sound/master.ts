import { loudestOf, loudnessOf } from "./loudness";
import { peakOf, type Sound, scaled } from "./sound";

const CEILING = 10 ** (-1.5 / 20);

/** Soft clipping, which rounds off peaks. */
export const warm = (sound: Sound, drive: number): Sound => sound.map((value) => Math.tanh(value * drive) / drive);

/** A limiter with look-ahead. At the end it looks ahead to the start, for seamless loops. */
export function limited(channels: Sound[], rate: number, ceiling = CEILING): Sound[] {
  const length = channels[0].length;
  const half = Math.min(Math.round(0.004 * rate), length >> 2);
  const needed = new Float32Array(length).fill(1);
  for (let i = 0; i < length; i++) {
    let peak = 0;
    for (const channel of channels) peak = Math.max(peak, Math.abs(channel[i]));
    if (peak <= ceiling) continue;
    for (let k = -half; k <= half; k++) {
      const at = (i + k + length) % length;
      needed[at] = Math.min(needed[at], ceiling / peak);
    }
  }
  const gain = new Float32Array(length);
  let sum = 0;
  for (let k = -half; k <= half; k++) sum += needed[(k + length) % length];
  for (let i = 0; i < length; i++) {
    gain[i] = sum / (2 * half + 1);
    sum += needed[(i + half + 1) % length] - needed[(i - half + length) % length];
  }
  return channels.map((channel) => channel.map((value, i) => value * gain[i]));
}

/** Normalises music to a loudness. */
export function mastered(channels: Sound[], rate: number, lufs: number): Sound[] {
  const first = 10 ** ((lufs - loudnessOf(channels, rate)) / 20);
  const done = limited(
    channels.map((channel) => warm(scaled(channel, first), 0.5)),
    rate,
  );
  const last = 10 ** ((lufs - loudnessOf(done, rate)) / 20);
  return limited(
    done.map((channel) => scaled(channel, last)),
    rate,
  );
}

/** Normalises a short effect by its loudest moment. Limiting may reduce its peak by 6 dB at most. */
export function levelled(sound: Sound, rate: number, lufs: number): Sound {
  const wanted = 10 ** ((lufs - loudestOf([sound], rate)) / 20);
  const most = (CEILING * 10 ** (6 / 20)) / peakOf(sound);
  return limited([scaled(sound, Math.min(wanted, most))], rate)[0];
}
