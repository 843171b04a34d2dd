/*
 * Classifies loosely typed values, and copies, parses or completes them with defaults. The type
 * tests rest on getType, which reads the tag that Object.prototype.toString gives a value. The
 * number helpers share toNumber, where NaN means "not convertible" and leads to the fallback.
 */
import { TYPE } from "../enums";

type ValueType = keyof typeof TYPE;
type Fields = Record<string, unknown>;

const TYPE_OF_TAG: Record<string, ValueType> = {
  Number: "number",
  String: "string",
  Boolean: "boolean",
  Object: "object",
  Function: "function",
  AsyncFunction: "function",
  Array: "array",
  Null: "null",
  Undefined: "undefined",
  Symbol: "symbol",
  Date: "date",
  RegExp: "regExp",
};

/** Undefined for unsupported types, such as maps. */
export function getType(value: unknown): ValueType | undefined {
  // The tag looks like "[object Array]"; cutting off 8 characters in front and 1 at the end leaves
  // "Array".
  return TYPE_OF_TAG[Object.prototype.toString.call(value).slice(8, -1)];
}

export function isSameType(value: unknown, type: ValueType): boolean {
  return getType(value) === type;
}

/** Compares with a tolerance for rounding errors. */
export function isSameNum(a: number, b: number): boolean {
  // The tolerance is absolute, about 8.9e-16, and doesn't grow with the numbers. 0.1 + 0.2 and 0.3
  // differ by about 5.6e-17 and count as the same.
  return Math.abs(a - b) < 4 * Number.EPSILON;
}

/** Texts that are just a number don't count as JSON. */
export function isJsonString(text: string): boolean {
  if (!text || !Number.isNaN(Number(text))) return false;
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

/**
 * Null stands for invalid text, for a plain number such as "12", and for the text "null" itself.
 */
export function parseJson(text: string): unknown {
  return isJsonString(text) ? JSON.parse(text) : null;
}

/** True for null, undefined, false, 0, "", and for empty lists and records. */
export function isEmptyObj(value: unknown): boolean {
  if (!value) return true;
  // A date has no keys either, so without the container test it would count as empty.
  return typeof value === "object" && isContainer(value) && Object.keys(value).length === 0;
}

export function isExistObj(value: unknown): boolean {
  return !isEmptyObj(value);
}

/** Deeply copies lists and records. Other objects are shared. */
export function clone<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(clone) as Value;
  if (!isSameType(value, TYPE.object)) return value;
  // The result is a plain record, even if the value was an instance of a class. The value must not
  // contain itself, or the recursion would not end.
  return Object.fromEntries(Object.entries(value as Fields).map(([name, field]) => [name, clone(field)])) as Value;
}

export function verifyDefault<Value>(value: Value | null | undefined, fallback: Value, asNumber?: false): Value;
export function verifyDefault(value: unknown, fallback: unknown, asNumber: true): number;
export function verifyDefault(value: unknown, fallback: unknown, asNumber = false): unknown {
  // Only null and undefined are replaced, so false, 0 and "" are kept. Because this happens before
  // the conversion, null with the fallback 3 gives 3, whereas verifyNumber alone turns null into
  // 0.
  const given = value ?? fallback;
  return asNumber ? verifyNumber(given, fallback) : given;
}

/** Also converts texts, booleans and null to numbers. */
export function verifyNumber(value: unknown, fallback: unknown = 0): number {
  const number = toNumber(value);
  // A fallback that can't be converted either ends as 0: {} with "x" gives 0.
  return Number.isNaN(number) ? toNumber(fallback) || 0 : number;
}

/** Adds missing properties in place. */
export function verifyObject<Defaults extends object>(
  record: { [Name in keyof Defaults]?: Defaults[Name] | null } | null | undefined,
  defaults: Defaults,
): Defaults {
  // For a missing record a new object is made, so callers must use the returned one. Default
  // values that are objects are not copied but shared with it.
  const complete = (record ?? {}) as Fields;
  for (const [name, value] of Object.entries(defaults)) complete[name] ??= value;
  return complete as Defaults;
}

function toNumber(value: unknown): number {
  // Objects are refused first, because Number([]) would be 0 and Number([5]) would be 5.
  return value !== null && typeof value === "object" ? Number.NaN : Number(value);
}

function isContainer(value: object): boolean {
  return isSameType(value, TYPE.array) || isSameType(value, TYPE.object);
}
