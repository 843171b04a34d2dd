import { screen } from "../draw";
import { Component } from "../node";

/** Makes its node cover the whole visible area, also after this was resized. */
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
