import { Container, Texture } from "pixi.js";
import { Color } from "../../math";
import { Look } from "../look";
import { Patch } from "../sprite/patch";
import type { Mesh } from "../sprite/sprite-mesh";
import { filled, type Path, roundedBox, stroked } from "./path";

/**
 * Vector graphics in the node's local coordinates, with y up. Define a path, then call `fill`, `stroke` or both.
 * Drawings remain until `clear`. Edges are only smooth if the screen uses antialiasing.
 */
export class Graphics extends Look {
  static override stored = ["fillColor", "strokeColor", "lineWidth"];

  fillColor = Color.WHITE;
  strokeColor = Color.BLACK;
  lineWidth = 1;

  #paths: Path[] = [];
  /** Whether the next path replaces the current ones. */
  #arePainted = false;
  #coats: { mesh: Mesh; color: Color }[] = [];

  clear(): this {
    this.#paths = [];
    this.#coats = [];
    this.invalidate();
    return this;
  }

  moveTo(x: number, y: number): this {
    return this.#lay({ points: [x, -y], closed: false });
  }

  lineTo(x: number, y: number): this {
    const last = this.#paths.at(-1);
    if (last && !last.closed && !this.#arePainted) last.points.push(x, -y);
    else this.#lay({ points: [...(last?.points.slice(-2) ?? [0, 0]), x, -y], closed: false });
    return this;
  }

  close(): this {
    const last = this.#paths.at(-1);
    if (last) last.closed = true;
    return this;
  }

  /** `x` and `y` are the lower left corner. */
  rect(x: number, y: number, width: number, height: number): this {
    return this.roundRect(x, y, width, height, 0);
  }

  roundRect(x: number, y: number, width: number, height: number, radius: number): this {
    return this.#lay(roundedBox(x, -y - height, width, height, radius));
  }

  circle(x: number, y: number, radius: number): this {
    return this.roundRect(x - radius, y - radius, 2 * radius, 2 * radius, radius);
  }

  fill(color: Color | string = this.fillColor): this {
    return this.#paint(color, filled);
  }

  stroke(color: Color | string = this.strokeColor, width = this.lineWidth): this {
    return this.#paint(color, (path) => stroked(path, width));
  }

  protected createView(): Container {
    return new Container();
  }

  // PixiJS's own graphics aren't used, because they would add 60 kB to the first download of a game.
  protected redraw(view: Container): void {
    for (const old of view.removeChildren()) old.destroy();
    for (const { mesh, color } of this.#coats)
      view.addChild(Object.assign(new Patch(), { tint: color.rgb, alpha: color.a / 255 })).show(Texture.WHITE, mesh);
  }

  #lay(path: Path): this {
    this.#paths = this.#arePainted ? [path] : [...this.#paths, path];
    this.#arePainted = false;
    return this;
  }

  #paint(color: Color | string, meshOf: (path: Path) => Mesh): this {
    for (const mesh of this.#paths.map(meshOf))
      if (mesh.indices.length > 0) this.#coats.push({ mesh, color: Color.from(color) });
    this.#arePainted = true;
    this.invalidate();
    return this;
  }
}
