/*
 * Combines RGBA pixel arrays on the CPU. `shadowOf` lays a picture onto an empty sheet with
 * `laidOn`, blurs only its alpha and writes that into a second sheet in one dark colour. `laidOn`
 * changes its first argument.
 */
import type { Shadow } from "#art/kit";
import type { Pixels } from "#art/recipe";
import { lerp } from "#engine/math";
import { softened } from "./grids";

export const clearSheet = (width: number, height: number): Pixels => ({
  width,
  height,
  data: new Uint8ClampedArray(width * height * 4),
});

/** Draws `above` onto `below` at an offset in pixels. Parts beyond the edge are cut off. */
export function laidOn(below: Pixels, above: Pixels, right = 0, down = 0): Pixels {
  const { width, height, data } = below;
  for (let i = 0; i < width * height; i++) {
    // Offsets must be whole numbers, since they end up in an array index.
    const [x, y] = [(i % width) - right, Math.floor(i / width) - down];
    const from = (y * above.width + x) * 4;
    // Without the check of x, a pixel beyond the side would be read from a neighbouring row. Rows
    // above or below fall outside the array and count as 0.
    const cover = x >= 0 && x < above.width ? (above.data[from + 3] ?? 0) / 255 : 0;
    if (cover === 0) continue;
    // With both at 0.5, the opacity is 0.75 and the upper colour weighs 0.5 / 0.75 = 0.67.
    // Skipping zero cover avoids 0 / 0.
    const opacity = lerp(data[i * 4 + 3] / 255, 1, cover);
    for (let c = 0; c < 3; c++) data[i * 4 + c] = lerp(data[i * 4 + c], above.data[from + c], cover / opacity);
    data[i * 4 + 3] = Math.round(255 * opacity);
  }
  return below;
}

/** The blurred silhouette of a picture, at an offset, with an additional margin on each side. */
export function shadowOf(picture: Pixels, margin: number, { blur, x = 0, y = 0, opacity }: Shadow): Pixels {
  const sheet = clearSheet(picture.width + 2 * margin, picture.height + 2 * margin);
  // `softened` takes a single side length, so the blur runs on a square.
  const side = Math.max(sheet.width, sheet.height);
  const { data } = laidOn(clearSheet(side, side), picture, margin + x, margin + y);
  const cover = softened(
    Float32Array.from({ length: side * side }, (_, i) => data[i * 4 + 3]),
    side,
    blur,
  );
  for (let i = 0; i < sheet.width * sheet.height; i++) {
    // The square has its own row length: for a sheet of 60 by 100, i = 130 is row 2, column 10,
    // thus index 210.
    sheet.data.set([18, 7, 3, opacity * cover[Math.floor(i / sheet.width) * side + (i % sheet.width)]], i * 4);
  }
  return sheet;
}
