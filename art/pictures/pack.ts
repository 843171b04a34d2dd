/*
 * Arranges rectangles on atlas pages. Every page width that can hold the widest item is tried, and
 * the cheapest result wins. Items are placed from tallest to shortest, each at the lowest free
 * place, and those that don't fit move on to another page.
 */
import type { Area } from "./pixels";

const LARGEST = 2048;
/** Pixels around each picture in an atlas. */
export const BORDER = 2;

interface Size {
  width: number;
  height: number;
}

export interface Page<Item> extends Size {
  places: { item: Item; rect: Area }[];
}

/**
 * The limit on the sides also guarantees that each item fits an empty page, without which
 * `packInto` would never end: a side of 2044 gives a cell of exactly 2048.
 */
export const fitsAtlas = ({ width, height }: Size) =>
  width * height <= 1024 * 512 && Math.max(width, height) <= LARGEST - 2 * BORDER;

/** Aligned to WebP's blocks of 4 pixels, so that no block contains parts of two pictures. */
const cell = (length: number) => Math.ceil((length + 2 * BORDER) / 4) * 4;

/** Uses as few and as small pages as possible. */
export function pack<Item extends Size>(items: Item[]): Page<Item>[] {
  const tallFirst = items.toSorted((a, b) => b.height - a.height || b.width - a.width);
  const widest = Math.max(...items.map(({ width }) => cell(width)));
  const widths = [256, 384, 512, 768, 1024, 1280, 1536, LARGEST].filter((width) => width >= widest);
  // An additional page costs as much as 1024 × 1024 pixels. The middle term prefers square pages:
  // for equal areas, 1024 × 1024 beats 2048 × 512.
  const cost = (pages: Page<Item>[]) =>
    pages.reduce((sum, { width, height }) => sum + width * height + 32 * Math.max(width, height) + 2 ** 20, 0);
  return widths.map((width) => packInto(tallFirst, width)).reduce((a, b) => (cost(b) < cost(a) ? b : a));
}

function packInto<Item extends Size>(items: Item[], width: number): Page<Item>[] {
  if (items.length === 0) return [];
  const page: Page<Item> = { width: 0, height: 0, places: [] };
  // The height filled so far, for each column of 4 pixels. An item 100 wide and 50 high takes 26
  // columns and raises them to 56.
  const skyline = new Uint16Array(width / 4);
  const leftOver: Item[] = [];
  for (const item of items) {
    const span = cell(item.width) / 4;
    const { column, top } = lowestPlace(skyline, span);
    const bottom = top + cell(item.height);
    if (bottom > LARGEST) {
      leftOver.push(item);
      continue;
    }
    skyline.fill(bottom, column, column + span);
    page.places.push({ item, rect: [column * 4 + BORDER, top + BORDER, item.width, item.height] });
    page.width = Math.max(page.width, (column + span) * 4);
    page.height = Math.max(page.height, bottom);
  }
  return [page, ...packInto(leftOver, width)];
}

function lowestPlace(skyline: Uint16Array, span: number): { column: number; top: number } {
  let best = { column: 0, top: Infinity };
  for (let column = 0; column + span <= skyline.length; column++) {
    // Starting one column further left is at least as good if both have the same height.
    if (column > 0 && skyline[column] === skyline[column - 1]) continue;
    const top = Math.max(...skyline.subarray(column, column + span));
    if (top < best.top) best = { column, top };
  }
  return best;
}
