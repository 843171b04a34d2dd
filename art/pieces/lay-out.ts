export interface Size {
  width: number;
  height: number;
}

export interface Spot {
  x: number;
  y: number;
}

/** Positions are multiples of this. */
const STEP = 4;

const ORDERS: ((a: Size, b: Size) => number)[] = [
  (a, b) => b.height - a.height || b.width - a.width,
  (a, b) => b.width * b.height - a.width * a.height,
  (a, b) => Math.max(b.width, b.height) - Math.max(a.width, a.height),
  (a, b) => b.width - a.width || b.height - a.height,
];

/** Places rectangles in a square with this side; null if they don't fit. */
export function layOut(sizes: readonly Size[], side: number): Spot[] | null {
  const all = sizes.map((_, i) => i);
  for (const compare of ORDERS) {
    const spots = layInOrder(
      sizes,
      all.toSorted((a, b) => compare(sizes[a], sizes[b])),
      side,
    );
    if (spots) return spots;
  }
  return null;
}

/** Places each rectangle as far up as possible. */
function layInOrder(sizes: readonly Size[], order: readonly number[], side: number): Spot[] | null {
  const skyline = new Uint16Array(side / STEP);
  const spots: Spot[] = [];
  for (const i of order) {
    const columns = Math.ceil(sizes[i].width / STEP);
    let best = { x: -1, y: side };
    for (let column = 0; column + columns <= skyline.length; column++) {
      let top = 0;
      for (let next = column; next < column + columns && top < best.y; next++) top = Math.max(top, skyline[next]);
      if (top < best.y) best = { x: column * STEP, y: top };
    }
    const bottom = best.y + Math.ceil(sizes[i].height / STEP) * STEP;
    if (best.x < 0 || bottom > side) return null;
    skyline.fill(bottom, best.x / STEP, best.x / STEP + columns);
    spots[i] = best;
  }
  return spots;
}
