import { clock } from "../time";

/** For images of other servers, in milliseconds. */
const LONGEST_WAIT = 15_000;

/** Creates a canvas that is not part of the page, and returns its context. It is optimised for reading pixels. */
export function createCanvas(width: number, height: number): CanvasRenderingContext2D {
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  return canvas.getContext("2d", { willReadFrequently: true })!;
}

/** Loads an image from a URL or data URL. Returns null if this fails, or if there is no page. */
export function decodeImage(address: string): Promise<HTMLImageElement | null> {
  return clock.waitFor(decode(address).catch(() => null));
}

async function decode(address: string): Promise<HTMLImageElement> {
  const image = new Image();
  // Required for drawing images of other servers.
  if (/^https?:/.test(address)) image.crossOrigin = "anonymous";
  // The images of some hosts don't have `decode`, only `onload`.
  await new Promise((onload, onerror) => {
    Object.assign(image, { onload, onerror, src: address });
    clock.after(LONGEST_WAIT, onerror);
  });
  await image.decode?.();
  return image;
}
