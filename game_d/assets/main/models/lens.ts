import { Vec2 } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { Camera3D, holder } from "#engine/space";

/** Stage pixels to one unit at z = 0, so that the wood follows the finger exactly. */
export const PIXELS_PER_UNIT = 1000 / 3;

const BACK = 9.5;

/**
 * The camera stands above and aside but looks straight ahead, and the picture is shifted back:
 * tops and sides show, yet every front keeps its true outline. All its numbers can be tweened.
 */
export class ShiftLens extends Component {
  static override requires = [Camera3D];
  static override stored = ["middle", "beside", "aside", "above", "zoom"];

  /** The height in the picture's middle. */
  middle = 1.15;
  /** The x in the picture's middle. */
  beside = 0;
  aside = 1.9;
  above = 2.4;
  zoom = 1;
  /** It drifts this far from its framing, to follow something. */
  lean = { x: 0, y: 0 };
  /** Set it to shake the picture by so many units; it dies away. */
  jolt = 0;

  readonly #leaning = new Vec2();
  #shaken = 0;

  override lateUpdate(dt: number): void {
    const share = 1 - Math.exp(-10 * dt);
    this.#leaning.x += (this.lean.x - this.#leaning.x) * share;
    this.#leaning.y += (this.lean.y - this.#leaning.y) * share;
    this.jolt = this.jolt > 0.001 ? this.jolt * (1 - share) : 0;
    this.#shaken = this.jolt > 0 ? this.#shaken + dt : 0;
    this.aim();
  }

  aim(): void {
    const { node, middle, beside, aside, above, zoom, jolt } = this;
    const x = this.#leaning.x + 0.6 * jolt * Math.sin(this.#shaken * 47);
    const y = this.#leaning.y + jolt * Math.cos(this.#shaken * 62);
    node.setPosition(x + beside - aside, y + middle + above, -BACK);
    node.eulerY = 180;
    const lens = { focal: PIXELS_PER_UNIT * zoom * (1 + jolt) * BACK, shiftX: -aside / BACK, shiftY: -above / BACK };
    Object.assign(this.getComponent(Camera3D)!, lens, { near: 0.5, far: 30 });
  }
}

/** It looks along +z, so +x is on the player's left. */
export function camera(lens: Partial<ShiftLens> = {}): Node {
  const node = holder("camera", ShiftLens, lens);
  node.getComponent(ShiftLens)!.aim();
  return node;
}
