import { type Point, Vec3 } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { Fall, mesh, type Shape, shapes } from "#engine/space";
import { PEEL_SKIN } from "./shavings";

const ROWS = 180;
const MAX_LENGTH = 2.2;
const TURNS_PER_UNIT = 5.6;
const WIDTH = 0.098;
const FRONT = -0.2;

/** The long shaving that grows while wood is removed without interruption, as a reward for a calm stroke. */
export class Peel extends Component {
  #length = 0;
  /** 1 if it grows towards +x, -1 towards -x. */
  #side = 1;
  /** How far its end lags behind its start, simulated as a spring. */
  #sway = 0;
  #swaySpeed = 0;
  #shape!: Shape;

  static sprout(parent: Node, at: Point, side: number): Peel {
    const shape = shapes.sheet(1, ROWS, (column, row) => [column * 1e-4, row * 1e-6, 0]);
    const peel = mesh("peel", shape, PEEL_SKIN, {
      at: [at.x, at.y, FRONT],
      castsShadow: false,
      takesShadow: false,
    }).addComponent(Peel);
    peel.#shape = shape;
    peel.#side = side;
    parent.addChild(peel.node);
    return peel;
  }

  get length(): number {
    return this.#length;
  }

  get isFullGrown(): boolean {
    return this.#length >= MAX_LENGTH;
  }

  grow(by: number, root: Point): void {
    const { node } = this;
    this.#length += by;
    this.#swaySpeed += by * 9 - (root.y - node.y) * 3;
    node.setPosition(node.x + (root.x - node.x) * 0.15, node.y + (root.y - node.y) * 0.4);
  }

  /** Breaks off and falls out of the picture. */
  snap(): void {
    const velocity = new Vec3(this.#side * 0.35, 1.3, -0.7);
    this.node.addComponent(Fall, { velocity, spin: new Vec3(40, 0, -this.#side * 70), gravity: 6, seconds: 2 });
    this.#swaySpeed -= 2.5;
  }

  override lateUpdate(dt: number): void {
    const step = Math.min(dt, 1 / 30);
    this.#swaySpeed += (-70 * this.#sway - 5 * this.#swaySpeed) * step;
    this.#sway += this.#swaySpeed * step;
    this.#wind();
  }

  /** A helix around a curve that rises from the cut, bends over and hangs down. */
  #wind(): void {
    const [positions, normals] = [this.#shape.values("position"), this.#shape.values("normal")];
    const [side, length] = [this.#side, this.#length];
    let [x, y] = [0, 0];
    for (let row = 0; row <= ROWS; row++) {
      const way = (length * row) / ROWS;
      const heading = Math.max(-1.5, 0.85 - way * (0.55 + 0.7 * way)) + this.#sway * way;
      const [aheadX, aheadY] = [Math.cos(heading) * side, Math.sin(heading)];
      const angle = (way - length * 0.6) * TURNS_PER_UNIT * Math.PI * 2;
      const [outX, outY, outZ] = [-aheadY * Math.cos(angle), aheadX * Math.cos(angle), Math.sin(angle)];
      const radius = 0.115 * Math.min(1, 0.15 + way * 3.2, 0.45 + (length - way) * 2);
      const half = (WIDTH / 2) * Math.min(1, 0.3 + way * 8, 0.05 + (length - way) * 7);
      const z = -0.28 * Math.min(1, way * 4);
      for (const end of [-1, 1]) {
        const at = (row * 2 + (end + 1) / 2) * 3;
        positions[at] = x + outX * radius + aheadX * half * end;
        positions[at + 1] = y + outY * radius + aheadY * half * end;
        positions[at + 2] = z + outZ * radius;
        normals[at] = -outX;
        normals[at + 1] = -outY;
        normals[at + 2] = -outZ;
      }
      x += (aheadX * length) / ROWS;
      y += (aheadY * length) / ROWS;
    }
    this.#shape.changed("position", "normal");
  }
}
