import { Component, type Node } from "../node";
import type { Element, ElementOptions } from "./element";
import { part } from "./part";

/** Marks the root of a prefab that is part of another one. */
export class Embedded extends Component {}

/**
 * Adds a prefab to another layout. Its own references (`nodeAt`, `partAt`) still start at its root. The options replace
 * those of its root, except `parts`, which are added.
 */
export function use(prefab: Element, options: ElementOptions & { name?: string } = {}): Element {
  const { name = prefab.name, parts = [], ...place } = options;
  const given = Object.fromEntries(Object.entries(place).filter(([, value]) => value !== undefined));
  const allParts = [...(prefab.options.parts ?? []), ...parts, part(Embedded)];
  return { ...prefab, name, isRoot: true, options: { ...prefab.options, ...given, parts: allParts } };
}

/**
 * Returns the node and all descendants that belong to the same prefab. Of embedded prefabs, it only includes the roots.
 */
export function* ownNodes(root: Node): Generator<Node> {
  yield root;
  for (const child of root.children) {
    if (child.getComponent(Embedded)) yield child;
    else yield* ownNodes(child);
  }
}
