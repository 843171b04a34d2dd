import { Texture } from "#engine/draw";
import { decodeImage, storage } from "#engine/page";
import { clock } from "#engine/time";
import { makePixelCanvas, readTex2DPixels } from "../mask/read-pixels";

const SHELF = "SaveImage::";
const KEY_START = "kelto_mask_";

const decoding = new Map<string, Promise<Texture | null>>();
let keysMade = 0;

/** Stores a mask's picture under a new key, in the call. The empty text when it couldn't be written. */
export function saveTexToLocal(texture: Texture | null): string {
  const pixels = readTex2DPixels(texture);
  if (!pixels) return "";
  const key = `${KEY_START}${clock.wallTime.toString(36)}_${(++keysMade).toString(36)}`;
  return storage.set(SHELF + key, makePixelCanvas(pixels).toDataURL("image/png")) ? key : "";
}

/** Null when the store has no readable picture under the key. Loads that overlap get the same texture. */
export function loadTexFromLocal(key: string): Promise<Texture | null> {
  const loading = decoding.get(key) ?? decode(key).finally(() => decoding.delete(key));
  decoding.set(key, loading);
  return loading;
}

export function removeTexFromLocal(key: string | undefined): void {
  if (key) storage.remove(SHELF + key);
}

/** For the start: a page that ended between a picture's write and the record's leaves one that no stone names. */
export function removeTexesExcept(keys: readonly (string | undefined)[]): void {
  storage.clear((stored) => stored.startsWith(SHELF + KEY_START) && !keys.includes(stored.slice(SHELF.length)));
}

async function decode(key: string): Promise<Texture | null> {
  const address = storage.get(SHELF + key);
  const image = address?.startsWith("data:image/") ? await decodeImage(address) : null;
  return image && Texture.fromImage(image);
}
