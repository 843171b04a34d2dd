import {
  around,
  bandpass,
  between,
  drift,
  even,
  hzOf,
  type Layer,
  layers,
  type Mode,
  type Random,
  type Sound,
  silence,
  struck,
  through,
} from "#art/sound";

/** Creaking wood, which consists of many short knocks. Their number per second, from `from` to `to`, is the pitch. */
export function creak(seconds: number, from: number, to: number, rate: number, random: Random): Sound {
  const slips = silence(seconds, rate);
  const weight = drift(seconds, rate, random, 8);
  for (let at = 0; at < seconds; ) {
    const i = Math.floor(at * rate);
    slips[i] = between(random, 0.6, 1) * Math.sin((Math.PI * at) / seconds) ** 0.6;
    at += (1 + 0.08 * around(random)) / ((from + ((to - from) * at) / seconds) * (1 + 0.35 * weight[i]));
  }
  const board = [430, 920, 1580, 2600].map((hz, k): Layer => [0, through(slips, bandpass(hz, rate, 8 - k)), 0.7 ** k]);
  return even(layers(rate, ...board));
}

/** A bell: a clapper between two brass cups. */
export function bellRings(seconds: number, rate: number, random: Random): Sound {
  const cup = (name: string) => {
    const hz = hzOf(name);
    const modes: Mode[] = [
      [1, 1, 0.9],
      [1.004, 0.6, 0.8],
      [2.32, 0.55, 0.5],
      [4.1, 0.3, 0.25],
      [6.2, 0.12, 0.12],
    ];
    return even(
      struck(
        modes.map(([ratio, gain, ring]): Mode => [hz * ratio, gain, ring]),
        rate,
        0.00015,
      ),
    );
  };
  const cups = [cup("f6"), cup("a6")];
  const blows = Array.from(
    { length: Math.round(seconds * 24) },
    (_, i): Layer => [i / 24 + 0.003 * Math.abs(around(random)), cups[i % 2], between(random, 0.7, 1)],
  );
  return even(layers(rate, ...blows));
}
