import { Color, type Size } from "../../math";
import type { Node } from "../../node";
import { device } from "../device/device";
import { bindSurface } from "../device/surface";
import { drawTree } from "../mirror/draw-tree";
import type { ShaderProgram, Uniforms } from "../shader/shader-program";
import { BlankTexture } from "./blank-texture";
import { readDevice } from "./read-back";

/**
 * A texture that is drawn into and keeps what it got: exact bytes, colours with their alpha multiplied in.
 * A plain frame over it shows the picture upright. It is empty after a lost context: see the screen's "restored".
 */
export class RenderTexture extends BlankTexture {
  clear(color = Color.CLEAR): void {
    if (this.#renderer) bindSurface(this.#renderer, this.flat.source, color);
  }

  /**
   * Draws a tree over what is there, synchronously; it needn't be live, and layers don't count.
   * The origin of the root's parent lies in the middle, y up; `field` is how many units the texture spans.
   */
  draw(root: Node, field: Size = this): void {
    const shot = { surface: this.flat.source, pixels: this, field, layers: ~0 };
    if (this.#renderer && root.isValid) drawTree(this.#renderer, root, () => root.localMatrix, shot);
  }

  /** Replaces every pixel by what the program returns, synchronously. It can't read from itself. */
  shade(program: ShaderProgram, uniforms: Uniforms = {}): void {
    if (this.#renderer) program.fill(this.#renderer, this.flat.source, uniforms);
  }

  /** RGBA, the TOP row first, into bytes that the caller uses again: for what is read often. False if it can't be read. */
  readInto(bytes: Uint8Array): boolean {
    return this.isValid && readDevice(this.flat.source, bytes) !== null;
  }

  get #renderer() {
    return this.isValid ? device.renderer : null;
  }
}
