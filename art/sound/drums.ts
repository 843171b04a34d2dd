import { bandpass, highpass, lowpass } from "./filter";
import type { Instrument } from "./instrument";
import { steel } from "./materials";
import { struck } from "./modal";
import { noise } from "./noise";
import { around, between, type Random } from "./random";
import { addInto, even, faded, layers, type Sound, shaped, silence } from "./sound";

/** A hollow block of wood, with the resonances of the air inside and of the wood. */
export const woodblock: Instrument = ({ hz, force }, rate, random) => {
  const sound = even(
    struck(
      [
        [hz, 1, 0.09],
        [hz * 1.47, 0.5, 0.06],
        [hz * 2.31, 0.35, 0.04],
        [hz * 3.6, 0.15, 0.02],
      ],
      rate,
      0.0004 * (1.6 - force),
    ),
  );
  addInto(sound, faded(noise(0.006, rate, random, lowpass(4000, rate)), rate, 0.0003, 0.005), 0, 0.1);
  return faded(sound, rate, 0.0003, 0.02).map((value) => value * 0.45 * force ** 1.3);
};

/** A drum played with the fingers. Striking tightens the skin, so the pitch falls as the sound decays. */
export const handDrum: Instrument = ({ hz, force }, rate, random) => {
  const sound = silence(0.6, rate);
  for (const [ratio, gain, ring] of [
    [1, 1, 0.42],
    [1.59, 0.45, 0.2],
    [2.14, 0.28, 0.14],
    [2.3, 0.2, 0.11],
    [2.92, 0.12, 0.08],
  ]) {
    let phase = 0;
    const bright = gain * (ratio === 1 ? 1 : 0.4 + force);
    for (let i = 0; i < sound.length; i++) {
      const second = i / rate;
      phase += (2 * Math.PI * hz * ratio * (1 + 0.12 * force * Math.exp(-second / 0.03))) / rate;
      sound[i] += bright * 10 ** ((-3 * second) / ring) * Math.sin(phase);
    }
  }
  const palm = faded(noise(0.03, rate, random, bandpass(900, rate, 0.6)), rate, 0.0006, 0.028);
  addInto(sound, palm, 0, 0.6 * force);
  return faded(sound, rate, 0.0008, 0.1).map((value) => value * 0.4 * force ** 1.2);
};

/** Seeds in a gourd. `hz` is the centre of the hiss, 3000 to 6000. */
export const shaker: Instrument = ({ hz, force }, rate, random) => {
  const length = 0.075 + 0.02 * around(random);
  const seeds = noise(length, rate, random, bandpass(hz, rate, 0.9), highpass(1500, rate));
  return shaped(seeds, rate, [
    [0, 0],
    [length * 0.4, 1],
    [length, 0],
  ]).map((value) => value * 0.3 * force);
};

/** A wire brush that taps a drum and slides on a little. */
export const brush: Instrument = ({ force }, rate, random) => {
  const wires = noise(0.22, rate, random, bandpass(2600, rate, 0.6), lowpass(6500, rate));
  return shaped(wires, rate, [
    [0, 0],
    [0.006, 1],
    [0.05, 0.4],
    [0.22, 0],
  ]).map((value) => value * 0.34 * force);
};

/** Clapping hands. `hz` is the resonance of the air between them, 900 to 1500. */
export function palms(hz: number, rate: number, random: Random): Sound {
  const burst = faded(noise(0.05, rate, random, bandpass(hz, rate, 1.6), lowpass(5500, rate)), rate, 0.0004, 0.045);
  const slap = faded(noise(0.006, rate, random, highpass(1200, rate), lowpass(6500, rate)), rate, 0.0003, 0.005);
  return even(
    layers(
      rate,
      [
        0,
        even(
          shaped(burst, rate, [
            [0, 1],
            [0.012, 0.4],
            [0.05, 0],
          ]),
        ),
      ],
      [0, even(slap), 0.5],
    ),
  );
}

/** Three people clapping, not quite in time. */
export const claps: Instrument = ({ force }, rate, random) => {
  const sound = silence(0.11, rate);
  for (const late of [0, 0.007, 0.016]) {
    const at = Math.round((late + 0.003 * Math.abs(around(random))) * rate);
    addInto(sound, palms(between(random, 900, 1500), rate, random), at, between(random, 0.5, 0.9));
  }
  return sound.map((value) => value * 0.4 * force ** 1.2);
};

/** Two spoons that are struck on a knee. */
export const spoons: Instrument = ({ force }, rate, random) => {
  const click = () => steel(between(random, 1750, 1950), 0.045, rate, random);
  return layers(rate, [0, click()], [0.004, click(), 0.6]).map((value) => value * 0.9 * force ** 1.2);
};
