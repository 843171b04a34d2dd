import type { Sprite } from "#engine/draw";
import type { Point } from "#engine/math";
import { Component, type Node, scenes } from "#engine/node";
import { KeltoMask } from "./kelto-mask";

export enum KeltoToolType {
  CUTTER,
  GRINDER,
  CLOTH,
}

/** A draggable tool that paints into a mask. Emits "tool-apply" with itself and the point. */
export class KeltoTool extends Component {
  toolType = KeltoToolType.GRINDER;
  normalStateNode: Node | null = null;
  pressedStateNode: Node | null = null;
  brushSprite: Sprite | null = null;
  /** Whether the whole tool moves with the finger. */
  followTouch = true;
  /** Without `followTouch`: whether only its brush moves. */
  moveBrushOnly = false;

  #pressed = false;
  #mask: KeltoMask | null = null;

  get isPressed(): boolean {
    return this.#pressed;
  }

  /** Defaults to the first mask in the scene. */
  get targetMask(): KeltoMask | null {
    return this.#mask ?? scenes.current.getComponentInChildren(KeltoMask);
  }

  bindMask(mask: KeltoMask | null): void {
    this.#mask = mask;
  }

  override start(): void {
    this.#press(false);
  }

  /** Points are in world space. */
  pressBegin(point: Point): void {
    this.#press(true);
    this.drag(point);
  }

  drag(point: Point): void {
    if (!this.#pressed) return;
    if (this.followTouch) this.node.worldPosition = point;
    else if (this.moveBrushOnly && this.brushSprite) this.brushSprite.node.worldPosition = point;
    const mask = this.targetMask;
    if (mask) mask.paintAtWorld(point);
    else console.warn(`[KeltoTool:${this.node.name}] targetMask=null，无法涂抹`);
    this.node.emit("tool-apply", this, point);
  }

  pressEnd(): void {
    this.#press(false);
    this.targetMask?.finishStroke();
  }

  #press(pressed: boolean): void {
    this.#pressed = pressed;
    if (this.normalStateNode) this.normalStateNode.active = !pressed;
    if (this.pressedStateNode) this.pressedStateNode.active = pressed;
  }
}
