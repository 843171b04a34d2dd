import { Texture } from "pixi.js";
import { Color } from "../../math";
import type { Blend } from "../blend";
import { Look } from "../look";
import { type Extent, extentOf } from "../mirror/extent";
import { Quads } from "../quads";
import { screen } from "../screen";
import { discPieces } from "./disc";

/** Fills the node's rectangle with one colour. Rounded corners are smooth on any screen. */
export class Shape extends Look<Quads> {
  static override stored = ["color", "radius", "blend"];

  #color = Color.WHITE;
  #radius = 0;
  #blend: Blend = "normal";

  get color(): Color {
    return this.#color;
  }

  set color(color: Color) {
    this.#color = color;
    this.invalidate();
  }

  /**
   * The radius of the corners. It is limited to half of the shorter side, so `Infinity` results in a pill or a circle.
   */
  get radius(): number {
    return this.#radius;
  }

  set radius(radius: number) {
    this.#radius = radius;
    this.invalidate();
  }

  get blend(): Blend {
    return this.#blend;
  }

  set blend(blend: Blend) {
    this.#blend = blend;
    this.invalidate();
  }

  override get isOpaque(): boolean {
    return this.#blend === "normal" && this.#radius === 0 && this.#color.a === 255;
  }

  override get reach(): Extent {
    return extentOf(this.node);
  }

  protected createView(): Quads {
    return new Quads();
  }

  protected redraw(view: Quads): void {
    view.blendMode = this.#blend;
    const { x, y, width, height } = this.box;
    const radius = Math.min(this.#radius, width / 2, height / 2);
    const add = (texture: Texture) => view.add(texture, this.#color.rgb, this.#color.a / 255);
    view.refill(() => {
      if (radius < 0) return;
      if (radius === 0) return add(Texture.WHITE).place(x, y, width, height);
      const xs = [x, x + radius, x + width - radius, x + width];
      const ys = [y, y + radius, y + height - radius, y + height];
      discPieces(radius * screen.density).forEach((piece, index) => {
        const [column, row] = [index % 3, Math.floor(index / 3)];
        add(piece).place(xs[column], ys[row], xs[column + 1] - xs[column], ys[row + 1] - ys[row]);
      });
    });
  }
}
