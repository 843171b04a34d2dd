import { bandpass } from "./filter";
import type { Instrument } from "./instrument";
import { noise } from "./noise";
import { addInto, even, faded, silence } from "./sound";

const MODES = [
  [1, 1, 1],
  [1.47, 0.7, 0.8],
  [2.09, 0.75, 0.6],
  [2.71, 0.5, 0.45],
  [3.62, 0.4, 0.3],
  [4.93, 0.25, 0.2],
];

/** The small gong of Chinese opera, whose pitch rises after it is struck. */
export const smallGong = gong(-2.6, 0.9);
/** The large gong, whose pitch falls. */
export const largeGong = gong(3.2, 2.2);

/** `bend` is the change of the pitch in semitones, which is caused by the thin metal giving way. */
function gong(bend: number, ring: number): Instrument {
  return ({ hz, force }, rate, random) => {
    const sound = silence(ring * 1.1, rate);
    for (const [ratio, gain, share] of MODES) {
      let phase = random();
      const strength = gain * (ratio === 1 ? 1 : 0.5 + 0.6 * force);
      for (let i = 0; i < sound.length; i++) {
        const second = i / rate;
        phase += (hz * ratio * 2 ** ((bend * force * Math.exp(-second / 0.11)) / 12)) / rate;
        sound[i] += strength * 10 ** ((-3 * second) / (ring * share)) * Math.sin(2 * Math.PI * phase);
      }
    }
    const stick = faded(noise(0.02, rate, random, bandpass(2200, rate, 0.7)), rate, 0.0005, 0.018);
    addInto(sound, stick, 0, 1.2 * force);
    return faded(even(sound), rate, 0.0005, 0.1).map((value) => value * 0.4 * force ** 1.2);
  };
}
