/*
 * Reports why a stone's shape may have come out empty: it reads the texture's pixels, condenses
 * their alpha and warns with the result. The main function is also published as a page global, so
 * it can be called from the console.
 */
import type { Texture } from "#engine/draw";
import { page } from "#engine/page";
import { alphaAt, type Pixels } from "../mask/pixels";
import { readTex2DPixels } from "../mask/read-pixels";

/** Logs and returns what can be read from a texture. Called when no cells were found in a stone's shape. */
export function diagnoseTex2DShapeRead(texture: Texture | null, label: string) {
  const pixels = readTex2DPixels(texture);
  // Inferred from the fields of the texture, not reported by the reader. It becomes the winner
  // only if pixels came back.
  const source = texture?.bytes ? "cpuDataView" : texture?.image ? "nativeCanvas" : "gpuReadPixels";
  const report = {
    label,
    texValid: texture?.isValid ?? false,
    texUuid: texture?.id ?? "?",
    texSize: `${texture?.width ?? 0}x${texture?.height ?? 0}`,
    hasImage: source !== "gpuReadPixels",
    readTex2DPixelsOk: pixels !== null,
    winner: pixels ? source : "none",
    alpha: pixels && summarizeAlpha(pixels),
  };
  console.warn(`[Kelto:mask:shapeRead] ${label} 汇总`, report);
  return report;
}

export function diagnoseTex2DShapeReadIfDebug(texture: Texture | null, label: string, debug: boolean): void {
  if (debug) diagnoseTex2DShapeRead(texture, label);
}

/** Names a texture in a log line. */
export function keltoTexDebugId(texture: Texture | null): string {
  return texture ? `${texture.id}@${texture.width}x${texture.height}` : "null";
}

function summarizeAlpha(pixels: Pixels) {
  // Pixels take four bytes with alpha last, so these are the bytes at 3, 7, 11 and so on.
  const alphas = pixels.data.filter((_, index) => index % 4 === 3);
  const [right, bottom] = [pixels.width - 1, pixels.height - 1];
  const corners = [0, bottom].flatMap((y) => [0, right].map((x) => alphaAt(pixels, x, y)));
  // The length counts bytes and the nonzero count pixels: a 10×10 picture has length 400 and at
  // most 100 nonzero alphas. The last list holds the corners row by row, then the middle.
  return {
    len: pixels.data.length,
    minA: alphas.reduce((least, alpha) => Math.min(least, alpha), 255),
    maxA: alphas.reduce((most, alpha) => Math.max(most, alpha), 0),
    nonzeroA: alphas.filter(Boolean).length,
    cornerA: [...corners, alphaAt(pixels, pixels.width >> 1, pixels.height >> 1)],
  };
}

page.setGlobal("diagnoseTex2DShapeRead", diagnoseTex2DShapeRead);
