import type { TextureSource } from "pixi.js";
import type { Size } from "../../math";
import { device } from "../device/device";
import { bindSurface } from "../device/surface";

/** Returns the bytes on the GPU, starting with the top row. */
export function readDevice(source: TextureSource, into?: Uint8Array): Uint8Array | null {
  const { renderer } = device;
  if (!renderer) return null;
  const { gl } = renderer;
  const pixels = into ?? new Uint8Array(source.pixelWidth * source.pixelHeight * 4);
  bindSurface(renderer, source);
  gl.readPixels(0, 0, source.pixelWidth, source.pixelHeight, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  return pixels;
}

/** Starts with the top row. */
export function readImage(image: CanvasImageSource, { width, height }: Size): Uint8Array {
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  const context = canvas.getContext("2d", { willReadFrequently: true })!;
  context.drawImage(image, 0, 0);
  return new Uint8Array(context.getImageData(0, 0, width, height).data.buffer);
}

/** Flips RGBA pixels vertically, in place. */
export function reverseRows(pixels: Uint8Array, width: number): Uint8Array {
  const stride = width * 4;
  const spare = new Uint8Array(stride);
  for (let upper = 0, lower = pixels.length - stride; upper < lower; upper += stride, lower -= stride) {
    spare.set(pixels.subarray(upper, upper + stride));
    pixels.copyWithin(upper, lower, lower + stride);
    pixels.set(spare, lower);
  }
  return pixels;
}
