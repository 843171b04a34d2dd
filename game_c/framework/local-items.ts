import { storage } from "#engine/page";

/** An empty text counts as missing. */
export function getLocalItem(key: string, fallback = ""): string {
  return storage.get(key) || fallback;
}

export function setLocalItem(key: string, text: string): void {
  storage.set(key, text);
}
