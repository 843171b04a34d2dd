import {
  addInto,
  around,
  bandpass,
  between,
  drift,
  even,
  highpass,
  layers,
  looped,
  lowpass,
  noise,
  type Random,
  readWave,
  type Sound,
  silence,
  struck,
  waveOf,
  wrapInto,
} from "#art/sound";

export interface Saw {
  /** teeth per second */
  hz: number;
  teeth: number;
  /** lowest resonance of the stone, in Hz */
  body: number;
}

/**
 * The saw while it cuts. The teeth differ in height, so each revolution repeats the same irregular pattern, which gives
 * the growl.
 */
export function biting({ hz, teeth, body }: Saw, turns: number, rate: number, random: Random): Sound {
  const loop = silence((turns * teeth) / hz, rate);
  const heights = Array.from({ length: teeth }, () => between(random, 0.25, 1));
  for (let tooth = 0; tooth < turns * teeth; tooth++) {
    const pitch = body * (1 + 0.12 * around(random));
    const at = ((tooth + 0.1 * around(random)) / hz) * rate;
    const knock = struck(
      [
        [pitch, 1, 0.015],
        [pitch * 1.83, 0.8, 0.011],
        [pitch * 3.1, 0.45, 0.008],
        [pitch * 5.3, 0.2, 0.005],
      ],
      rate,
    );
    wrapInto(loop, knock, Math.round(at), heights[tooth % teeth] * between(random, 0.35, 1));
  }
  const seconds = loop.length / rate + 0.25;
  const grip = drift(seconds, rate, random, 90);
  const dust = noise(seconds, rate, random, bandpass(2200, rate, 0.6), lowpass(5500, rate)).map(
    (value, i) => value * (0.5 + 0.5 * grip[i]),
  );
  addInto(loop, even(looped(dust, rate)), 0, 0.6);
  const middle = loop.reduce((sum, value) => sum + value, 0) / loop.length;
  return even(loop.map((value) => value - middle));
}

/** The saw without load: motor hum and a faint tone of the disc. The motor turns at a third of the tooth frequency. */
export function running({ hz, teeth }: Saw, turns: number, rate: number, random: Random): Sound {
  const coil = waveOf([0.4, 1, 0.5, 0.6, 0.2, 0.3, 0.08, 0.1]);
  const motor = silence((turns * teeth) / hz, rate).map((_, i) => readWave(coil, (((i / rate) * hz) / 3) % 1));
  const seconds = motor.length / rate + 0.25;
  const disc = looped(noise(seconds, rate, random, bandpass(hz * 4, rate, 40), bandpass(hz * 4, rate, 20)), rate);
  const air = looped(noise(seconds, rate, random, bandpass(1100, rate, 0.7), highpass(300, rate)), rate);
  return even(layers(rate, [0, even(motor), 0.5], [0, even(disc), 0.3], [0, even(air), 0.3]));
}
