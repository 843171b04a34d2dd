import type { Blend } from "../blend";
import { Look } from "../look";
import { Turn } from "../mirror/turn";
import type { ShaderProgram, Uniforms } from "./shader-program";

/** Draws the node's rectangle with a shader of the game, in one draw call. Its properties are read in each frame. */
export class ShaderLook extends Look<Turn> {
  static override stored = ["program", "uniforms", "blend", "margin"];

  program: ShaderProgram | null = null;
  uniforms: Uniforms = {};
  blend: Blend = "normal";
  /** The size of the additional area on each side of the node, for example for a shadow or a glow. */
  margin = 0;

  protected createView(): Turn {
    return new Turn((renderer, transform, alpha) => {
      const { program, uniforms, blend, margin } = this;
      const { x, y, width, height } = this.box;
      const box = { x: x - margin, y: y - margin, width: width + 2 * margin, height: height + 2 * margin };
      if (alpha > 0) program?.draw(renderer, { box, transform, alpha, blend }, uniforms);
    });
  }

  protected redraw(): void {}
}
