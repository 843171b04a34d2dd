import { Node } from "../node";
import { Alignment, alignmentOf } from "./alignment";
import { Assembly } from "./assembly";
import type { Element } from "./element";

/** Builds a layout as nodes. Its assets must be loaded. The root has no parent. */
export function buildNodes<Root extends Node = Node>(layout: Element, root = new Node() as Root): Root {
  const assembly = new Assembly();
  build(layout, root, null, assembly);
  assembly.finish();
  return root;
}

function build(element: Element, node: Node, parent: Node | null, assembly: Assembly): Node {
  const { x = 0, y = 0, w = 0, h = 0, pivot = [0, 0], from, hidden = false, follow } = element.options;
  const around = parent?.localRect ?? { x: 0, yMax: 0 };
  node.setSize(w, h);
  node.setAnchor(pivot[0], 1 - pivot[1]);
  if (from === "anchor") node.setPosition(x, y);
  else node.setPosition(around.x + x, around.yMax - y);
  node.active = !hidden;
  assembly.dress(node, element, parent);
  for (const child of element.children) node.addChild(build(child, new Node(), node, assembly));
  // Labels only get their size at the end.
  if (follow) assembly.whenBuilt(() => node.addComponent(Alignment, alignmentOf(node, follow)));
  return node;
}
