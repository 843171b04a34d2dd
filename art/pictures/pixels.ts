import type { Pixels } from "../recipe";

export type Area = [x: number, y: number, width: number, height: number];

export function blank(width: number, height: number): Pixels {
  return { width, height, data: new Uint8Array(width * height * 4) };
}

/** What isn't clear; one pixel of a picture that shows nothing. */
export function inkedArea({ width, height, data }: Pixels): Area {
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3] === 0) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = y;
    }
  }
  if (right < 0) return [0, 0, 1, 1];
  // One clear pixel stays around it, so that its edge is smooth when it turns.
  [left, top] = [Math.max(left - 1, 0), Math.max(top - 1, 0)];
  return [left, top, Math.min(right + 2, width) - left, Math.min(bottom + 2, height) - top];
}

export function crop(source: Pixels, [left, top, width, height]: Area): Pixels {
  const part = blank(width, height);
  for (let y = 0; y < height; y++) {
    const start = ((top + y) * source.width + left) * 4;
    part.data.set(source.data.subarray(start, start + width * 4), y * width * 4);
  }
  return part;
}

/** Repeats the picture's edge `border` times around it, so that filtering finds no neighbour. */
export function paste(sheet: Pixels, picture: Pixels, left: number, top: number, border: number): void {
  const { width, height, data } = picture;
  for (let y = -border; y < height + border; y++) {
    const from = Math.min(Math.max(y, 0), height - 1) * width * 4;
    const row = data.subarray(from, from + width * 4);
    const start = ((top + y) * sheet.width + left) * 4;
    sheet.data.set(row, start);
    for (let step = 1; step <= border; step++) {
      sheet.data.set(row.subarray(0, 4), start - step * 4);
      sheet.data.set(row.subarray(-4), start + (width - 1 + step) * 4);
    }
  }
}

/** Gives clear pixels the colour of what they touch, or compression would darken the edges with their black. */
export function spreadColours({ width, height, data }: Pixels, rounds = 4): void {
  const coloured = Uint8Array.from({ length: width * height }, (_, i) => (data[i * 4 + 3] > 0 ? 1 : 0));
  for (let round = 1; round <= rounds; round++) {
    for (let i = 0; i < coloured.length; i++) {
      if (coloured[i] > 0) continue;
      const x = i % width;
      let from = -1;
      if (x > 0 && coloured[i - 1] === round) from = i - 1;
      else if (x < width - 1 && coloured[i + 1] === round) from = i + 1;
      else if (i >= width && coloured[i - width] === round) from = i - width;
      else if (i < coloured.length - width && coloured[i + width] === round) from = i + width;
      if (from < 0) continue;
      data.copyWithin(i * 4, from * 4, from * 4 + 3);
      coloured[i] = round + 1;
    }
  }
}
