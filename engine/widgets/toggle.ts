import { type Child, type Element, part } from "../layout";
import { Button, type ButtonOptions, button } from "./button";

/** A button that a tap turns on and off. Its child "mark" shows while it is on. Emits "toggle" with itself at a tap. */
export class Toggle extends Button {
  static override stored = [...Button.stored, "isChecked"];

  #isChecked = false;

  get isChecked(): boolean {
    return this.#isChecked;
  }

  set isChecked(isChecked: boolean) {
    this.#isChecked = isChecked;
    this.#showMark();
  }

  override onBuilt(): void {
    this.#showMark();
  }

  /** As if a finger had tapped it. Those who hear of the tap see the new state. */
  override click(): void {
    this.isChecked = !this.#isChecked;
    this.node.emit("toggle", this);
    super.click();
  }

  #showMark(): void {
    const mark = this.node.getChildByName("mark");
    if (mark) mark.active = this.#isChecked;
  }
}

export interface ToggleOptions extends ButtonOptions {
  isChecked?: boolean;
}

export function toggle(name: string, options: ToggleOptions = {}, children?: readonly Child[]): Element {
  const { transition, interactable, isChecked } = options;
  return button(name, options, children, part(Toggle, { transition, interactable, isChecked }));
}
