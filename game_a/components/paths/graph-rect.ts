import { Graphics } from "#engine/draw";
import { Color } from "#engine/math";
import { Component, registerComponent } from "#engine/node";

/** Draws a filled rectangle with an outline, and sets the node's size. */
export class GraphRect extends Component {
  static override requires = [Graphics];
  static override stored = ["_width", "_height", "_fillColor", "_strokeColor", "_strokeWidth"];

  _width = 100;
  _height = 100;
  _fillColor = Color.WHITE;
  _strokeColor = Color.BLACK;
  _strokeWidth = 1;

  get width(): number {
    return this._width;
  }

  set width(width: number) {
    this._width = width;
    this.drawRect();
  }

  get height(): number {
    return this._height;
  }

  set height(height: number) {
    this._height = height;
    this.drawRect();
  }

  get color(): Color {
    return this._fillColor;
  }

  set color(color: Color) {
    this._fillColor = color;
    this.drawRect();
  }

  get strokeColor(): Color {
    return this._strokeColor;
  }

  set strokeColor(color: Color) {
    this._strokeColor = color;
    this.drawRect();
  }

  get strokeWidth(): number {
    return this._strokeWidth;
  }

  set strokeWidth(width: number) {
    this._strokeWidth = width;
    this.drawRect();
  }

  override onLoad(): void {
    this.drawRect();
  }

  drawRect(): void {
    const { node, _width: width, _height: height } = this;
    node.setSize(width, height);
    const graphics = node.addComponent(Graphics).clear();
    graphics.rect(-width * node.anchorX, -height * node.anchorY, width, height);
    graphics.fill(this._fillColor).stroke(this._strokeColor, this._strokeWidth);
  }
}

registerComponent("GraphRect", GraphRect);
