import { clock } from "../time";

/** The pen of a new canvas off the page; `pen.canvas` is the canvas. Made for reading pixels back. */
export function createCanvas(width: number, height: number): CanvasRenderingContext2D {
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  return canvas.getContext("2d", { willReadFrequently: true })!;
}

/** Takes an address or a data URL; null when it holds no image. */
export function decodeImage(address: string): Promise<HTMLImageElement | null> {
  const image = Object.assign(new Image(), { src: address });
  const decoded = image.decode().then(() => image);
  return clock.waitFor(decoded.catch(() => null));
}
