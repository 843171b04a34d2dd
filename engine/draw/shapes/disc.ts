import { BufferImageSource, Rectangle, Texture } from "pixi.js";
import { clamp } from "../../math";

const discs = new Map<number, Texture[]>();

/**
 * Returns a white disc with a smooth edge, cut into nine pieces, row by row: the corners, and the pixels between them,
 * which can be stretched. Radii are powers of two, so that few textures are enough for all shapes, and none is drawn at
 * less than half its size.
 */
export function discPieces(pixels: number): Texture[] {
  const radius = 2 ** clamp(Math.ceil(Math.log2(pixels)), 1, 8);
  if (!discs.has(radius)) discs.set(radius, cut(paint(radius), radius));
  return discs.get(radius)!;
}

function paint(radius: number): BufferImageSource {
  const side = radius * 2;
  const resource = new Uint8Array(side * side * 4);
  const offCentre = (index: number) => Math.abs(index + 0.5 - radius) - 0.5;
  for (let y = 0; y < side; y++)
    for (let x = 0; x < side; x++) {
      const cover = clamp(radius - Math.hypot(offCentre(x), offCentre(y)), 0, 1);
      resource.fill(cover * 255, (y * side + x) * 4, (y * side + x + 1) * 4);
    }
  const size = { width: side, height: side };
  return new BufferImageSource({ resource, ...size, format: "rgba8unorm", alphaMode: "premultiplied-alpha" });
}

function cut(source: BufferImageSource, radius: number): Texture[] {
  const spans = [
    [0, radius],
    [radius - 0.25, 0.5],
    [radius, radius],
  ];
  return spans.flatMap(([y, height]) =>
    spans.map(([x, width]) => new Texture({ source, frame: new Rectangle(x, y, width, height) })),
  );
}
