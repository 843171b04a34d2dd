import { GuestLook, screen } from "../../draw";
import { type Point, type Point3, type Rect, Vec2 } from "../../math";
import type { Ray } from "../contact/raycast";
import { Painter } from "./painter";
import type { Scene3D } from "./scene";

let painter: Painter | undefined;

/** Shows a 3D scene in its 2D node's rectangle. The scene is live while the node is, and is destroyed with it. */
export class SpaceView extends GuestLook {
  #scene: Scene3D | null = null;

  override draw = (viewport: Rect, handedOver: boolean): void => {
    if (handedOver) painter?.forgetState();
    if (!this.#scene?.isValid || viewport.width < 1 || viewport.height < 1) return;
    painter ??= sharingPainter();
    painter.draw(this.#scene, viewport, this.node);
  };

  override get isOpaque(): boolean {
    return this.#scene?.isValid === true && this.#scene.background !== null && this.#scene.camera !== null;
  }

  get scene(): Scene3D | null {
    return this.#scene;
  }

  /** The previous scene is paused, and isn't destroyed with the view any more. */
  set scene(scene: Scene3D | null) {
    if (scene === this.#scene) return;
    this.#run(false);
    this.#scene = scene;
    this.#run(this.isRunning);
  }

  override get shownTree(): Scene3D | null {
    return this.#scene;
  }

  /** `point` is in 2D world coordinates, like the location of a touch. Returns null if there is no camera. */
  rayThrough(point: Point, camera = this.#scene?.camera): Ray | null {
    const { x, y } = this.node.toLocal(point);
    const { localRect } = this.node;
    return camera?.rayThrough({ x: x - localRect.x, y: localRect.yMax - y }, this.node) ?? null;
  }

  /** Converts a point of the scene to 2D world coordinates. */
  project(point: Point3): Vec2 | null {
    const seen = this.#scene?.camera?.project(point, this.node);
    const { localRect } = this.node;
    return seen ? Vec2.from(this.node.toWorld({ x: localRect.x + seen.x, y: localRect.yMax - seen.y })) : null;
  }

  override onEnable(): void {
    this.#run(true);
  }

  override onDisable(): void {
    this.#run(false);
  }

  override release(): void {
    this.#scene?.destroy();
    super.release();
  }

  #run(running: boolean): void {
    if (this.#scene) this.#scene.running = running;
  }
}

function sharingPainter(): Painter {
  const made = new Painter({ canvas: screen.canvas, context: screen.gl });
  made.forgetState();
  // three.js has a listener of its own for the restored context, which changes the state after PixiJS has set it. This
  // sets it once more.
  screen.canvas.addEventListener("webglcontextrestored", () => screen.lend(() => {}));
  return made;
}
