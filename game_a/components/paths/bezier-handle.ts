import { type Point3, Vec3 } from "#engine/math";
import { Component, Node, registerComponent } from "#engine/node";

export enum HandleMode {
  Balanced = 0,
  Independent = 1,
}

const NEXT_CONTROL = "NextControl";
const CLICKABLE = 20;
/** Smaller movements of a control point are ignored. */
const TOLERANCE = 0.01;

/** A path node of a `BezierCurve`. Its first child is the incoming control point, its second the outgoing one. */
export class BezierHandle extends Component {
  static override stored = ["handleMode"];

  handleMode = HandleMode.Balanced;

  #prev: Node | null = null;
  #next: Node | null = null;
  #lastPrev = new Vec3();
  #lastNext = new Vec3();

  get mode(): string {
    return this.handleMode === HandleMode.Balanced ? "Balanced" : "Independent";
  }

  set mode(mode: string) {
    this.handleMode = mode === "Balanced" ? HandleMode.Balanced : HandleMode.Independent;
  }

  /** A single child is the incoming control point, unless its name says that it is the outgoing one. */
  updateControlPoints(): void {
    const [first = null, second = null] = this.node.children;
    const isNextAlone = !second && first?.name === NEXT_CONTROL;
    this.#prev = isNextAlone ? null : first;
    this.#next = isNextAlone ? first : second;
  }

  getControlPoints(): { prev: Node | null; next: Node | null } {
    this.updateControlPoints();
    return { prev: this.#prev, next: this.#next };
  }

  hasControlPoints(): boolean {
    const { prev, next } = this.getControlPoints();
    return Boolean(prev ?? next);
  }

  /** Creates the control points for which the stored path has offsets. */
  createControlPoints(prev?: Point3, next?: Point3): void {
    const add = (name: string, position: Point3) => {
      this.node.addChild(new Node(name)).position = position;
    };
    if (prev) add("PrevControl", prev);
    if (next) add(NEXT_CONTROL, next);
    this.updateControlPoints();
    this.updateLastPositions();
  }

  updateLastPositions(): void {
    if (this.#prev) this.#lastPrev = this.#prev.position;
    if (this.#next) this.#lastNext = this.#next.position;
  }

  /** If only one control point was moved, moves the other one to the opposite side. */
  balanceControlPoints(): void {
    const { prev, next } = this.getControlPoints();
    if (!prev || !next) return;
    const prevMoved = prev.position.distanceTo(this.#lastPrev) > TOLERANCE;
    const nextMoved = next.position.distanceTo(this.#lastNext) > TOLERANCE;
    if (prevMoved && !nextMoved) next.position = new Vec3().minus(prev.position);
    if (nextMoved && !prevMoved) prev.position = new Vec3().minus(next.position);
    this.updateLastPositions();
  }

  ensureClickableArea(): void {
    for (const node of [this.node, ...this.node.children])
      if (node.width === 0 && node.height === 0) Object.assign(node, { width: CLICKABLE, height: CLICKABLE });
  }
}

registerComponent("BezierHandle", BezierHandle);
