import { Color, type Point, type Point3, type Size, Vec3 } from "../math";
import { Component, type Node } from "../node";
import { device } from "./device/device";
import { drawScene, isOffscreenCanvas } from "./draw-scene";
import { screen } from "./screen";
import type { RenderTexture } from "./textures/render-texture";

export const ALL_LAYERS = ~0;

const running = new Set<Camera>();

/** Draws the running scene as seen from its node, straight on: into its target in each tick, or onto the screen. */
export class Camera extends Component {
  static override stored = ["halfHeight", "priority", "layers", "clear", "clearColor"];

  /** World units from the middle of the picture to its top; the width follows from the shape of what it draws into. */
  halfHeight = 667;
  /** Lower draws first. */
  priority = 0;
  /** It sees the looks of nodes whose layer has one of these bits. */
  layers = ALL_LAYERS;
  /** Flat pictures have no depth, so "depth" keeps as much as "none". */
  clear: "all" | "depth" | "none" = "all";
  /** Without one: the screen's background, and nothing in a texture. */
  clearColor: Color | null = null;
  target: RenderTexture | null = null;

  /** Those that are enabled on live nodes, in the order in which they draw. */
  static get running(): Camera[] {
    if (running.size === 0) return [];
    return [...running].sort((a, b) => a.priority - b.priority || a.lifecycle.serial - b.lifecycle.serial);
  }

  /** It has no target, and belongs to no canvas that is kept off the screen. */
  get facesScreen(): boolean {
    for (let node: Node | null = this.node; node; node = node.parent) if (isOffscreenCanvas(node)) return false;
    return this.target === null;
  }

  /** Draws synchronously, enabled or not. The loop calls it in each tick. */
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

  /** In pixels of what it draws into, from the lower left. */
  worldToScreen(point: Point3): Vec3 {
    const { width, height } = this.#pixels;
    const { x, y } = this.node.toLocal(point).times(height / (2 * this.halfHeight));
    return new Vec3(width / 2 + x, height / 2 + y);
  }

  /** The point lies in the camera's own plane. */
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
