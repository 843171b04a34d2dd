import { random } from "#engine/time";

type Key = string | number;

const anyIndexBelow = (length: number) => Math.floor(random() * length);

export function pickRandom<Element>(list: readonly Element[]): Element | undefined {
  return list[anyIndexBelow(list.length)];
}

/** Takes it out of the list; null of an empty one. */
export function fetchRandom<Element>(list: Element[]): Element | null {
  return list.length > 0 ? list.splice(anyIndexBelow(list.length), 1)[0] : null;
}

/** Each at most once. The list stays as it is. */
export function pickRandomItems<Element>(list: readonly Element[], count = 1): Element[] {
  const left = [...list];
  return Array.from({ length: Math.min(count, list.length) }, () => fetchRandom(left)!);
}

export function pickRandomKV<Value>(record: Record<string, Value>): { k?: string; v?: Value } {
  const [k, v] = pickRandom(Object.entries(record)) ?? [];
  return { k, v };
}

/** How often each came up in `count` draws. With `eachOnce`, and enough draws, none goes without. */
export function pickRandomMap(list: readonly Key[], count: number, eachOnce = false): Record<Key, number> {
  const drawn = eachOnce && count >= list.length ? [...list] : [];
  while (list.length > 0 && drawn.length < count) drawn.push(pickRandom(list)!);
  const counts = new Map<Key, number>();
  for (const element of drawn) counts.set(element, (counts.get(element) ?? 0) + 1);
  return Object.fromEntries(counts);
}

/** Deals the points out over the record's keys, in place, 1 to each before any gets more. */
export function randomAttrPoints(record: Record<string, number>, points: number): Record<string, number> {
  const keys = Object.keys(record);
  const dealt = pickRandomMap(pickRandomItems(keys, points), points, true);
  for (const key of keys) record[key] = dealt[key] ?? 0;
  return record;
}

/** In place; every order is as likely as any other. */
export function fisherYatesShuffle<Element>(list: Element[]): Element[] {
  for (let last = list.length - 1; last > 0; last--) {
    const other = anyIndexBelow(last + 1);
    [list[last], list[other]] = [list[other], list[last]];
  }
  return list;
}

export { fisherYatesShuffle as arrayShuffle, fisherYatesShuffle as arrayShuffle2 };
