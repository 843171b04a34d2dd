import type { Matrix4, Mesh as NativeMesh } from "three";
import type { Shape } from "../shape/shape";
import { exchange } from "../shared";
import type { Material } from "../surface/material";
import { Thing } from "./thing";

/** Draws a shape with a material. If one of them is missing, nothing is drawn. */
export abstract class Body extends Thing {
  static override stored = ["shape", "material", "castsShadow", "takesShadow", "order"];

  castsShadow = true;
  takesShadow = true;
  /** Greater values are drawn later. All opaque things are drawn before the transparent ones. */
  order = 0;

  #shape: Shape | null = null;
  #material: Material | null = null;

  get shape(): Shape | null {
    return this.#shape;
  }

  set shape(shape: Shape | null) {
    this.#shape = exchange(this.#shape, shape);
  }

  get material(): Material | null {
    return this.#material;
  }

  set material(material: Material | null) {
    this.#material = exchange(this.#material, material);
  }

  present(world: Matrix4): NativeMesh | null {
    return this.prepare(world);
  }

  /** Like `present`, but also if nothing of it is visible now. Only used inside `engine/space`. */
  prepare(world: Matrix4): NativeMesh | null {
    const { shape, material } = this;
    const native = shape && material && this.nativeFor(shape);
    if (!native) return null;
    native.matrixWorld = world;
    native.material = material.native;
    native.customDepthMaterial = material.nativeDepth;
    native.castShadow = this.castsShadow && !material.native.transparent;
    native.receiveShadow = this.takesShadow;
    native.renderOrder = this.order;
    return native;
  }

  override release(): void {
    super.release();
    this.shape = this.material = null;
  }

  protected abstract nativeFor(shape: Shape): NativeMesh;
}
