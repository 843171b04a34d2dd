import { random } from "#engine/time";

type Key = string | number;

const anyIndexBelow = (length: number) => Math.floor(random() * length);

export function pickRandom<Element>(list: readonly Element[]): Element | undefined {
  return list[anyIndexBelow(list.length)];
}

/** Removes and returns a random element; null if the list is empty. */
export function fetchRandom<Element>(list: Element[]): Element | null {
  return list.length > 0 ? list.splice(anyIndexBelow(list.length), 1)[0] : null;
}

/** Picks different elements without changing the list. */
export function pickRandomItems<Element>(list: readonly Element[], count = 1): Element[] {
  const left = [...list];
  return Array.from({ length: Math.min(count, list.length) }, () => fetchRandom(left)!);
}

export function pickRandomKV<Value>(record: Record<string, Value>): { k?: string; v?: Value } {
  const [k, v] = pickRandom(Object.entries(record)) ?? [];
  return { k, v };
}

/**
 * How often each key was drawn in `count` draws. With `eachOnce` each key is drawn at least once if there are enough
 * draws.
 */
export function pickRandomMap(list: readonly Key[], count: number, eachOnce = false): Record<Key, number> {
  const drawn = eachOnce && count >= list.length ? [...list] : [];
  while (list.length > 0 && drawn.length < count) drawn.push(pickRandom(list)!);
  const counts = new Map<Key, number>();
  for (const element of drawn) counts.set(element, (counts.get(element) ?? 0) + 1);
  return Object.fromEntries(counts);
}

/** Distributes points at random among the record's keys, in place. Each key gets 1 before any gets more. */
export function randomAttrPoints(record: Record<string, number>, points: number): Record<string, number> {
  const keys = Object.keys(record);
  const dealt = pickRandomMap(pickRandomItems(keys, points), points, true);
  for (const key of keys) record[key] = dealt[key] ?? 0;
  return record;
}

/** In place; all orders are equally likely. */
export function fisherYatesShuffle<Element>(list: Element[]): Element[] {
  for (let last = list.length - 1; last > 0; last--) {
    const other = anyIndexBelow(last + 1);
    [list[last], list[other]] = [list[other], list[last]];
  }
  return list;
}

export { fisherYatesShuffle as arrayShuffle, fisherYatesShuffle as arrayShuffle2 };
