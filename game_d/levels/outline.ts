/** A corner. `bow` is how far the line from the previous corner is curved upwards in its middle. */
export type Corner = readonly [x: number, y: number, bow?: number];

/** One side of a blade, from the tip to the handle. Two corners with the same x form a vertical edge. */
export type Outline = readonly Corner[];

/** Constant before the first corner and after the last. */
export function heightAt(outline: Outline, x: number): number {
  const next = outline.findIndex(([cornerX]) => cornerX < x);
  if (next <= 0) return outline.at(next)![1];
  const [fromX, fromY] = outline[next - 1];
  const [toX, toY, bow = 0] = outline[next];
  const share = (fromX - x) / (fromX - toX);
  return fromY + (toY - fromY) * share + 4 * bow * share * (1 - share);
}
