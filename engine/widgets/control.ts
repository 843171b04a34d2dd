import { capturing, covers, type Touch, TouchArea } from "../input";
import type { Point } from "../math";
import { Component, type ComponentClass, type Node } from "../node";
import { isNear } from "./finger-size";

/** The base class of all controls that can be pressed. Touch events of a control don't bubble to its ancestors. */
export abstract class Control extends Component {
  static override requires: readonly ComponentClass[] = [TouchArea];
  static override stored: readonly string[] = ["interactable"];

  #interactable = true;
  #finger: number | null = null;

  /** If it is false, touch events bubble to the ancestors. */
  get interactable(): boolean {
    return this.#interactable;
  }

  set interactable(interactable: boolean) {
    this.#interactable = interactable;
    if (!interactable) this.#drop();
  }

  get isHeld(): boolean {
    return this.#finger !== null;
  }

  override onEnable(): void {
    const { node } = this;
    node.getComponent(TouchArea)!.contains ??= isOnControl;
    // These listeners are called before others of the node, which therefore see the updated state.
    node.on(capturing("touch-start"), this.#onStart, this);
    node.on(capturing("touch-move"), this.#onMove, this);
    node.on(capturing("touch-end"), this.#onLift, this);
    node.on(capturing("touch-cancel"), this.#onLift, this);
  }

  override onDisable(): void {
    this.node.offAll(this);
    this.#drop();
  }

  /** Whether a point in local coordinates is inside the touch area. */
  covers(local: Point): boolean {
    return isNear(this.node.localRect, local);
  }

  protected onHeld?(touch: Touch): void;
  protected onDragged?(touch: Touch): void;
  /** `isTap` is false if the finger was lifted elsewhere or the touch was cancelled. */
  protected onLeft?(isTap: boolean): void;

  #onStart(touch: Touch): void {
    if (usableControlAt(touch.target) !== this) return;
    touch.keep();
    this.#finger = touch.id;
    this.onHeld?.(touch);
  }

  #onMove(touch: Touch): void {
    if (touch.id !== this.#finger) return;
    touch.keep();
    this.onDragged?.(touch);
  }

  #onLift(touch: Touch): void {
    if (touch.id !== this.#finger) return;
    touch.keep();
    this.#finger = null;
    this.onLeft?.(touch.lifted && covers(this.node, touch.location));
  }

  #drop(): void {
    if (this.#finger === null) return;
    this.#finger = null;
    this.onLeft?.(false);
  }
}

/**
 * A clone of the node gets the same function. Therefore it looks for the control of the node that it is called with.
 */
function isOnControl(local: Point, node: Node): boolean {
  return node.getComponent(Control)?.covers(local) ?? node.localRect.contains(local);
}

function usableControlAt(node: Node | null): Control | null {
  if (!node) return null;
  const control = node.getComponent(Control);
  return control?.isRunning && control.interactable ? control : usableControlAt(node.parent);
}
