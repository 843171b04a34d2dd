import type { Node } from "#engine/node";
import { UiComponent, type UiObject } from "#engine/ui";

/** Visits parents before their children. */
export function through(root: Node, visit: (node: Node) => unknown): void {
  for (const node of root.walk()) visit(node);
}

/** Visits parents before their children; only components and lists are descended into. */
export function throughUI(root: UiObject, visit: (object: UiObject) => unknown): void {
  visit(root);
  if (root instanceof UiComponent) for (const child of root.children) throughUI(child, visit);
}

export function throughUp(start: Node, visit: (node: Node) => unknown): void {
  for (let node: Node | null = start; node; node = node.parent) visit(node);
}
