import type { Component, ComponentClass } from "./component";
import { deepCopy } from "./deep-copy";
import { Node } from "./node";

type Twins = Map<unknown, unknown>;

/**
 * Returns a copy of a node with its descendants and their stored properties. References between them refer to the
 * copies. The copy has no parent.
 */
export function clone(root: Node): Node {
  const twins: Twins = new Map();
  const copy = copyTree(root, twins);
  for (const node of root.walk()) for (const component of node.components) copyStored(component, twins);
  return copy;
}

function copyTree(node: Node, twins: Twins): Node {
  const { position, euler, scale, opacity, active, visible, layer, zIndex } = node;
  const copy = Object.assign(new Node(node.name), { position, euler, scale, opacity, active, visible, layer, zIndex });
  copy.setSize(node.width, node.height);
  copy.setAnchor(node.anchorX, node.anchorY);
  twins.set(node, copy);
  for (const component of node.components)
    twins.set(component, copy.addComponent(component.constructor as ComponentClass, { enabled: component.enabled }));
  for (const child of node.children) copy.addChild(copyTree(child, twins));
  return copy;
}

function copyStored(component: Component, twins: Twins): void {
  const twin = twins.get(component) as Component;
  const { authoredKeys } = component.lifecycle;
  twin.lifecycle.authoredKeys = authoredKeys;
  for (const key of new Set([...(component.constructor as typeof Component).stored, ...authoredKeys]))
    Reflect.set(
      twin,
      key,
      deepCopy(Reflect.get(component, key), (value) => twins.get(value) ?? value),
    );
}
