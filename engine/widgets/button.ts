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

  /** Whether the button shrinks while it is pressed. */
  transition: "scale" | "none" = "scale";
  pressedScale = 0.9;
  /** The node that shrinks. By default it is the button's own. */
  target: Node | null = null;

  readonly #press = new PressMotion(() => this.#showPress(), DOWN_SECONDS, BACK_SECONDS);
  #share = 1;
  #rest = { x: 1, y: 1 };
  #shown: { x: number; y: number } | null = null;

  /** Whether the finger that pressed the button is still on it. */
  get isPressed(): boolean {
    return this.#press.isDown;
  }

  override onDisable(): void {
    super.onDisable();
    this.#press.reset();
  }

  /** Does the same as a tap. */
  click(): void {
    this.node.emit("click", this);
  }

  // The touch area doesn't shrink with the button, so that a finger near the edge stays inside.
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
    // The game may also change the scale, for example to make the button pulse.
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

/** The pivot is in the middle by default, because the button is scaled. Its position is converted accordingly. */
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
