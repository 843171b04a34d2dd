import { storage } from "#engine/page";
import { isRecord } from "./merge";

export type Copy = Record<string, unknown>;

/** Null for a text that holds no record. */
export function parseCopy(text: string): Copy | null {
  try {
    const parsed: unknown = JSON.parse(text);
    return isRecord(parsed) ? parsed : null;
  } catch {
    return null;
  }
}

/** Null where there is none. A damaged text counts as none, and is kept aside, since the next write replaces it. */
export function readCopy(key: string): Copy | null {
  const text = storage.get(key);
  if (text === null) return null;
  const copy = parseCopy(text);
  if (copy) return copy;
  console.error(`存档已损坏 ${key}`);
  if (text) storage.set(`${key}_damaged`, text);
  return null;
}
