import type { Texture } from "../textures/texture";
import type { Patch, Triangles } from "./patch";
import { PatchLook } from "./patch-look";

/**
 * Textured triangles, which are batched with sprites, even if their vertices move in each tick: change `mesh.positions`
 * or `mesh.uvs`, then call `invalidate`. Changing `indices` requires a new array and is slow. Positions are x, y, x, y
 * … relative to the node's anchor, with y up. `uvs` are between 0 and 1, from the texture's top left corner.
 */
export class MeshLook extends PatchLook {
  static override stored = ["texture", "color", "blend", "grey", "white"];

  #texture: Texture | null = null;
  #mesh: Triangles | null = null;

  /** If it is missing or destroyed, nothing is drawn. */
  get texture(): Texture | null {
    return this.#texture;
  }

  set texture(texture: Texture | null) {
    this.#texture = texture;
    this.invalidate();
  }

  get mesh(): Triangles | null {
    return this.#mesh;
  }

  set mesh(mesh: Triangles | null) {
    this.#mesh = mesh;
    this.invalidate();
  }

  protected override createView(): Patch {
    const view = super.createView();
    view.scale.y = -1;
    return view;
  }

  protected redraw(view: Patch): void {
    this.show(view, this.#texture?.isValid ? this.#texture : null, this.#mesh?.indices.length ? this.#mesh : null);
  }
}
