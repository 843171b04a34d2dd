import {
  BufferAttribute,
  BufferGeometry,
  DynamicDrawUsage,
  InterleavedBuffer,
  InterleavedBufferAttribute,
  Sphere,
} from "three";
import { Shape } from "./shape";

/** The number of values per corner: x, y, z, u and v. */
const STRIDE = 5;

/**
 * Triangles that can be changed in every frame: write to `corners` and `list`, then call `upload`. They have no
 * normals, so lit materials look faceted. They are always drawn, even if the camera looks elsewhere.
 */
export class LiveShape extends Shape {
  readonly corners: Float32Array;
  /** The indices of three corners per triangle. The index 65535 can't be used. */
  readonly list: Uint16Array;

  constructor(cornerCount: number, triangleCount: number) {
    const corners = new Float32Array(STRIDE * cornerCount);
    const list = new Uint16Array(3 * triangleCount);
    const buffer = new InterleavedBuffer(corners, STRIDE).setUsage(DynamicDrawUsage);
    const geometry = new BufferGeometry()
      .setAttribute("position", new InterleavedBufferAttribute(buffer, 3, 0))
      .setAttribute("uv", new InterleavedBufferAttribute(buffer, 2, 3))
      .setIndex(new BufferAttribute(list, 1).setUsage(DynamicDrawUsage));
    super(geometry);
    this.corners = corners;
    this.list = list;
    this.geometry.boundingSphere = new Sphere(undefined, Infinity);
  }

  upload(): void {
    const { attributes, index } = this.geometry;
    (attributes.position as InterleavedBufferAttribute).data.needsUpdate = true;
    index!.needsUpdate = true;
  }
}
