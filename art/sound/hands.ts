import type { Instrument, Note } from "./instrument";
import { hzOf } from "./pitch";
import type { Random } from "./random";
import { type Layer, layers, type Sound } from "./sound";

/** Plays instruments by the names of their notes, for effects. */
export function handsOf(random: Random) {
  const note = (play: Instrument, name: string, force: number, rate: number, seconds = 1): Sound =>
    play({ hz: hzOf(name), seconds, force }, rate, random);

  /** Plays notes one after the other, `apart` seconds apart, each a little louder. */
  const run = (play: Instrument, names: string, apart: number, force: number, rate: number, seconds = 1): Sound =>
    layers(
      rate,
      ...names.split(" ").map((name, i): Layer => [i * apart, note(play, name, force * (1 + 0.05 * i), rate, seconds)]),
    );

  /** The same for wind instruments, in one breath. The last note is held. */
  function breath(play: Instrument, names: string, apart: number, last: number, force: number, rate: number): Sound {
    const [first, ...tied] = names
      .split(" ")
      .map((name, i, all): Note => ({ hz: hzOf(name), seconds: i === all.length - 1 ? last : apart, force }));
    return play({ ...first, tied }, rate, random);
  }

  return { note, run, breath };
}
