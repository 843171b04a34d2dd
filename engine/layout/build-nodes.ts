import { type Follow, Node } from "../node";
import { Assembly } from "./assembly";
import type { Element } from "./element";

/** Builds a layout as nodes of the first face. Its assets must be loaded. The root is detached. */
export function buildNodes<Root extends Node = Node>(layout: Element, root = new Node() as Root): Root {
  const assembly = new Assembly();
  build(layout, root, null, assembly);
  assembly.finish(root);
  return root;
}

function build(element: Element, node: Node, parent: Node | null, assembly: Assembly): Node {
  const { x = 0, y = 0, w = 0, h = 0, pivot = [0, 0], hidden = false, follow } = element.options;
  const around = parent?.localRect ?? { x: 0, yMax: 0 };
  node.setSize(w, h);
  node.setAnchor(pivot[0], 1 - pivot[1]);
  node.setPosition(around.x + x, around.yMax - y);
  node.active = !hidden;
  assembly.dress(node, element, parent);
  if (parent && follow) keepUp(node, parent, follow);
  for (const child of element.children) node.addChild(build(child, new Node(), node, assembly));
  return node;
}

function keepUp(node: Node, parent: Node, { x = 0, y = 0, w = 0, h = 0 }: Follow): void {
  parent.on("size-changed", (widthBefore: number, heightBefore: number) => {
    if (node.parent !== parent) return;
    const [wider, higher] = [parent.width - widthBefore, parent.height - heightBefore];
    node.setPosition(node.x + wider * (x - parent.anchorX), node.y + higher * (1 - parent.anchorY - y));
    node.setSize(node.width + wider * w, node.height + higher * h);
  });
}
