import { Color, type Size } from "../../math";
import type { Node } from "../../node";
import { device } from "../device/device";
import { bindSurface } from "../device/surface";
import { drawTree } from "../mirror/draw-tree";
import type { ShaderProgram, Uniforms } from "../shader/shader-program";
import { BlankTexture } from "./blank-texture";
import { readDevice } from "./read-back";

/**
 * A texture that can be drawn to and keeps its content, with premultiplied alpha. Use it in a normal `Frame`. The
 * content is lost with the WebGL context: see the screen's event "restored".
 */
export class RenderTexture extends BlankTexture {
  clear(color = Color.CLEAR): void {
    if (this.#renderer) bindSurface(this.#renderer, this.flat.source, color);
  }

  /**
   * Draws a tree over the current content immediately. It needn't be in the running scene, and all layers are drawn.
   * The origin of the root's parent is in the middle of the texture, with y up. `field` is the visible size in units.
   */
  draw(root: Node, field: Size = this): void {
    const shot = { surface: this.flat.source, pixels: this, field, layers: ~0 };
    if (this.#renderer && root.isValid) drawTree(this.#renderer, root, () => root.localMatrix, shot);
  }

  /** Replaces all pixels by the output of the program immediately. The program can't read from this texture. */
  shade(program: ShaderProgram, uniforms: Uniforms = {}): void {
    if (this.#renderer) program.fill(this.#renderer, this.flat.source, uniforms);
  }

  /**
   * Writes the RGBA pixels to an existing array, starting with the TOP row. This is faster than `readPixels` if it is
   * called often. Returns false if the texture can't be read.
   */
  readInto(bytes: Uint8Array): boolean {
    return this.isValid && readDevice(this.flat.source, bytes) !== null;
  }

  get #renderer() {
    return this.isValid ? device.renderer : null;
  }
}
