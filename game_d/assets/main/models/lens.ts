import { Component, type Node } from "#engine/node";
import { Camera3D, holder } from "#engine/space";

/** Stage pixels per unit at z = 0, which let the wood follow the finger exactly. */
export const PIXELS_PER_UNIT = 1000 / 3;

const BACK = 9.5;

/**
 * The camera is above and to the side of the scene but looks straight ahead, and the picture is shifted back (an
 * off-centre projection). This shows tops and sides, while front faces keep their undistorted outlines. All numbers can
 * be tweened.
 */
export class ShiftLens extends Component {
  static override requires = [Camera3D];
  static override stored = ["middle", "beside", "aside", "above", "zoom"];

  /** The y in the middle of the picture. */
  middle = 1.15;
  /** The x in the middle of the picture. */
  beside = 0;
  aside = 1.9;
  above = 2.4;
  zoom = 1;
  /** A temporary offset and a factor for the zoom, to follow something. */
  lean = { x: 0, y: 0, zoom: 1 };
  /** Set it to shake the picture by that many units; the shaking then fades out. */
  jolt = 0;

  readonly #leaning = { x: 0, y: 0, zoom: 1 };
  #shaken = 0;

  override lateUpdate(dt: number): void {
    const share = 1 - Math.exp(-10 * dt);
    for (const part of ["x", "y", "zoom"] as const)
      this.#leaning[part] += (this.lean[part] - this.#leaning[part]) * share;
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
    const lens = {
      focal: PIXELS_PER_UNIT * zoom * this.#leaning.zoom * (1 + jolt) * BACK,
      shiftX: -aside / BACK,
      shiftY: -above / BACK,
    };
    Object.assign(this.getComponent(Camera3D)!, lens, { near: 0.5, far: 30 });
  }
}

/** Looks along +z, so +x is to the player's left. */
export function camera(lens: Partial<ShiftLens> = {}): Node {
  const node = holder("camera", ShiftLens, lens);
  node.getComponent(ShiftLens)!.aim();
  return node;
}
