import { reverseRows, Texture } from "#engine/draw";
import { guard } from "#engine/events";
import type { Size } from "#engine/math";
import { createCanvas, decodeImage, storage } from "#engine/page";
import { HostFiles } from "./host-files";

const SHELF = "SaveImage::";
/** Stored in local storage in place of an image that is kept in a file. */
const IN_FILE = "1";

/** References only: the code that saved or loaded a texture must destroy it. */
const cache = new Map<string, Texture>();
const decoding = new Map<string, Promise<Texture | null>>();

/** Saves textures across sessions, as PNG data URLs. */
export class SaveImage {
  /** The keys of all stored images, including those of earlier sessions. */
  static get keys(): string[] {
    return storage.keys().flatMap((key) => (key.startsWith(SHELF) ? key.slice(SHELF.length) : []));
  }

  /** Writes synchronously. Returns whether the image was stored. */
  static save(key: string, texture: Texture | null): boolean {
    if (!key || !texture) return false;
    const bytes = topRowFirst(texture);
    const text = bytes && toDataUrl(bytes, texture);
    if (!text)
      console.error(`[SaveImage] save failed: ${bytes ? "toBase64 returned empty string" : "texture has no image"}`);
    if (!text || !storage.set(SHELF + key, HostFiles.open()?.write(key, text) ? IN_FILE : text)) return false;
    cache.set(key, texture);
    return true;
  }

  /** Null if no readable image is stored; the callback isn't called then. Simultaneous calls share one texture. */
  static getImage(key: string, callback?: (texture: Texture) => unknown): Promise<Texture | null> {
    const cached = cache.get(key);
    if (cached?.isValid) {
      callback?.(cached);
      return Promise.resolve(cached);
    }
    const loading = decoding.get(key) ?? decode(key).finally(() => decoding.delete(key));
    decoding.set(key, loading);
    if (callback) void loading.then((texture) => texture && guard(callback, undefined, texture));
    return loading;
  }

  static delete(key: string | undefined): void {
    if (!key) return;
    cache.delete(key);
    HostFiles.open()?.remove(key);
    storage.remove(SHELF + key);
  }

  /** Deletes all images that were saved or loaded in this session. */
  static clear(): void {
    for (const key of [...cache.keys()]) SaveImage.delete(key);
  }
}

function topRowFirst(texture: Texture): Uint8Array | null {
  if (texture.bytes) return texture.bytes;
  const pixels = texture.readPixels();
  return pixels && reverseRows(pixels, texture.width);
}

/** Returns an empty string if the page or host can't draw images. */
function toDataUrl(bytes: Uint8Array, { width, height }: Size): string {
  try {
    const pen = createCanvas(width, height);
    const pixels = pen.createImageData(width, height);
    pixels.data.set(bytes);
    pen.putImageData(pixels, 0, 0);
    return pen.canvas.toDataURL("image/png");
  } catch (error) {
    console.warn("[SaveImage] toBase64 failed:", error);
    return "";
  }
}

async function decode(key: string): Promise<Texture | null> {
  const stored = storage.get(SHELF + key);
  const text = stored === IN_FILE ? HostFiles.open()?.read(key) : stored;
  const image = text?.startsWith("data:image/") ? await decodeImage(text) : null;
  if (text && !image) console.warn("[SaveImage] fromBase64 failed:", key);
  if (!image) return null;
  const texture = Texture.fromImage(image);
  cache.set(key, texture);
  return texture;
}
