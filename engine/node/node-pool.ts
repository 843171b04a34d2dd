import type { Component, ComponentKind } from "./component";
import type { Node } from "./node";

interface Reusable extends Component {
  reuse?(...args: unknown[]): unknown;
  unuse?(): unknown;
}

/** Detached nodes that wait to be used again. Their handler hears `unuse` on the way in, and `reuse` on the way out. */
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

  /** The one put in last, still detached; null when none is left. The arguments go to `reuse`. */
  get(...args: unknown[]): Node | null {
    const node = this.#nodes.pop();
    if (!node) return null;
    this.#handlerOf(node)?.reuse?.(...args);
    return node;
  }

  /** Destroys all that wait. */
  clear(): void {
    for (const node of this.#nodes.splice(0)) node.destroy();
  }

  #handlerOf(node: Node): Reusable | null {
    return this.handler ? node.getComponent(this.handler) : null;
  }
}
