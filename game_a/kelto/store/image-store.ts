import type { Texture } from "#engine/draw";
import { clock } from "#engine/time";
import { SaveImage } from "../../framework/images/save-image";

const KEY_START = "kelto_mask_";

let keysMade = 0;

/** Stores a mask's picture under a new key, synchronously. Returns an empty string if writing failed. */
export function saveTexToLocal(texture: Texture | null): string {
  const key = `${KEY_START}${clock.wallTime.toString(36)}_${(++keysMade).toString(36)}`;
  return SaveImage.save(key, texture) ? key : "";
}

/** Returns null if the store has no readable picture for the key. Simultaneous loads share one texture. */
export function loadTexFromLocal(key: string): Promise<Texture | null> {
  return SaveImage.getImage(key);
}

export function removeTexFromLocal(key: string | undefined): void {
  SaveImage.delete(key);
}

/**
 * Call it at start-up: removes pictures that no stone refers to, left by a page that closed before saving the record.
 */
export function removeTexesExcept(keys: readonly (string | undefined)[]): void {
  for (const key of SaveImage.keys) if (key.startsWith(KEY_START) && !keys.includes(key)) SaveImage.delete(key);
}
