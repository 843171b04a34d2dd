import { type Child, type Element, part } from "../layout";
import { Button, type ButtonOptions, button } from "./button";

/**
 * A button that is switched on and off by taps. Its child "mark" is visible while it is on. Its node emits "toggle"
 * with the toggle after a tap.
 */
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

  /** Does the same as a tap. The state changes before the events are emitted. */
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
