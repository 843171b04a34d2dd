/*
 * Copies, reads, combines and prunes plain records. Copying, scaling and merging build new objects
 * and leave their input alone, whereas the two deleting functions change the record they get.
 * Numeric texts count as numbers only when scaling, through `numberOr`.
 */
import { numberOr } from "./read-number";

/** A deep copy. Objects are copied as plain records, without their class. */
export function deepCopy<Value>(value: Value): Value {
  if (typeof value !== "object" || value === null) return value;
  if (Array.isArray(value)) return value.map(deepCopy) as Value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, deepCopy(member)])) as Value;
}

/** Keeps classes, accessors, shared references and cycles. Internal state, like that of a `Map`, isn't copied. */
export function deepCloneWithPrototype<Value>(value: Value, copies = new Map<unknown, unknown>()): Value {
  if (typeof value !== "object" || value === null) return value;
  if (copies.has(value)) return copies.get(value) as Value;
  const copy = Object.setPrototypeOf(Array.isArray(value) ? [] : {}, Object.getPrototypeOf(value));
  // Registered before the members are visited, so a cycle back to `value` finds this copy instead
  // of recursing forever.
  copies.set(value, copy);
  // Own keys include symbols, non-enumerable ones and an array's `length`.
  for (const key of Reflect.ownKeys(value)) {
    const member = Object.getOwnPropertyDescriptor(value, key)!;
    // Accessors have no `value`; their getter and setter are taken over as they are, without being
    // called.
    if ("value" in member) member.value = deepCloneWithPrototype(member.value, copies);
    Object.defineProperty(copy, key, member);
  }
  return copy;
}

export function isEmpty(record: object): boolean {
  return Object.keys(record).length === 0;
}

/**
 * Undefined if `position` is beyond the end. Integer-like keys come first, in ascending order,
 * whatever the order of insertion.
 */
export function KV_array<Value>(record: Record<string, Value>, position = 0): [string, Value] | undefined {
  return Object.entries(record)[position];
}

export function KV<Value>(record: Record<string, Value>, position = 0): { key: string; value: Value } | undefined {
  const entry = KV_array(record, position);
  return entry && { key: entry[0], value: entry[1] };
}

/** Entries that aren't numeric are left out. */
export function mapMul(record: Record<string, unknown>, factor: number): Record<string, number> {
  const products = Object.entries(record).flatMap(([key, member]) => {
    // { a: "3", b: "x" } with factor 2 gives { a: 6 }: `numberOr` returns "x" unchanged, and the
    // type check drops it.
    const value = typeof member === "string" ? numberOr(member) : member;
    return typeof value === "number" ? [[key, value * factor]] : [];
  });
  return Object.fromEntries(products);
}

/** Adds the values of equal keys. */
export function mapMerge(a: Record<string, number>, b: Record<string, number>): Record<string, number> {
  const sums = new Map(Object.entries(a));
  for (const [key, value] of Object.entries(b)) sums.set(key, (sums.get(key) ?? 0) + value);
  return Object.fromEntries(sums);
}

export function deleteObjectValue(record: Record<string, unknown>, value: unknown): void {
  // The keys are listed beforehand, so deleting during the loop skips none.
  for (const key of Object.keys(record)) if (record[key] === value) delete record[key];
}

/** Removes all falsy values, in place. */
export function removeZeroElements<Value>(record: Record<string, Value>): Record<string, Value> {
  for (const key of Object.keys(record)) if (!record[key]) delete record[key];
  return record;
}
