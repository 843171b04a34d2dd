import { toDegrees } from "../../math";
import type { Node } from "../../node";

/**
 * Stretches a part between two nodes, like a rope or a chain. Its lower edge is at the first node, the upper one at the
 * second. Use it in `arrange`.
 */
export function span(part: Node, from: Node, to: Node): void {
  const [start, end] = [from, to].map((node) => part.parent!.toLocal(node, node.parent ?? undefined));
  const [dx, dy] = [end.x - start.x, end.y - start.y];
  const length = Math.hypot(dx, dy);
  part.angle = toDegrees(Math.atan2(dy, dx)) - 90;
  part.scaleY = length / (part.height || 1);
  // The position of the part is that of its anchor.
  part.setPosition(start.x + dx * part.anchorY, start.y + dy * part.anchorY);
}
