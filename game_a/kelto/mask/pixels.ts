import { clamp, type Size } from "#engine/math";

/** RGBA bytes, the top row first. */
export interface Pixels extends Size {
  data: Uint8Array;
}

/** Up to this alpha a pixel counts as transparent in an estimate. */
const FAINT = 10;

export function blankPixels(width: number, height: number): Pixels {
  return { data: new Uint8Array(width * height * 4), width, height };
}

/** Returns 0 beyond the end of the data. */
export function alphaAt({ data, width }: Pixels, x: number, y: number): number {
  return data[4 * (y * width + x) + 3] ?? 0;
}

/** Interpolated between pixel centres, which are at whole numbers; clamped at the borders. */
export function alphaBetween(pixels: Pixels, x: number, y: number): number {
  const [left, top] = [Math.floor(x), Math.floor(y)];
  const at = (column: number, row: number) =>
    alphaAt(pixels, clamp(column, 0, pixels.width - 1), clamp(row, 0, pixels.height - 1));
  const along = (row: number) => at(left, row) * (left + 1 - x) + at(left + 1, row) * (x - left);
  return along(top) * (top + 1 - y) + along(top + 1) * (y - top);
}

/** Bilinear; the picture itself at its own size. */
export function resamplePixels(source: Pixels, width: number, height: number): Pixels | null {
  if (Math.min(source.width, source.height, width, height) <= 0) return null;
  if (source.width === width && source.height === height) return source;
  const { data } = source;
  const target = blankPixels(width, height);
  const columns = taps(source.width, width, 4);
  let at = 0;
  for (const row of taps(source.height, height, source.width * 4)) {
    for (const { first, second, share } of columns) {
      for (let channel = 0; channel < 4; channel++) {
        const above = row.first + channel;
        const below = row.second + channel;
        const upper = data[above + first] + (data[above + second] - data[above + first]) * share;
        const lower = data[below + first] + (data[below + second] - data[below + first]) * share;
        target.data[at++] = upper + (lower - upper) * row.share + 0.5;
      }
    }
  }
  return target;
}

/** For each new column or row: byte offsets of the two nearest old ones, and the weight of the second. */
function taps(from: number, to: number, stride: number) {
  return Array.from({ length: to }, (_, index) => {
    const place = clamp(((index + 0.5) * from) / to - 0.5, 0, from - 1);
    return { first: Math.floor(place) * stride, second: Math.ceil(place) * stride, share: place % 1 };
  });
}

/**
 * A smaller copy of a mask, in which alpha is the open fraction of a pixel. Any paint counts as fully open, so plain
 * smoothing would widen the windows with every save and load.
 */
export function shrinkMask(mask: Pixels, scale: number): Pixels | null {
  const side = (length: number) => Math.max(1, Math.round(length * clamp(scale, 0.05, 1)));
  if (scale >= 1) return { ...mask, data: mask.data.slice() };
  return resamplePixels(hardened(mask, 1), side(mask.width), side(mask.height));
}

/** The reverse of `shrinkMask`: pixels with at least half alpha are open. */
export function growMask(mask: Pixels, { width, height }: Size): Pixels | null {
  const grown = resamplePixels(mask, width, height);
  return grown && grown !== mask ? hardened(grown, 128) : grown;
}

function hardened({ data, width, height }: Pixels, leastAlpha: number): Pixels {
  const hard = new Uint8Array(data.length).fill(255);
  for (let alpha = 3; alpha < data.length; alpha += 4) if (data[alpha] < leastAlpha) hard[alpha] = 0;
  return { data: hard, width, height };
}

/** The non-transparent fraction of a picture, from 64 to 127 samples along its longer side. */
export function estimateFillRateFromPixels(pixels: Pixels): number {
  const step = Math.max(1, Math.floor(Math.max(pixels.width, pixels.height) / 64));
  let samples = 0;
  let opaque = 0;
  for (let y = 0; y < pixels.height; y += step) {
    for (let x = 0; x < pixels.width; x += step) {
      samples++;
      if (alphaAt(pixels, x, y) > FAINT) opaque++;
    }
  }
  return samples === 0 ? 0 : opaque / samples;
}

export function stampCircleOnPixels(pixels: Pixels, x: number, y: number, radius: number): void {
  for (const at of disc(pixels, x, y, radius)) pixels.data.fill(255, at, at + 4);
}

/** @public */
export function stampCircleEraseOnPixels(pixels: Pixels, x: number, y: number, radius: number): void {
  for (const at of disc(pixels, x, y, radius)) pixels.data[at + 3] = 0;
}

/** Byte offsets of the pixels in a disc. */
function* disc({ width, height }: Size, cx: number, cy: number, radius: number): Generator<number> {
  for (let y = Math.max(0, Math.floor(cy - radius)); y <= Math.min(height - 1, cy + radius); y++)
    for (let x = Math.max(0, Math.floor(cx - radius)); x <= Math.min(width - 1, cx + radius); x++)
      if ((x - cx) ** 2 + (y - cy) ** 2 <= radius ** 2) yield 4 * (y * width + x);
}
