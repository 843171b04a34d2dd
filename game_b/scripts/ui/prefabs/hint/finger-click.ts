import type { Point } from "#engine/math";
import { ComponentBase } from "../../../core";

/** A finger that shows where to tap. */
export class FingerClick extends ComponentBase<{ pos?: Point } | undefined> {
  override initView(): void {
    if (this.data?.pos) this.node.setPosition(this.data.pos.x, this.data.pos.y);
  }

  /** Hints go while somebody speaks, and must not end the line. */
  override onDestroy(): void {}
}
