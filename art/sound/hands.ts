import type { Instrument, Note } from "./instrument";
import { hzOf } from "./pitch";
import type { Random } from "./random";
import { type Layer, layers, type Sound } from "./sound";

/** For effects: plays an instrument by the names of its notes. */
export function handsOf(random: Random) {
  const note = (play: Instrument, name: string, force: number, rate: number, seconds = 1): Sound =>
    play({ hz: hzOf(name), seconds, force }, rate, random);

  /** One after the other, `apart` seconds, each a little louder. */
  const run = (play: Instrument, names: string, apart: number, force: number, rate: number, seconds = 1): Sound =>
    layers(
      rate,
      ...names.split(" ").map((name, i): Layer => [i * apart, note(play, name, force * (1 + 0.05 * i), rate, seconds)]),
    );

  /** The same in a single breath; the last note holds on. */
  function breath(play: Instrument, names: string, apart: number, last: number, force: number, rate: number): Sound {
    const [first, ...tied] = names
      .split(" ")
      .map((name, i, all): Note => ({ hz: hzOf(name), seconds: i === all.length - 1 ? last : apart, force }));
    return play({ ...first, tied }, rate, random);
  }

  return { note, run, breath };
}
