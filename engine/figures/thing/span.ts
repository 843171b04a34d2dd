import { toDegrees } from "../../math";
import type { Node } from "../../node";

/**
 * Stretches a part from one place to another, as a rope or a chain: for `arrange`. Its foot lies at the first place and
 * its top at the second.
 */
export function span(part: Node, from: Node, to: Node): void {
  const [start, end] = [from, to].map((node) => part.parent!.toLocal(node, node.parent ?? undefined));
  const [dx, dy] = [end.x - start.x, end.y - start.y];
  const length = Math.hypot(dx, dy);
  part.angle = toDegrees(Math.atan2(dy, dx)) - 90;
  part.scaleY = length / (part.height || 1);
  // Where its anchor lies along the way.
  part.setPosition(start.x + dx * part.anchorY, start.y + dy * part.anchorY);
}
