import { clone, getType } from "../util/values";
import type { DataKey } from "./data-name";

/** Missing values aren't damaged: a record of an older version may lack them. */
export function isDamaged<Value>({ v, like, among }: DataKey<Value>, stored: unknown): boolean {
  if (stored === null || stored === undefined || stored === v) return false;
  return among ? !among.includes(stored as Value) : !fits(stored, like);
}

/** Removes damaged entries from a list. Other damaged or missing values are replaced by the default. */
export function repair<Value>(key: DataKey<Value>, stored: unknown): Value {
  const { v, like } = key;
  if (stored === null || stored === undefined) return clone(v);
  if (!isDamaged(key, stored)) return stored as Value;
  if (!Array.isArray(stored) || !Array.isArray(like)) return clone(v);
  return stored.filter((entry) => fits(entry, like[0])) as Value;
}

function fits(value: unknown, like: unknown): boolean {
  if (like === null || like === undefined) return true;
  if (getType(value) !== getType(like)) return false;
  if (Array.isArray(like)) return (value as unknown[]).every((entry) => fits(entry, like[0]));
  if (typeof like !== "object") return true;
  return Object.entries(like).every(([name, field]) => fits((value as Record<string, unknown>)[name], field));
}
