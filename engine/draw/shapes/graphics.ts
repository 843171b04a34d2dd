import { Graphics as FlatGraphics, GraphicsContext } from "pixi.js";
import { Color } from "../../math";
import { Look } from "../look";

/**
 * Vector shapes in the node's own space, y up: lay a path, then `fill` or `stroke` it, or both.
 * What is drawn stays until `clear`. Its edges are smooth only on a screen with antialiasing.
 */
export class Graphics extends Look<FlatGraphics> {
  static override stored = ["fillColor", "strokeColor", "lineWidth"];

  fillColor = Color.WHITE;
  strokeColor = Color.BLACK;
  lineWidth = 1;

  // Only batches obey masks and grey.
  readonly #drawing = Object.assign(new GraphicsContext(), { batchMode: "batch" as const });

  clear(): this {
    this.#drawing.clear();
    return this;
  }

  moveTo(x: number, y: number): this {
    this.#drawing.moveTo(x, -y);
    return this;
  }

  lineTo(x: number, y: number): this {
    this.#drawing.lineTo(x, -y);
    return this;
  }

  close(): this {
    this.#drawing.closePath();
    return this;
  }

  /** From its lower left corner. */
  rect(x: number, y: number, width: number, height: number): this {
    this.#drawing.rect(x, -y - height, width, height);
    return this;
  }

  roundRect(x: number, y: number, width: number, height: number, radius: number): this {
    this.#drawing.roundRect(x, -y - height, width, height, radius);
    return this;
  }

  circle(x: number, y: number, radius: number): this {
    this.#drawing.circle(x, -y, radius);
    return this;
  }

  fill(color: Color | string = this.fillColor): this {
    this.#drawing.fill(paintOf(color));
    return this;
  }

  stroke(color: Color | string = this.strokeColor, width = this.lineWidth): this {
    this.#drawing.stroke({ ...paintOf(color), width, join: "round", cap: "round" });
    return this;
  }

  override release(): void {
    super.release();
    // Not destroyed: a dead node may still be drawn on.
    this.#drawing.clear().unload();
  }

  protected createView(): FlatGraphics {
    return new FlatGraphics(this.#drawing);
  }

  /** The view hears of the drawing's changes by itself. */
  protected redraw(): void {}
}

function paintOf(color: Color | string): { color: number; alpha: number } {
  const { rgb, a } = Color.from(color);
  return { color: rgb, alpha: a / 255 };
}
