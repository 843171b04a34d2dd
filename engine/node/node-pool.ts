import type { Component, ComponentKind } from "./component";
import type { Node } from "./node";

interface Reusable extends Component {
  reuse?(...args: unknown[]): unknown;
  unuse?(): unknown;
}

/**
 * Keeps nodes without a parent for later use. The method `unuse` of their handler is called when they are put in, and
 * `reuse` when they are taken out.
 */
export class NodePool {
  #nodes: Node[] = [];

  constructor(private readonly handler: ComponentKind<Component> | null = null) {}

  get size(): number {
    return this.#nodes.length;
  }

  put(node: Node): void {
    if (!node.isValid || this.#nodes.includes(node)) return;
    node.removeFromParent();
    this.#handlerOf(node)?.unuse?.();
    this.#nodes.push(node);
  }

  /**
   * Returns the node that was put in last, without a parent, or null if there is none. The arguments are passed to
   * `reuse`.
   */
  get(...args: unknown[]): Node | null {
    const node = this.#nodes.pop();
    if (!node) return null;
    this.#handlerOf(node)?.reuse?.(...args);
    return node;
  }

  /** Destroys all nodes in the pool. */
  clear(): void {
    for (const node of this.#nodes.splice(0)) node.destroy();
  }

  #handlerOf(node: Node): Reusable | null {
    return this.handler ? node.getComponent(this.handler) : null;
  }
}
