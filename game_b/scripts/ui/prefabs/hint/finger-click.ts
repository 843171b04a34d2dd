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
   * The hand is below the finger. There it would hide the names of buttons at the lower edge of the screen, and in a list
   * it would be cut off by the edge or covered by the next row. Then it comes from above.
   */
  override lateUpdate(): void {
    const { node } = this;
    const { frame, row } = placeOf(node);
    const [foot, head] = [node.worldPosition.y - node.height, node.worldPosition.y + node.height];
    const isCovered =
      row && row !== row.parent!.children.at(-1) && foot < row.worldRect.y && head < frame.worldRect.yMax;
    node.scaleY = isCovered || foot < frame.worldRect.y ? -1 : 1;
  }
}

/** The list that contains the node, with the row, or the canvas. */
function placeOf(node: Node): { frame: Node; row?: Node } {
  const path = [node];
  for (;;) {
    const [frame, , row] = path;
    if (frame.getComponent(ScrollView)) return { frame, row };
    if (!frame.parent?.parent) return { frame };
    path.unshift(frame.parent);
  }
}
