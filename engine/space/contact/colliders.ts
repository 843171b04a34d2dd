import { Box3, type Ray as NativeRay, Vector3 } from "three";
import { Vec3 } from "../../math";
import { Component } from "../../node";
import type { Shape } from "../shape/shape";
import { Mesh } from "../things/mesh";
import { meetShape } from "./meet-shape";

/** The base class of areas that rays can hit. They are active if the component is enabled and the node is active. */
export abstract class Collider extends Component {
  /** Returns the first point that the ray hits. Both are in the node's coordinates. Only used inside `engine/space`. */
  abstract meet(ray: NativeRay): Vector3 | null;
}

export class BoxCollider extends Collider {
  static override stored = ["size", "center"];

  size = new Vec3(1, 1, 1);
  center = new Vec3();

  meet(ray: NativeRay): Vector3 | null {
    const box = new Box3().setFromCenterAndSize(new Vector3().copy(this.center), new Vector3().copy(this.size));
    return ray.intersectBox(box, new Vector3());
  }
}

/** The triangles of a shape. They can be hit from both sides. */
export class MeshCollider extends Collider {
  static override stored = ["shape"];

  /** By default, the shape of the node's mesh. */
  shape: Shape | null = null;

  get surface(): Shape | null {
    return this.shape ?? this.getComponent(Mesh)?.shape ?? null;
  }

  meet(ray: NativeRay): Vector3 | null {
    const { surface } = this;
    return surface && meetShape(surface, ray);
  }
}
