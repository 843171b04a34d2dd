import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import { ScrollView } from "#engine/widgets";
import { ComponentBase } from "../../../core";

/** An animated finger that shows where to tap. */
export class FingerClick extends ComponentBase<{ pos?: Point } | undefined> {
  override initView(): void {
    if (this.data?.pos) this.node.setPosition(this.data.pos.x, this.data.pos.y);
    // The hand is below the finger. At the lower edge of a list it would be cut off, so there it comes from above.
    const list = listAround(this.node);
    if (list && this.node.worldPosition.y - this.node.height < list.worldRect.y) this.node.scaleY = -1;
  }

  /** Doesn't call the base class, which would clear a text that is being typed elsewhere. */
  override onDestroy(): void {}
}

function listAround(node: Node): Node | null {
  return node.getComponent(ScrollView) ? node : node.parent && listAround(node.parent);
}
