import { storage } from "#engine/page";
import { isRecord } from "./merge";

export type Copy = Record<string, unknown>;

/** Null if the text isn't a valid record. */
export function parseCopy(text: string): Copy | null {
  try {
    const parsed: unknown = JSON.parse(text);
    return isRecord(parsed) ? parsed : null;
  } catch {
    return null;
  }
}

/** Null if there is none. Damaged text returns null too, and is backed up, since the next write overwrites it. */
export function readCopy(key: string): Copy | null {
  const text = storage.get(key);
  if (text === null) return null;
  const copy = parseCopy(text);
  if (copy) return copy;
  console.error(`存档已损坏 ${key}`);
  storage.setAside(key);
  return null;
}
