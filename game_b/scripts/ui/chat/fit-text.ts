import type { Label } from "#engine/draw";

/**
 * Sets the text of a label, and resizes the plate behind it. Texts wider than `most` are broken into lines. The label
 * keeps its distance from the plate's upper left corner.
 */
export function fitText(label: Label, text: string, most: number, least = 0): void {
  const { node } = label;
  const plate = node.parent!;
  const left = node.localRect.x + node.x - plate.localRect.x;
  const top = plate.localRect.yMax - (node.localRect.yMax + node.y);
  label.text = text;
  label.fit = "own";
  label.layOut();
  if (node.width > most) breakEvenly(label, most);
  plate.setSize(node.width + 2 * left, Math.max(least, node.height + 2 * top));
  const { x, yMax, height } = plate.localRect;
  node.setPosition(
    x + left + node.anchorX * node.width,
    yMax - (height - node.height) / 2 - (1 - node.anchorY) * node.height,
  );
}

/** Uses as few lines as possible, of similar length. */
function breakEvenly(label: Label, most: number): void {
  const { node } = label;
  const { width: length, height: lineHeight } = node;
  const wrap = (width: number) => {
    node.width = width;
    return label.layOut().height;
  };
  label.fit = "wrap";
  const height = wrap(most);
  const even = length / Math.round(height / lineHeight) + 1.2 * label.style.size;
  if (even < most && wrap(even) > height) wrap(most);
}
