import { lowpass } from "./filter";
import type { Instrument } from "./instrument";
import { type Mode, struck } from "./modal";
import { noise } from "./noise";
import { around } from "./random";
import { addInto, even, faded } from "./sound";

const PLUCKED_AT = 0.23;
const BODY = [
  [280, 0.5, 0.35],
  [480, 0.9, 0.3],
  [950, 0.5, 0.4],
  [2100, 0.6, 0.6],
];
/** A plucked string of a bowed instrument: a round sound that decays before the next beat. */
export const pizzicato: Instrument = ({ hz, force }, rate, random) => {
  const ring = 0.75 * (262 / hz) ** 0.45;
  const spot = PLUCKED_AT * (1 + 0.12 * around(random));
  const overtones = Array.from({ length: Math.min(16, Math.floor(5000 / hz)) }, (_, i): Mode => {
    const k = i + 1;
    const pitch = k * hz * Math.sqrt(1 + 0.00012 * k * k);
    return [pitch, (Math.abs(Math.sin(Math.PI * k * spot)) / k) * body(pitch), ring / (1 + 0.45 * i)];
  });
  const sound = even(struck(overtones, rate, 0.00028 * (1.5 - force)));
  addInto(sound, faded(noise(0.03, rate, random, lowpass(1100, rate)), rate, 0.001, 0.026), 0, 0.25);
  return faded(sound, rate, 0.0008, 0.04).map((value) => value * 0.5 * force ** 1.3);
};

const body = (hz: number) =>
  BODY.reduce((sum, [at, gain, wide]) => sum + gain * Math.exp(-((Math.log2(hz / at) / wide) ** 2)), 0.55);
