import { clone, getType } from "../util/values";
import type { DataKey } from "./data-name";

/**
 * Repairs a stored value: removes damaged entries from lists, and replaces values that would crash the game by the
 * default.
 */
export function repair<Value>({ k, v, like, among }: DataKey<Value>, stored: unknown): Value {
  if (stored === null || stored === undefined) return clone(v);
  const isUsable = among ? among.includes(stored as Value) : stored === v || fits(stored, like);
  if (isUsable) return stored as Value;
  console.error(`The save record's "${k}" is damaged: ${JSON.stringify(stored)}`);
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
