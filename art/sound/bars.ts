import { lowpass } from "./filter";
import type { Instrument } from "./instrument";
import { type Mode, struck } from "./modal";
import { noise } from "./noise";
import { around, type Random } from "./random";
import { addInto, even, faded, type Sound, scaled, shaped } from "./sound";

/** Bars with an arch cut below, which puts the second mode two octaves above the first. */
export const marimba: Instrument = (note, rate, random) => {
  const ring = 1.5 * (262 / note.hz) ** 0.75;
  return hit(note, rate, random, 0.0011, 0.07, [
    [1, 1, ring],
    [3.99, 0.34, ring * 0.22],
    [9.6, 0.12, ring * 0.07],
    [16.1, 0.05, ring * 0.03],
  ]);
};

/** Small bars under a hard rubber mallet: brighter and drier. */
export const toyMarimba: Instrument = (note, rate, random) => {
  const ring = 1.1 * (262 / note.hz) ** 0.7;
  return hit(note, rate, random, 0.00026, 0.06, [
    [1, 1, ring],
    [3.98, 0.95, ring * 0.34],
    [9.4, 0.5, ring * 0.12],
    [15.8, 0.12, ring * 0.06],
  ]);
};

/** Soft mallets. The notes continue to ring into the next ones. */
export const vibraphone = metalBars(0.0009, 1, 0.5);
/** Each bar is stopped when the next one is struck, so that runs stay clear. */
export const dampedVibraphone = metalBars(0.0007, 1, 0.05);
/** Damped too, but with hard mallets, for clear attacks. */
export const brightVibraphone = metalBars(0.0003, 2.4, 0);

/**
 * `contact`: seconds for which the mallet touches the bar; `edge`: strength of the overtones; `on`: seconds until it is
 * damped.
 */
function metalBars(contact: number, edge: number, on: number): Instrument {
  return (note, rate, random) => {
    const ring = 5 * (262 / note.hz) ** 0.5;
    const sound = hit(note, rate, random, contact, 0.02, [
      [1, 1, ring],
      [4, 0.22 * edge, ring * 0.4],
      [9.9, 0.07 * edge, ring * 0.12],
    ]);
    const turn = random() * 6;
    const open = sound.map((value, i) => value * (0.86 + 0.14 * Math.sin((2 * Math.PI * 4.6 * i) / rate + turn)));
    return released(open, note.seconds + on, 0.3 + 0.4 * on, rate);
  };
}

/** A thin metal tube that hangs on a thread. */
export const chime: Instrument = (note, rate, random) => {
  const ring = 4.5 * (880 / note.hz) ** 0.6;
  return hit(note, rate, random, 0.0003, 0.01, [
    [1, 1, ring],
    [1.0011, 0.35, ring * 0.9],
    [2.756, 0.32, ring * 0.45],
    [5.404, 0.12, ring * 0.2],
    [8.933, 0.04, ring * 0.1],
  ]);
};

/** A hanging slab of stone. It sounds as pure as glass, but decays faster than metal. */
export const jadeChime: Instrument = (note, rate, random) => {
  const ring = 2.6 * (880 / note.hz) ** 0.5;
  return hit(note, rate, random, 0.00016, 0.05, [
    [1, 1, ring],
    [1.0016, 0.3, ring * 0.8],
    [2.756, 0.55, ring * 0.4],
    [3.37, 0.14, ring * 0.2],
    [5.404, 0.25, ring * 0.15],
    [8.933, 0.04, ring * 0.05],
  ]);
};

/** Its overtones are fifths. Each mode beats slowly, since no bowl is perfectly round. */
export const singingBowl: Instrument = ({ hz, force }, rate) => {
  const modes = [
    [1, 1, 9],
    [2.998, 0.85, 6],
    [5.99, 0.4, 3],
    [9.9, 0.14, 1.2],
  ].flatMap(([ratio, gain, ring], k): Mode[] => {
    const apart = 0.3 + 0.2 * k;
    return [
      [hz * ratio - apart, gain, ring],
      [hz * ratio + apart, gain * 0.6, ring * 0.95],
    ];
  });
  return faded(scaled(even(struck(modes, rate, 0.0007 * (1.5 - force))), 0.5 * force ** 1.3), rate, 0.004, 0.3);
};

/** The lid of a porcelain teacup, damped by fingers. */
export const teacup: Instrument = (note, rate, random) =>
  hit(note, rate, random, 0.0002, 0.05, [
    [1, 1, 0.5],
    [1.006, 0.5, 0.45],
    [1.52, 0.4, 0.3],
    [2.36, 0.35, 0.2],
    [3.41, 0.14, 0.12],
  ]);

function hit(
  note: { hz: number; force: number },
  rate: number,
  random: Random,
  contact: number,
  knock: number,
  ratios: Mode[],
): Sound {
  const modes = ratios.map(
    ([ratio, gain, ring]): Mode => [
      ratio * note.hz,
      gain * (ratio > 1.1 ? 1 + 0.15 * around(random) : 1),
      Math.max(0.02, ring),
    ],
  );
  const sound = even(struck(modes, rate, contact * (1.5 - note.force)));
  const click = faded(noise(0.02, rate, random, lowpass(Math.min(0.6 / contact, 3500), rate)), rate, 0.0005, 0.018);
  addInto(sound, click, 0, knock * (0.4 + note.force));
  return faded(sound, rate, 0.0003, 0.05).map((value) => value * 0.5 * note.force ** 1.3);
}

const released = (sound: Sound, at: number, fall: number, rate: number) =>
  sound.length < (at + fall) * rate
    ? sound
    : shaped(sound.slice(0, Math.ceil((at + fall) * rate)), rate, [
        [0, 1],
        [at, 1],
        [at + fall, 0],
      ]);
