import { type Point3, Vec3 } from "#engine/math";
import { type Node, registerComponent } from "#engine/node";
import { TargetSync } from "./target-sync";

/** Copies the world position of its target, plus an offset in world space. */
export class SyncPositionCmp extends TargetSync {
  #offset = new Vec3();

  /** Each node has at most one of these components. Another call changes its target. */
  static AddSync(node: Node, target: Node, offset: Point3 = new Vec3()): SyncPositionCmp {
    const sync = node.addComponent(SyncPositionCmp);
    sync.bind(target, offset);
    return sync;
  }

  bind(target: Node, offset: Point3 = new Vec3()): void {
    this.fixOffset(offset);
    this.follow(target);
  }

  /** Accepts three numbers or a vector. Takes effect in the next frame. */
  fixOffset(x: number | Point3, y = 0, z = 0): void {
    this.#offset = typeof x === "number" ? new Vec3(x, y, z) : Vec3.from(x);
  }

  protected takeFrom(target: Node): void {
    this.node.worldPosition = target.worldPosition.plus(this.#offset);
  }
}

registerComponent("SyncPositionCmp", SyncPositionCmp);
