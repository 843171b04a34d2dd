import { covers, type Touch } from "../input";
import { type Child, type Element, type ElementOptions, element, part } from "../layout";
import { lerp, type Point } from "../math";
import type { Node } from "../node";
import { Control } from "./control";
import { PressMotion } from "./press-motion";

const [DOWN_SECONDS, BACK_SECONDS] = [0.1, 0.12];

/** Its node emits "click" with the button. */
export class Button extends Control {
  static override stored: readonly string[] = [...Control.stored, "transition", "pressedScale", "target"];

  /** How it answers the finger. */
  transition: "scale" | "none" = "scale";
  pressedScale = 0.9;
  /** What shrinks under the finger; unless set, its own node. */
  target: Node | null = null;

  readonly #press = new PressMotion(() => this.#showPress(), DOWN_SECONDS, BACK_SECONDS);
  #share = 1;
  #rest = { x: 1, y: 1 };
  #shown: { x: number; y: number } | null = null;

  /** The finger that holds it is on it. */
  get isPressed(): boolean {
    return this.#press.isDown;
  }

  override onDisable(): void {
    super.onDisable();
    this.#press.reset();
  }

  /** As if a finger had tapped it. */
  click(): void {
    this.node.emit("click", this);
  }

  // A finger near the edge is still on it while it is small.
  override covers({ x, y }: Point): boolean {
    const share = this.target && this.target !== this.node ? 1 : this.#share;
    return super.covers({ x: x * share, y: y * share });
  }

  protected override onHeld(): void {
    this.#press.isDown = true;
  }

  protected override onDragged({ location }: Touch): void {
    this.#press.isDown = covers(this.node, location);
  }

  protected override onLeft(isTap: boolean): void {
    this.#press.isDown = false;
    if (isTap) this.click();
  }

  #showPress(): void {
    const target = this.target ?? this.node;
    if (this.transition === "none") return;
    // The game may scale it meanwhile, for instance to let it pulse.
    const { scaleX: x, scaleY: y } = target;
    if (x !== this.#shown?.x || y !== this.#shown.y) this.#rest = { x, y };
    this.#share = lerp(1, this.pressedScale, this.#press.depth);
    target.setScale(this.#rest.x * this.#share, this.#rest.y * this.#share);
    this.#shown = this.#press.depth === 0 ? null : { x: target.scaleX, y: target.scaleY };
  }
}

export interface ButtonOptions extends ElementOptions {
  transition?: "scale" | "none";
  interactable?: boolean;
}

/** It scales about its middle, so without a pivot of its own its place is turned into that of its middle. */
export function button(
  name: string,
  options: ButtonOptions = {},
  children: readonly Child[] = [],
  kind = part(Button, { transition: options.transition, interactable: options.interactable }),
): Element {
  return element("button", name, aboutMiddle(options), children, [kind]);
}

function aboutMiddle(options: ButtonOptions): ButtonOptions {
  const { x = 0, y = 0, w = 0, h = 0, pivot, from } = options;
  if (pivot) return options;
  return { ...options, x: x + w / 2, y: from === "anchor" ? y - h / 2 : y + h / 2, pivot: [0.5, 0.5] };
}
