import { type Quat, Vec3 } from "#engine/math";
import { Component, type Node, registerComponent } from "#engine/node";
import { loop } from "#engine/time";

const timesEach = (a: Vec3, b: Vec3) => new Vec3(a.x * b.x, a.y * b.y, a.z * b.z);

/**
 * Keeps its node's position, rotation and scale relative to a target, as if the target was its parent. The node is
 * destroyed together with the target, and at the first update if there is none.
 */
export class RemoteParent extends Component {
  target: Node | null = null;
  syncPos = false;
  syncRot = false;
  syncScale = false;
  /** In world space: it doesn't rotate with the target. */
  relativePos: Vec3 | null = null;
  relativeRot: Quat | null = null;
  relativeScale: Vec3 | null = null;

  sync(target: Node, syncPos: boolean, syncRot: boolean, syncScale: boolean): void {
    this.target?.off("destroyed", this.#end, this);
    target.once("destroyed", this.#end, this);
    Object.assign(this, { target, syncPos, syncRot, syncScale });
    const { node } = this;
    this.relativePos = node.worldPosition.minus(target.worldPosition);
    this.relativeRot = target.worldRotation.inverse().times(node.worldRotation);
    const { x, y, z } = target.worldScale;
    this.relativeScale = timesEach(node.worldScale, new Vec3(1 / (x || 1), 1 / (y || 1), 1 / (z || 1)));
  }

  override start(): void {
    loop.on("beforeDraw", this.applySync, this);
  }

  override update(): void {
    this.applySync();
  }

  override onDestroy(): void {
    loop.off("beforeDraw", this.applySync, this);
    this.target?.off("destroyed", this.#end, this);
  }

  applySync(): void {
    const { node, target, relativePos, relativeRot, relativeScale } = this;
    if (!target?.isValid) {
      this.#end();
      return;
    }
    if (this.syncPos) node.worldPosition = target.worldPosition.plus(relativePos ?? { x: 0, y: 0 });
    if (this.syncRot) node.worldRotation = relativeRot ? target.worldRotation.times(relativeRot) : target.worldRotation;
    if (this.syncScale)
      node.worldScale = relativeScale ? timesEach(target.worldScale, relativeScale) : target.worldScale;
  }

  #end(): void {
    this.node.destroy();
  }
}

registerComponent("RemoteParent", RemoteParent);
