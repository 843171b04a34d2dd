import { screen } from "#engine/draw";
import type { Size } from "#engine/math";
import { Component } from "#engine/node";

/** Scales the design area to fit into the window, and extends it along the side where the window is longer. */
export class GUI extends Component {
  /** Runs before the canvas computes its size. */
  static override executionOrder = -1100;

  design: Size = { width: 750, height: 1334 };
  /** Whether the design's width was kept when the window was last fitted. */
  portrait = true;

  override onLoad(): void {
    screen.on("window-resized", this.resize, this);
    this.resize();
  }

  override onDestroy(): void {
    screen.offAll(this);
  }

  resize(): void {
    const { width, height } = this.design;
    const shape = screen.windowSize.width / screen.windowSize.height;
    this.portrait = shape <= width / height;
    if (this.portrait) screen.setDesignSize(width, width / shape);
    else screen.setDesignSize(height * shape, height);
  }
}
