import { screen } from "#engine/draw";
import type { Size } from "#engine/math";
import { Component } from "#engine/node";

/** Keeps the whole design area in the window; it grows in the direction where the window has room to spare. */
export class GUI extends Component {
  /** Before the canvas lays itself over the visible area. */
  static override executionOrder = -1100;

  design: Size = { width: 750, height: 1334 };
  /** Whether the last fit kept the design's width. */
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
