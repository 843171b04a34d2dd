import { Box3, type Ray as NativeRay, Vector3 } from "three";
import { Vec3 } from "../../math";
import { Component } from "../../node";
import type { Shape } from "../shape/shape";
import { Mesh } from "../things/mesh";
import { meetShape } from "./meet-shape";

/** What rays can hit. It follows its node synchronously, and counts while it is enabled and its node active. */
export abstract class Collider extends Component {
  /** The first point on a ray, both in the node's space. For the engine only. */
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

/** Its triangles are hit from both sides. */
export class MeshCollider extends Collider {
  static override stored = ["shape"];

  /** Without one, that of the node's mesh. */
  shape: Shape | null = null;

  get surface(): Shape | null {
    return this.shape ?? this.getComponent(Mesh)?.shape ?? null;
  }

  meet(ray: NativeRay): Vector3 | null {
    const { surface } = this;
    return surface && meetShape(surface, ray);
  }
}
