import { Component, type Node } from "../../node";

/** Changes that are reported to a mirror, beside those of its node. */
export const Redo = {
  /** Which looks and effects there are. */
  Makeup: 1 << 8,
  /** What a look shows. */
  Look: 1 << 9,
} as const;

/** A component that affects how its node is drawn while it is enabled, also in a tree that isn't live. */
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
