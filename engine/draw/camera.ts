import { Color, type Point, type Point3, type Size, Vec3 } from "../math";
import { Component, type Node } from "../node";
import { device } from "./device/device";
import { drawScene, isOffscreenCanvas } from "./draw-scene";
import { screen } from "./screen";
import type { RenderTexture } from "./textures/render-texture";

export const ALL_LAYERS = ~0;

const running = new Set<Camera>();

/**
 * Draws the running scene in each tick, to its target or to the screen. The camera's node is in the middle of the
 * picture.
 */
export class Camera extends Component {
  static override stored = ["halfHeight", "priority", "layers", "clear", "clearColor"];

  /** The height from the middle to the top, in world units. The width depends on the proportions of the target. */
  halfHeight = 667;
  /** Cameras with a lower priority are drawn first. */
  priority = 0;
  /** A bit mask. The camera draws nodes whose layer contains one of these bits. */
  layers = ALL_LAYERS;
  /** Since 2D has no depth, "depth" does the same as "none". */
  clear: "all" | "depth" | "none" = "all";
  /** By default, the background colour of the screen, or transparent for a texture. */
  clearColor: Color | null = null;
  target: RenderTexture | null = null;

  /** The enabled cameras of the running scene, in drawing order. */
  static get running(): Camera[] {
    if (running.size === 0) return [];
    return [...running].sort((a, b) => a.priority - b.priority || a.lifecycle.serial - b.lifecycle.serial);
  }

  /** Whether it draws to the screen: it has no target, and isn't in a canvas with `fitsScreen` off. */
  get facesScreen(): boolean {
    for (let node: Node | null = this.node; node; node = node.parent) if (isOffscreenCanvas(node)) return false;
    return this.target === null;
  }

  /** Draws immediately, even if the camera is disabled. The loop calls it in each tick. */
  render(): void {
    const { renderer } = device;
    const { target, halfHeight, layers } = this;
    if (!renderer || !(target?.isValid ?? this.facesScreen)) return;
    const surface = target?.flat.source ?? "screen";
    const clearTo = this.clear === "all" ? (this.clearColor ?? (target ? Color.CLEAR : screen.background)) : undefined;
    const shape = target ?? screen.visibleSize;
    const field = { width: (2 * halfHeight * shape.width) / shape.height, height: 2 * halfHeight };
    drawScene(renderer, this.node.worldMatrix, { surface, pixels: this.#pixels, field, layers }, clearTo);
  }

  /** Returns pixels of the target, from its lower left corner. */
  worldToScreen(point: Point3): Vec3 {
    const { width, height } = this.#pixels;
    const { x, y } = this.node.toLocal(point).times(height / (2 * this.halfHeight));
    return new Vec3(width / 2 + x, height / 2 + y);
  }

  /** The result is in the plane of the camera. */
  screenToWorld({ x, y }: Point): Vec3 {
    const { width, height } = this.#pixels;
    return this.node.toWorld(new Vec3(x - width / 2, y - height / 2).times((2 * this.halfHeight) / height));
  }

  override onEnable(): void {
    running.add(this);
  }

  override onDisable(): void {
    running.delete(this);
  }

  get #pixels(): Size {
    return this.target ?? screen.viewport;
  }
}
