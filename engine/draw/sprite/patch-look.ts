import { Texture as FlatTexture } from "pixi.js";
import { Color } from "../../math";
import type { Blend } from "../blend";
import { Look } from "../look";
import type { Texture } from "../textures/texture";
import { Patch, type Triangles } from "./patch";

/** What sprites and free meshes share: a tint, a blend mode, and a texture that may change or die. */
export abstract class PatchLook extends Look<Patch> {
  #color = Color.WHITE;
  #blend: Blend = "normal";
  #grey = false;
  #white = false;
  #watched: Texture | null = null;

  /** Multiplied in, alpha too. Children don't inherit it. */
  get color(): Color {
    return this.#color;
  }

  set color(color: Color) {
    this.#color = color;
    if (this.view) this.#tint(this.view);
  }

  get blend(): Blend {
    return this.#blend;
  }

  set blend(blend: Blend) {
    this.#blend = blend;
    this.invalidate();
  }

  /** Takes the colour out of this look alone; `Grey` does so for a node and all below it. */
  get grey(): boolean {
    return this.#grey;
  }

  set grey(grey: boolean) {
    this.#grey = grey;
    this.invalidate();
  }

  /** Draws this look alone as a white silhouette; `White` does so for a node and all below it. */
  get white(): boolean {
    return this.#white;
  }

  set white(white: boolean) {
    this.#white = white;
    this.invalidate();
  }

  override release(): void {
    this.#watch(null);
    super.release();
  }

  protected createView(): Patch {
    return new Patch();
  }

  /** For `redraw`. Without a texture or a mesh it shows nothing. */
  protected show(view: Patch, texture: Texture | null, mesh: Triangles | null): void {
    view.show(texture?.flat ?? FlatTexture.EMPTY, texture && mesh);
    view.blendMode = this.#blend;
    view.wash = this.#white ? "white" : this.#grey ? "grey" : null;
    this.#tint(view);
    this.#watch(texture);
  }

  #tint(view: Patch): void {
    view.tint = this.#color.rgb;
    view.alpha = this.#color.a / 255;
  }

  #watch(texture: Texture | null): void {
    if (texture === this.#watched) return;
    this.#watched?.viewers.delete(this);
    texture?.addViewer(this);
    this.#watched = texture;
  }
}
