import { screen } from "../draw";
import { Component } from "../node";

/** Keeps its node over the whole visible area. */
export class FullScreen extends Component {
  static override executionOrder = -900;

  override onEnable(): void {
    screen.on("resized", this.align, this);
    this.align();
  }

  override onDisable(): void {
    screen.offAll(this);
  }

  align(): void {
    const { node } = this;
    const { width, height } = screen.visibleSize;
    node.setSize(width, height);
    node.worldPosition = { x: width * node.anchorX, y: height * node.anchorY };
  }
}
