import { clock } from "../time";

/** The pen of a new canvas off the page; `pen.canvas` is the canvas. Made for reading pixels back. */
export function createCanvas(width: number, height: number): CanvasRenderingContext2D {
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  return canvas.getContext("2d", { willReadFrequently: true })!;
}

/** Takes an address or a data URL; null when it holds no image, or when there are no images here. */
export function decodeImage(address: string): Promise<HTMLImageElement | null> {
  return clock.waitFor(decode(address).catch(() => null));
}

async function decode(address: string): Promise<HTMLImageElement> {
  const image = new Image();
  // Only then may a picture of another server be drawn.
  if (/^https?:/.test(address)) image.crossOrigin = "anonymous";
  // A host's images can't be asked to decode; they only tell when they have loaded.
  await new Promise((onload, onerror) => Object.assign(image, { onload, onerror, src: address }));
  await image.decode?.();
  return image;
}
