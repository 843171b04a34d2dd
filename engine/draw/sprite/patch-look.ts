import { Texture as FlatTexture } from "pixi.js";
import { Color } from "../../math";
import type { Blend } from "../blend";
import { Look } from "../look";
import type { Texture } from "../textures/texture";
import { fadeIn } from "./fade-in";
import { Patch, type Triangles } from "./patch";

/** The base class of sprites and meshes, with a tint, a blend mode, and a texture that may change or be destroyed. */
export abstract class PatchLook extends Look<Patch> {
  #color = Color.WHITE;
  #blend: Blend = "normal";
  #grey = false;
  #white = false;
  #watched: Texture | null = null;
  #presence = 1;

  /** Multiplied with the colours and the alpha of the picture. It doesn't affect children. */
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

  /** Draws only this look in grey. Use `Grey` to include the children. */
  get grey(): boolean {
    return this.#grey;
  }

  set grey(grey: boolean) {
    this.#grey = grey;
    this.invalidate();
  }

  /** Draws only this look as a white silhouette. */
  get white(): boolean {
    return this.#white;
  }

  set white(white: boolean) {
    this.#white = white;
    this.invalidate();
  }

  /** Between 0 and 1: how far a picture that arrived late has faded in. */
  get presence(): number {
    return this.#presence;
  }

  set presence(presence: number) {
    this.#presence = presence;
    if (this.view) this.#tint(this.view);
  }

  /** Call it when a picture has arrived late. If its place wasn't visible yet, nothing happens. */
  fadeIn(): void {
    if (this.view) fadeIn(this);
  }

  override release(): void {
    this.#watch(null);
    super.release();
  }

  protected createView(): Patch {
    return new Patch();
  }

  /** Called by `redraw`. Without a texture or a mesh, nothing is drawn. */
  protected show(view: Patch, texture: Texture | null, mesh: Triangles | null): void {
    view.show(texture?.flat ?? FlatTexture.EMPTY, texture && mesh);
    view.blendMode = this.#blend;
    view.wash = this.#white ? "white" : this.#grey ? "grey" : null;
    this.#tint(view);
    this.#watch(texture);
  }

  #tint(view: Patch): void {
    view.tint = this.#color.rgb;
    view.alpha = (this.#color.a / 255) * this.#presence;
  }

  #watch(texture: Texture | null): void {
    if (texture === this.#watched) return;
    this.#watched?.viewers.delete(this);
    texture?.addViewer(this);
    this.#watched = texture;
  }
}
