import { type Frame, reverseRows, Texture } from "#engine/draw";
import { blankPixels, type Pixels, resamplePixels } from "./pixels";

/**
 * Reads any texture, including render textures; null if that fails. For a texture made from bytes, returns these bytes.
 */
export function readTex2DPixels(texture: Texture | null | undefined): Pixels | null {
  if (!texture?.isValid) return null;
  const { width, height, bytes } = texture;
  if (bytes) return { data: bytes, width, height };
  const upsideDown = texture.readPixels();
  return upsideDown && { data: reverseRows(upsideDown, width), width, height };
}

export function readTex2DPixelsResampled(texture: Texture | null, width: number, height: number): Pixels | null {
  const pixels = readTex2DPixels(texture);
  return pixels && resamplePixels(pixels, width, height);
}

const framePixels = new WeakMap<Frame, Pixels>();

/** The frame's part of its atlas. Cached, so don't modify the returned bytes. */
export function readFramePixels(frame: Frame): Pixels | null {
  const known = framePixels.get(frame);
  if (known) return known;
  const sheet = readTex2DPixels(frame.texture);
  if (!sheet) return null;
  const { x, y, width, height } = frame.rect;
  const part = blankPixels(width, height);
  for (let row = 0; row < height; row++) {
    const start = ((y + row) * sheet.width + x) * 4;
    part.data.set(sheet.data.subarray(start, start + width * 4), row * width * 4);
  }
  framePixels.set(frame, part);
  return part;
}

/** The texture keeps a reference to the data. */
export function textureOf({ data, width, height }: Pixels): Texture {
  return Texture.fromBytes(data, width, height);
}
