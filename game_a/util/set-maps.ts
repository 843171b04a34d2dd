type SetMap<Key, Value> = Map<Key, Set<Value>>;

/** Removes and returns the value that was added first; null for an empty set. */
export function shiftSet<Value>(set: Set<Value>): Value | null {
  const [first] = set;
  return set.delete(first) ? first : null;
}

export function shiftFromSetMap<Key, Value>(map: SetMap<Key, Value>, key: Key): Value | null {
  return shiftSet(setAt(map, key));
}

/** Falsy values aren't added. */
export function addToSetMap<Key, Value>(map: SetMap<Key, Value>, key: Key, value: Value | null): void {
  if (value) setAt(map, key).add(value);
}

export function clearSetMap<Key, Value>(map: SetMap<Key, Value> | null, visit?: (value: Value) => unknown): void {
  for (const set of map?.values() ?? []) for (const value of set) visit?.(value);
  map?.clear();
}

function setAt<Key, Value>(map: SetMap<Key, Value>, key: Key): Set<Value> {
  if (!map.has(key)) map.set(key, new Set());
  return map.get(key)!;
}
