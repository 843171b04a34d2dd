import { Component, type Node } from "../../node";

/** Changes that a mirror is notified of, in addition to those of `Change`. */
export const Redo = {
  /** Looks or effects were added, removed, enabled or disabled. */
  Makeup: 1 << 8,
  /** The content of a look has changed. */
  Look: 1 << 9,
} as const;

/** The base class of components that affect how a node is drawn, even if it isn't in the running scene. */
export abstract class Drawn extends Component {
  constructor(node: Node) {
    super(node);
    this.rearrange();
  }

  override get enabled(): boolean {
    return super.enabled;
  }

  override set enabled(enabled: boolean) {
    if (enabled === super.enabled) return;
    super.enabled = enabled;
    this.rearrange();
  }

  override release(): void {
    this.rearrange();
  }

  protected rearrange(): void {
    this.node.watcher?.changed(Redo.Makeup);
  }
}
