import type { Prefab } from "#engine/layout";
import type { Component, ComponentKind, Node } from "#engine/node";
import { canvasNode } from "./layers";

export class Common2 {
  /** Adds a new instance to `parent`, or to the scene's canvas, and returns one of its components. */
  static createPrefab_vabri<Kind extends Component>(
    prefab: Prefab,
    type: ComponentKind<Kind>,
    parent: Node | null = canvasNode(),
  ): Kind | null {
    const node = prefab.instantiate();
    parent?.addChild(node);
    return node.getComponent(type);
  }
}
