import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import { ScrollView } from "#engine/widgets";
import { ComponentBase } from "../../../core";

/** An animated finger that shows where to tap. */
export class FingerClick extends ComponentBase<{ pos?: Point } | undefined> {
  override initView(): void {
    if (this.data?.pos) this.node.setPosition(this.data.pos.x, this.data.pos.y);
    this.lateUpdate();
  }

  /**
   * The hand is below the finger. At the lower edge of a list or of the screen it would be cut off, and hide the names of
   * buttons, so there it comes from above.
   */
  override lateUpdate(): void {
    const { node } = this;
    node.scaleY = node.worldPosition.y - node.height < frameAround(node).worldRect.y ? -1 : 1;
  }
}

/** The list that contains the node, or the canvas. */
function frameAround(node: Node): Node {
  const isFrame = node.getComponent(ScrollView) || !node.parent?.parent;
  return isFrame ? node : frameAround(node.parent!);
}
