import type { Frame } from "#engine/draw";
import { Color } from "#engine/math";

/** RGBA bytes of the frame's whole texture, bottom row first. */
export function mapSpritePixels({ texture }: Frame): Uint8Array {
  return texture.readPixels() ?? new Uint8Array(texture.width * texture.height * 4);
}

/** "#RRGGBB" for each pixel, or an empty string if its alpha is one half or less. `flips` starts with the top row. */
export function spriteFrameToSlotData(frame: Frame, flips = false): string[][] {
  const { width, height } = frame.texture;
  const bytes = mapSpritePixels(frame);
  const cellAt = (pixel: number) => {
    const [r, g, b, a] = bytes.subarray(pixel * 4, pixel * 4 + 4);
    return a < 128 ? "" : new Color(r, g, b).hex.toUpperCase();
  };
  const rows = Array.from({ length: height }, (_, y) => Array.from({ length: width }, (_, x) => cellAt(y * width + x)));
  return flips ? rows.reverse() : rows;
}
