import type { Point } from "#engine/math";
import { ComponentBase } from "../../../core";

/** An animated finger that shows where to tap. */
export class FingerClick extends ComponentBase<{ pos?: Point } | undefined> {
  override initView(): void {
    if (this.data?.pos) this.node.setPosition(this.data.pos.x, this.data.pos.y);
  }

  /** Doesn't call the base class, which would clear a text that is being typed elsewhere. */
  override onDestroy(): void {}
}
