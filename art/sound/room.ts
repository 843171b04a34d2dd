import { highpass } from "./filter";
import type { Sound } from "./sound";

export interface Room {
  /** seconds until the reverb has decayed by 60 dB */
  seconds: number;
  /** frequency in Hz above which the walls absorb the sound */
  soft: number;
}

const WALLS = [0.0229, 0.0283, 0.0331, 0.0397, 0.0439, 0.0507, 0.0577, 0.0653];

/** Returns only the reverb, for left and right. It is a network of eight delays with feedback. */
export function echoes(left: Sound, right: Sound, room: Room, rate: number): [Sound, Sound] {
  const lines = WALLS.map((seconds) => new Float32Array(Math.round(seconds * rate)));
  const gains = lines.map((line) => 10 ** ((-3 * line.length) / (room.seconds * rate)));
  const damping = 1 - Math.exp((-2 * Math.PI * room.soft) / rate);
  const dull = new Float32Array(8);
  const heads = new Int32Array(8);
  const smear = [scatter(0.0047, rate), scatter(0.0073, rate), scatter(0.0059, rate), scatter(0.0083, rate)];
  const mud = [highpass(160, rate), highpass(160, rate)];
  const out: [Sound, Sound] = [new Float32Array(left.length), new Float32Array(left.length)];
  for (let i = 0; i < left.length; i++) {
    const l = smear[1](smear[0](mud[0](left[i])));
    const r = smear[3](smear[2](mud[1](right[i])));
    let sum = 0;
    for (let k = 0; k < 8; k++) {
      dull[k] += damping * (lines[k][heads[k]] * gains[k] - dull[k]);
      sum += dull[k];
    }
    for (let k = 0; k < 8; k++) {
      lines[k][heads[k]] = dull[k] - sum / 4 + (k % 2 ? r : l) * 0.55;
      if (++heads[k] === lines[k].length) heads[k] = 0;
    }
    out[0][i] = dull[0] + dull[2] - dull[4] - dull[6];
    out[1][i] = dull[1] + dull[3] - dull[5] - dull[7];
  }
  return out;
}

/** An all-pass filter, which spreads the sound in time without changing its spectrum. */
function scatter(seconds: number, rate: number) {
  const line = new Float32Array(Math.round(seconds * rate));
  let head = 0;
  return (x: number) => {
    const late = line[head];
    const kept = x + 0.6 * late;
    line[head] = kept;
    if (++head === line.length) head = 0;
    return late - 0.6 * kept;
  };
}

/** Adds reverb to a short mono sound. */
export function inRoom(sound: Sound, share: number, room: Room, rate: number): Sound {
  const whole = new Float32Array(sound.length + Math.round(room.seconds * 0.9 * rate));
  whole.set(sound);
  const [left, right] = echoes(whole, whole, room, rate);
  const end = Math.round(0.2 * rate);
  return whole.map(
    (value, i) => value + share * 0.5 * (left[i] + right[i]) * Math.min(1, (whole.length - 1 - i) / end),
  );
}

/** Runs the end of a loop through an effect first, so that its reverb is audible at the start. */
export function roundTheLoop(
  left: Sound,
  right: Sound,
  seconds: number,
  rate: number,
  play: (l: Sound, r: Sound) => [Sound, Sound],
): [Sound, Sound] {
  const lead = Math.min(left.length, Math.round(seconds * rate));
  const led = (sound: Sound) => {
    const whole = new Float32Array(sound.length + lead);
    whole.set(sound.subarray(sound.length - lead));
    whole.set(sound, lead);
    return whole;
  };
  const [l, r] = play(led(left), led(right));
  return [l.slice(lead), r.slice(lead)];
}
