import { type Node, registerComponent } from "#engine/node";
import { TargetSync } from "./target-sync";

/** Copies the world position, rotation and scale of its target. */
export class SyncMatrixCmp extends TargetSync {
  #syncR = true;
  #syncS = true;

  /** Each node has at most one of these components. Another call changes its target. */
  static AddSync(node: Node, target: Node, syncR = true, syncS = true): SyncMatrixCmp {
    const sync = node.addComponent(SyncMatrixCmp);
    sync.bind(target, syncR, syncS);
    return sync;
  }

  bind(target: Node, syncR = true, syncS = true): void {
    this.#syncR = syncR;
    this.#syncS = syncS;
    this.follow(target);
  }

  protected takeFrom({ worldMatrix, worldScale }: Node): void {
    const { node } = this;
    if (this.#syncR && this.#syncS) {
      node.worldMatrix = worldMatrix;
      return;
    }
    const { position, rotation, scale } = worldMatrix.decompose(worldScale);
    node.worldPosition = position;
    if (this.#syncR) node.worldRotation = rotation;
    if (this.#syncS) node.worldScale = scale;
  }
}

registerComponent("SyncMatrixCmp", SyncMatrixCmp);
