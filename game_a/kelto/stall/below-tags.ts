import { Component, Node } from "#engine/node";

const BELOW = -1;

/**
 * Draws the pictures of a slot below all its siblings, so that no carving hides the price tag of another. They move with
 * the slot as if they were inside it.
 */
export class BelowTags extends Component {
  readonly pictures = Object.assign(new Node("pictures"), { zIndex: BELOW });

  override onEnable(): void {
    this.pictures.opacity = 0;
    this.node.parent?.addChild(this.pictures);
  }

  override onDisable(): void {
    this.pictures.removeFromParent();
  }

  override onDestroy(): void {
    this.pictures.destroy();
  }

  override lateUpdate(): void {
    const { x, y, scaleX, scaleY, opacity } = this.node;
    const { pictures } = this;
    if (x !== pictures.x || y !== pictures.y) pictures.setPosition(x, y);
    if (scaleX !== pictures.scaleX || scaleY !== pictures.scaleY) pictures.setScale(scaleX, scaleY);
    if (opacity !== pictures.opacity) pictures.opacity = opacity;
  }

  /** Brings the slot with its pictures in front of all siblings, or its pictures back below them. */
  setRaised(isRaised: boolean): void {
    this.pictures.zIndex = isRaised ? 0 : BELOW;
    if (!isRaised) return;
    for (const part of [this.pictures, this.node]) this.node.parent?.addChild(part);
  }
}
