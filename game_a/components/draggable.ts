import type { Touch } from "#engine/input";
import type { Node } from "#engine/node";

/** For tiles: lets the player drag the node. */
export function draggable(node: Node, onMove?: () => unknown): Node {
  node.on("touch-move", (touch: Touch) => {
    touch.stop();
    const { x, y } = node.parent!.toLocal(node.worldPosition.plus(touch.delta));
    node.setPosition(x, y);
    onMove?.();
  });
  return node;
}
