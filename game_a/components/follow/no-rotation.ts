import { Quat, toDegrees } from "#engine/math";
import { Component, registerComponent } from "#engine/node";

const UP = { x: 0, y: 1 };

/** Keeps its node upright in world space, however its parents rotate. */
export class noRotation extends Component {
  static override stored = ["limitY", "once"];

  /** Only removes the rotation about the y axis. */
  limitY = false;
  /** Resets the rotation only once, at the start. */
  once = false;

  override start(): void {
    if (this.once) this.reset();
  }

  override lateUpdate(): void {
    if (!this.once) this.reset();
  }

  reset(): void {
    const { node } = this;
    if (!this.limitY) {
      node.worldRotation = new Quat();
      return;
    }
    const { worldRotation } = node;
    const { x, y, z, w } = worldRotation;
    const turn = Math.atan2(2 * (w * y + x * z), 1 - 2 * (y * y + z * z));
    node.worldRotation = worldRotation.times(Quat.about(UP, -toDegrees(turn)));
  }
}

registerComponent("noRotation", noRotation);
