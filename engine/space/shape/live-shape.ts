import {
  BufferAttribute,
  BufferGeometry,
  DynamicDrawUsage,
  InterleavedBuffer,
  InterleavedBufferAttribute,
  Sphere,
} from "three";
import { Shape } from "./shape";

/** Numbers of a corner: x, y, z, u and v. */
const STRIDE = 5;

/**
 * Triangles that code writes by hand, as often as in every frame: into `corners` and `list`, and then calls `upload`.
 * They have no normals, so a lit material shows flat facets, and they are drawn wherever the camera looks.
 */
export class LiveShape extends Shape {
  readonly corners: Float32Array;
  /** Three corners for each triangle. The last 16-bit number, 65535, names none. */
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
