import { screen } from "../draw";
import { Rect } from "../math";
import { Component, type Follow, type Node } from "../node";

/**
 * Keeps its node at these distances from the edges of its parent or of the screen. Null ignores an edge. Two opposite
 * edges define the size of the node. Call `realign` after changing a distance.
 */
export class Alignment extends Component {
  static override executionOrder = -900;
  static override stored = ["left", "right", "top", "bottom", "middleX", "middleY", "to"];

  left: number | null = null;
  right: number | null = null;
  top: number | null = null;
  bottom: number | null = null;
  /** The distance of its middle from the middle of the parent, to the right and up. */
  middleX: number | null = null;
  middleY: number | null = null;
  to: "parent" | "screen" = "parent";

  #watched: Node | null = null;

  override onLoad(): void {
    this.realign();
  }

  override onEnable(): void {
    this.node.on("size-changed", this.realign, this);
    screen.on("resized", this.realign, this);
    this.realign();
  }

  override onDisable(): void {
    this.node.offAll(this);
    screen.offAll(this);
    this.#watch(null);
  }

  override lateUpdate(): void {
    if (this.node.parent !== this.#watched) this.realign();
  }

  /**
   * Called automatically when the size of the parent, the screen or the node has changed, or the node has a new parent.
   */
  realign(): void {
    const { node } = this;
    if (this.isRunning) this.#watch(node.parent);
    const around = this.#around;
    if (!around) return;
    const { x, width, anchorX, y, height, anchorY } = node;
    const across = held({ at: x, length: width, anchor: anchorX }, [around.x, around.xMax], {
      near: this.left,
      far: this.right,
      middle: this.middleX,
    });
    const upward = held({ at: y, length: height, anchor: anchorY }, [around.y, around.yMax], {
      near: this.bottom,
      far: this.top,
      middle: this.middleY,
    });
    node.setPosition(across.at, upward.at);
    node.setSize(across.length, upward.length);
  }

  get #around(): Rect | null {
    const { parent } = this.node;
    if (this.to === "parent" || !parent) return parent?.localRect ?? null;
    const { width, height } = screen.visibleSize;
    return Rect.around([parent.toLocal({ x: 0, y: 0 }), parent.toLocal({ x: width, y: height })]);
  }

  #watch(parent: Node | null): void {
    if (parent === this.#watched) return;
    this.#watched?.offAll(this);
    parent?.on("size-changed", this.realign, this);
    this.#watched = parent;
  }
}

/**
 * One dimension of a node in its parent's coordinates: the position of the anchor, and the part of the size before the
 * anchor.
 */
interface Extent {
  at: number;
  length: number;
  anchor: number;
}

interface Hold {
  near: number | null;
  far: number | null;
  middle: number | null;
}

/** If the parent's size is 0, its layout isn't complete yet, so nothing is changed. */
function held(extent: Extent, [low, high]: [low: number, high: number], { near, far, middle }: Hold): Extent {
  const { length, anchor } = extent;
  if (low === high) return extent;
  if (near !== null && far !== null) {
    const whole = Math.max(0, high - low - near - far);
    return { at: low + near + anchor * whole, length: whole, anchor };
  }
  if (near !== null) return { at: low + near + anchor * length, length, anchor };
  if (far !== null) return { at: high - far - (1 - anchor) * length, length, anchor };
  if (middle !== null) return { at: (low + high) / 2 + middle + (anchor - 0.5) * length, length, anchor };
  return extent;
}

/**
 * Returns the current distances from those edges that `follow` refers to. If there is no parent, a parent of the same
 * size is assumed.
 */
export function alignmentOf(node: Node, { x, y, w = 0, h = 0 }: Follow): Partial<Alignment> {
  const own = node.localRect;
  const around = node.parent?.localRect ?? new Rect(own.x + node.x, own.y + node.y, own.width, own.height);
  const [left, bottom] = [own.x + node.x - around.x, own.y + node.y - around.y];
  const [right, top] = [around.width - left - own.width, around.height - bottom - own.height];
  const sides: Partial<Alignment> = {};
  if (w || x === 0) sides.left = left;
  if (w || x === 1) sides.right = right;
  if (!w && x === 0.5) sides.middleX = (left - right) / 2;
  if (h || y === 0) sides.top = top;
  if (h || y === 1) sides.bottom = bottom;
  if (!h && y === 0.5) sides.middleY = (bottom - top) / 2;
  return sides;
}
