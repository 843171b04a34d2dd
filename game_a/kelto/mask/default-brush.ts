import { Frame } from "#engine/draw";
import { blankPixels } from "./pixels";
import { textureOf } from "./read-pixels";

const RADIUS = 64;

let brush: Frame | undefined;

/** A white disc with a soft edge, shared by all masks. */
export function defaultBrush(): Frame {
  brush ??= new Frame(textureOf(softDisc()), { name: "KeltoMaskDefaultBrush" });
  return brush;
}

function softDisc() {
  const disc = blankPixels(2 * RADIUS, 2 * RADIUS);
  for (let index = 0; index < disc.width * disc.height; index++) {
    const out = Math.hypot((index % disc.width) - RADIUS, Math.floor(index / disc.width) - RADIUS) / RADIUS;
    if (out <= 1) disc.data.set([255, 255, 255, Math.round(255 * (1 - out) ** 1.6)], index * 4);
  }
  return disc;
}
