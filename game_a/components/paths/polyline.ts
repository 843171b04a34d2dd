/*
 * Holds the editable points of a line and keeps a `LinearPath` in step with them. `addPoint` and
 * `removePoint` put a new array in place and then refill the same path object, so a reference from
 * `getPath` remains current.
 */
import { Graphics } from "#engine/draw";
import { type Point3, Vec3 } from "#engine/math";
import { Component, registerComponent } from "#engine/node";
import { vec2 } from "../../util/points";
import { LinearPath } from "./linear-path";

const FEWEST_POINTS = 2;

/** Creates a `LinearPath` through its points. Call `updatePath` after changing them. */
export class Polyline extends Component {
  static override stored = ["points", "enableEdit", "pointRadius"];

  points = [new Vec3(), new Vec3(100)];
  enableEdit = false;
  pointRadius = 8;
  graphics: Graphics | null = null;

  readonly path = new LinearPath();

  override start(): void {
    this.updatePath();
  }

  updatePath(): void {
    this.path.clear();
    for (const point of this.points) this.path.addPoint(vec2(point));
  }

  setupGraphics(): void {
    this.graphics = this.node.addComponent(Graphics);
  }

  addPoint(point: Point3): void {
    this.points = [...this.points, new Vec3().plus(point)];
    this.updatePath();
  }

  removePoint(index: number): void {
    // At least two points remain, as a line needs a start and an end. An index outside the array
    // is ignored.
    if (this.points.length <= FEWEST_POINTS || !(index in this.points)) return;
    this.points = this.points.filter((_, other) => other !== index);
    this.updatePath();
  }

  getPath(): LinearPath {
    return this.path;
  }
}

registerComponent("Polyline", Polyline);
