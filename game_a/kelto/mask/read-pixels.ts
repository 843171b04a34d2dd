import { type Frame, reverseRows, Texture } from "#engine/draw";
import { blankPixels, type Pixels, resamplePixels } from "./pixels";

/** Of any texture, a render texture too; null where it can't be read. A texture made from bytes returns those. */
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

/** A frame's part of its sheet. It is read once, so leave the bytes as they are. */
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

/** The texture keeps the bytes. */
export function textureOf({ data, width, height }: Pixels): Texture {
  return Texture.fromBytes(data, width, height);
}
