import { type Easing, ease } from "../time";
import type { Keys, Words } from "./motion";

interface Key {
  time: number;
  value: number;
  /** The easing to the next keyframe. By default, the curve is smooth. */
  easing?: Easing;
}

const hold: Easing = (share) => (share < 1 ? 0 : 1);

/** Interpolates the keyframes of a channel. In a loop, the last one is followed by the first. */
export class Track {
  readonly #keys: readonly Key[];
  readonly #slopes: readonly number[];

  constructor(
    keys: Keys,
    private readonly loops = false,
  ) {
    const all = read(keys);
    this.#keys = loops ? withNeighbours(all) : all;
    this.#slopes = this.#keys.map((_, i) => slopeAt(this.#keys, i));
  }

  at(hundredths: number): number {
    const keys = this.#keys;
    const time = this.loops ? hundredths - Math.floor(hundredths / 100) * 100 : hundredths;
    let i = 0;
    if (time <= keys[0].time) return keys[0].value;
    while (i < keys.length && keys[i].time < time) i++;
    if (i === keys.length) return keys[i - 1].value;
    const [from, to] = [keys[i - 1], keys[i]];
    const span = to.time - from.time;
    const t = (time - from.time) / span;
    if (from.easing) return from.value + (to.value - from.value) * from.easing(t);
    const u = 1 - t;
    const bends = this.#slopes[i - 1] * u - this.#slopes[i] * t;
    return from.value * u * u * (1 + 2 * t) + to.value * t * t * (3 - 2 * t) + bends * span * t * u;
  }
}

export function wordAt(words: Words, hundredths: number): string {
  let word = "";
  for (let i = 0; i < words.length && (words[i] as number) <= hundredths; i += 2) word = words[i + 1] as string;
  return word;
}

function read(keys: Keys): Key[] {
  const list: Key[] = [];
  let time: number | null = null;
  for (const item of keys) {
    if (typeof item === "string") list.at(-1)!.easing = item === "hold" ? hold : ease[item];
    else if (time === null) time = item;
    else {
      list.push({ time, value: item });
      time = null;
    }
  }
  return list;
}

/** Adds two keyframes of the previous and of the next round, so that the curve is smooth between rounds. */
function withNeighbours(keys: Key[]): Key[] {
  // The first keyframe of a loop may be repeated at 100 %.
  const round = keys.length > 1 && keys[0].time === 0 && keys.at(-1)!.time === 100 ? keys.slice(0, -1) : keys;
  const moved = (by: number) => round.map((key) => ({ ...key, time: key.time + by }));
  return [...moved(-100).slice(-2), ...round, ...moved(100).slice(0, 2)];
}

/** The slope is 0 at turning points, so that the curve doesn't exceed the keyframes. */
function slopeAt(keys: readonly Key[], i: number): number {
  const rise = (a?: Key, b?: Key) => (a && b ? (b.value - a.value) / (b.time - a.time) : 0);
  const [before, after] = [rise(keys[i - 1], keys[i]), rise(keys[i], keys[i + 1])];
  return before * after <= 0 ? 0 : (2 * before * after) / (before + after);
}
