import { type Camera, type Matrix4, OrthographicCamera, PerspectiveCamera } from "three";
import { type Point, type Point3, type Size, toRadians, Vec2, Vec3 } from "../../math";
import { Component } from "../../node";
import type { Ray } from "../contact/raycast";
import { Pose } from "../pose";

/** Looks in the direction of its node's -z axis. Points of a view are in design pixels from its top left corner. */
export class Camera3D extends Component {
  static override stored = ["fov", "focal", "parallel", "shiftX", "shiftY", "near", "far"];

  /** The vertical angle of view, in degrees. */
  fov = 45;
  /**
   * Replaces `fov`: the size of one unit at distance 1, in pixels. A larger view then shows more, instead of everything
   * larger.
   */
  focal = 0;
  /** Turns off perspective: everything has the same size as at distance 1. */
  parallel = false;
  /** Shifts the view to the right and up without rotating the camera, in units at distance 1. */
  shiftX = 0;
  shiftY = 0;
  near = 0.1;
  far = 100;

  #native?: PerspectiveCamera | OrthographicCamera;
  /** The values for which the native camera was last updated. */
  #settings: number[] = [];

  rayThrough({ x, y }: Point, view: Size): Ray {
    const focal = this.#focalFor(view);
    const aside = new Vec3((x - view.width / 2) / focal + this.shiftX, (view.height / 2 - y) / focal + this.shiftY, 0);
    const ahead = new Vec3(0, 0, -1);
    const { worldMatrix } = this.node;
    return {
      origin: this.parallel ? worldMatrix.transformPoint(aside) : worldMatrix.position,
      direction: worldMatrix.transformDirection(this.parallel ? ahead : ahead.plus(aside)).normalized(),
    };
  }

  /** Converts a point from world coordinates to those of the view. */
  project(point: Point3, view: Size): Vec2 {
    const { x, y, z } = this.node.toLocal(point);
    const [focal, distance] = [this.#focalFor(view), this.parallel ? 1 : -z];
    return new Vec2(
      view.width / 2 + (x / distance - this.shiftX) * focal,
      view.height / 2 - (y / distance - this.shiftY) * focal,
    );
  }

  /** Only used inside `engine/space`. */
  present(view: Size): Camera {
    const { stamp, world } = Pose.of(this.node);
    const { fov, focal, parallel, shiftX, shiftY, near, far } = this;
    const settings = [stamp, view.width, view.height, fov, focal, Number(parallel), shiftX, shiftY, near, far];
    if (this.#native && settings.every((value, at) => value === this.#settings[at])) return this.#native;
    this.#settings = settings;
    return this.#aim(view, world);
  }

  #aim(view: Size, world: Matrix4): Camera {
    const { near, far, parallel, shiftX, shiftY } = this;
    const Kind = parallel ? OrthographicCamera : PerspectiveCamera;
    const native = this.#native instanceof Kind ? this.#native : new Kind();
    this.#native = native;
    native.near = near;
    native.far = far;
    native.matrixWorldAutoUpdate = false;
    const focal = this.#focalFor(view);
    const x = view.width / 2 / focal;
    const y = view.height / 2 / focal;
    const lens = native.projectionMatrix;
    if (parallel) lens.makeOrthographic(shiftX - x, shiftX + x, shiftY + y, shiftY - y, near, far);
    else
      lens.makePerspective(
        (shiftX - x) * near,
        (shiftX + x) * near,
        (shiftY + y) * near,
        (shiftY - y) * near,
        near,
        far,
      );
    native.matrixWorld = world;
    native.matrixWorldInverse.copy(native.matrixWorld).invert();
    return native;
  }

  #focalFor({ height }: Size): number {
    return this.focal || height / 2 / Math.tan(toRadians(this.fov) / 2);
  }
}
