/*
 * Finds the nearest point where a ray meets the triangles of an indexed shape, with ray and result
 * in the shape's own coordinates. The index list is cut into runs with one bounding box each, and
 * only the triangles of runs whose box the ray meets are tested. The boxes are kept per shape
 * until the version of its position attribute changes.
 */
import { Box3, type BufferAttribute, type Ray, Vector3 } from "three";
import type { Shape } from "../shape/shape";

/**
 * The number of indices that share a bounding box. Neighbours in the list are mostly close to each other, so a ray
 * misses most boxes.
 */
const RUN = 48 * 3;

/**
 * Weak keys let a shape be collected together with its boxes.
 */
const known = new WeakMap<Shape, { version: number; boxes: Box3[] }>();
const [a, b, c, point] = [new Vector3(), new Vector3(), new Vector3(), new Vector3()];

export function meetShape(shape: Shape, ray: Ray): Vector3 | null {
  const { indices } = shape;
  const { position } = shape.geometry.attributes;
  let nearest: Vector3 | null = null;
  for (const [run, box] of boxesOf(shape).entries()) {
    if (!ray.intersectsBox(box)) continue;
    for (let first = run * RUN; first < Math.min(indices.length, (run + 1) * RUN); first += 3) {
      a.fromBufferAttribute(position, indices[first]);
      b.fromBufferAttribute(position, indices[first + 1]);
      c.fromBufferAttribute(position, indices[first + 2]);
      // `false` turns off backface culling, so triangles are hit from both sides.
      if (!ray.intersectTriangle(a, b, c, false, point)) continue;
      // The clone is needed because the next triangle overwrites `point`.
      if (!nearest || point.distanceTo(ray.origin) < nearest.distanceTo(ray.origin)) nearest = point.clone();
    }
  }
  return nearest;
}

function boxesOf(shape: Shape): Box3[] {
  const position = shape.geometry.attributes.position as BufferAttribute;
  if (known.get(shape)?.version === position.version) return known.get(shape)!.boxes;
  const { indices } = shape;
  // The last run may be shorter: 300 indices give three boxes, the last for 12 indices.
  const boxes = Array.from({ length: Math.ceil(indices.length / RUN) }, () => new Box3());
  for (let at = 0; at < indices.length; at++)
    boxes[Math.floor(at / RUN)].expandByPoint(point.fromBufferAttribute(position, indices[at]));
  // A flat run has a box without thickness, which a ray could miss through rounding.
  for (const box of boxes) box.expandByScalar(1e-7);
  known.set(shape, { version: position.version, boxes });
  return boxes;
}
