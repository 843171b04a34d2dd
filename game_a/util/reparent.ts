import type { Node } from "#engine/node";

/**
 * Changes a node's parent without moving it on the screen. If the new parent is a descendant of the node, it is first
 * moved up to become the node's sibling. With `rising`, that descendant takes the node's place, and only the nodes on
 * the path down to it move with the node.
 */
export function reparent(node: Node, parent: Node | null, rising?: Node | null): void {
  if (!parent?.isValid || !node.isValid || parent === node || parent === node.parent) return;
  const obstacle = obstacleTo(node, parent, rising);
  if (obstacle) {
    console.warn(`[Node.reparent] ${obstacle}`);
    return;
  }
  if (rising?.isValid) leaveBehind(node, rising);
  if (node.contains(parent)) move(parent, node.parent!, node.siblingIndex + 1);
  node.reparent(parent);
}

// @unseen: these texts are for the log.
function obstacleTo(node: Node, parent: Node, rising?: Node | null): string | null {
  if (!rising?.isValid) return node.contains(parent) && !node.parent ? "无法提升目标父节点，已取消 reparent" : null;
  if (rising === node) return "riseNode 不能是自身";
  if (!node.contains(rising)) return "riseNode 须为本节点子孙";
  return node.parent ? null : "riseNode: 无有效父节点可承接，已取消 reparent";
}

function leaveBehind(node: Node, rising: Node): void {
  const staying = [rising];
  for (let link = node; link !== rising; link = link.children.find((child) => child.contains(rising))!)
    staying.push(...link.children.filter((child) => !child.contains(rising)));
  for (const stayer of staying) move(stayer, node.parent!, node.siblingIndex);
}

function move(node: Node, parent: Node, index: number): void {
  node.reparent(parent);
  node.siblingIndex = index;
}
