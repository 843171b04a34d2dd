import type { Texture } from "../textures/texture";
import type { Patch, Triangles } from "./patch";
import { PatchLook } from "./patch-look";

/**
 * Free textured triangles, drawn in one batch with the sprites around them, also when their corners move in every tick:
 * write into `mesh.positions` or `mesh.uvs`, then call `invalidate`. Other `indices` need another list, and are costly.
 * Positions are x, y, x, y … from the node's anchor with y up; `uvs` run from 0 to 1, from the texture's top left.
 */
export class MeshLook extends PatchLook {
  static override stored = ["texture", "color", "blend", "grey", "white"];

  #texture: Texture | null = null;
  #mesh: Triangles | null = null;

  /** Without one, or with a dead one, nothing is drawn. */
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
