import type { Texture } from "#engine/draw";
import { clock } from "#engine/time";
import { SaveImage } from "../../framework/images/save-image";

const KEY_START = "kelto_mask_";

let keysMade = 0;

/** Stores a mask's picture under a new key, synchronously. The empty text when it couldn't be written. */
export function saveTexToLocal(texture: Texture | null): string {
  const key = `${KEY_START}${clock.wallTime.toString(36)}_${(++keysMade).toString(36)}`;
  return SaveImage.save(key, texture) ? key : "";
}

/** Null when the store has no readable picture under the key. Loads that overlap get the same texture. */
export function loadTexFromLocal(key: string): Promise<Texture | null> {
  return SaveImage.getImage(key);
}

export function removeTexFromLocal(key: string | undefined): void {
  SaveImage.delete(key);
}

/** For the start: a page that ended between a picture's write and the record's leaves one that no stone names. */
export function removeTexesExcept(keys: readonly (string | undefined)[]): void {
  for (const key of SaveImage.keys) if (key.startsWith(KEY_START) && !keys.includes(key)) SaveImage.delete(key);
}
