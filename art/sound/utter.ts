import { smooth } from "./curve";
import type { Random } from "./random";
import { even, type Sound } from "./sound";
import { VOWELS } from "./syllables";
import { type Aim, type Mouth, STEP, sing, type Throat } from "./throat";

/** `pitch` is in semitones relative to the speaker's; `voiced` and `air` are from 0 to 1; `vowel` is one of VOWELS. */
export type Moment = [second: number, pitch: number, voiced: number, air: number, vowel: string];

/** Sounds without words, such as grunts, yelps and panting. All values are interpolated between the moments. */
export function utter(moments: Moment[], throat: Throat, rate: number, random: Random): Sound {
  const aims: Aim[] = [];
  let next = 1;
  for (let at = 0; at < moments[moments.length - 1][0]; at += STEP) {
    while (at > moments[next][0]) next++;
    const [from, to] = [moments[next - 1], moments[next]];
    const x = smooth((at - from[0]) / (to[0] - from[0]));
    const between = (a: number, b: number) => a + (b - a) * x;
    aims.push({
      pitch: between(from[1], to[1]),
      voiced: between(from[2], to[2]),
      air: between(from[3], to[3]),
      hiss: 0,
      teeth: 4000,
      mouth: VOWELS[from[4]].map((hz, f) => between(hz, VOWELS[to[4]][f])) as Mouth,
    });
  }
  return even(sing(aims, throat, rate, random));
}
