import { Component, type Node } from "../node";
import type { Element, ElementOptions } from "./element";
import { part } from "./part";

/** Marks the root of a prefab that was built within another. */
export class Embedded extends Component {}

/**
 * Puts a prefab into another layout. It stays the root of its own `nodeAt` and `partAt`.
 * The options replace those of its root; `parts` are added.
 */
export function use(prefab: Element, options: ElementOptions & { name?: string } = {}): Element {
  const { name = prefab.name, parts = [], ...place } = options;
  const given = Object.fromEntries(Object.entries(place).filter(([, value]) => value !== undefined));
  const allParts = [...(prefab.options.parts ?? []), ...parts, part(Embedded)];
  return { ...prefab, name, isRoot: true, options: { ...prefab.options, ...given, parts: allParts } };
}

/** The node and all below it that belong to the same prefab: the roots of embedded ones, but nothing inside them. */
export function* ownNodes(root: Node): Generator<Node> {
  yield root;
  for (const child of root.children) {
    if (child.getComponent(Embedded)) yield child;
    else yield* ownNodes(child);
  }
}
