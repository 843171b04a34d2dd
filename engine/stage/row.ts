import { StageLabel } from "./label";
import { Script } from "./script";

/**
 * Arranges its children side by side and centres them, again whenever a size changes. Their pivots must be in their
 * middles.
 */
export class Row extends Script {
  gap = 0;

  override onBuilt(): void {
    for (const child of this.owner.children) {
      if (child instanceof StageLabel) child.label.layOut();
      child.node.on("size-changed", this.#arrange, this);
    }
    this.#arrange();
  }

  #arrange(): void {
    const { children } = this.owner;
    let left = -children.reduce((total, { width }) => total + width + this.gap, -this.gap) / 2;
    for (const child of children) {
      child.x = left + child.width / 2;
      left += child.width + this.gap;
    }
  }
}
