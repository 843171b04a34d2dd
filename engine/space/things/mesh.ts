import { Mesh as NativeMesh } from "three";
import type { Shape } from "../shape/shape";
import { Body } from "./body";

/** Draws a shape once. */
export class Mesh extends Body {
  #native?: NativeMesh;

  protected nativeFor({ geometry }: Shape): NativeMesh {
    this.#native ??= new NativeMesh(geometry, this.material!.native);
    this.#native.geometry = geometry;
    // If shaders move the corners, the bounds of the shape are wrong.
    this.#native.frustumCulled = !this.material!.nativeDepth && !this.material!.data.program;
    return this.#native;
  }
}
