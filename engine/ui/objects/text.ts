import { Label, type TextStyle } from "../../draw";
import type { ElementOptions } from "../../layout";
import { Color } from "../../math";
import { UiObject } from "./object";

const VARIABLE = /\{(\w+)=([^{}]*)\}/g;

/** A plain or rich text. It can contain variables with default values: "{price=9999} gold". */
export class UiText extends UiObject {
  readonly label = this.node.addComponent(Label);

  #template = "";
  #variables: Record<string, string | number> = {};

  override configure(options: ElementOptions): void {
    super.configure(options);
    this.text = this.label.text;
  }

  /** The original text with its variables. */
  override get text(): string {
    return this.#template;
  }

  override set text(text: string) {
    this.#template = text;
    this.label.text = text.replace(VARIABLE, (_, name, fallback) => String(this.#variables[name] ?? fallback));
  }

  /** Updates the text immediately. The values are also used for later texts. */
  setVariables(values: Record<string, string | number>): void {
    this.#variables = { ...this.#variables, ...values };
    this.text = this.#template;
  }

  /** Replace it to change the size, for example: `text.style = { ...text.style, size: 44 }`. */
  get style(): TextStyle {
    return this.label.style;
  }

  set style(style: TextStyle) {
    this.label.style = style;
  }

  /** Null selects the fill of its style. */
  get color(): Color | null {
    return this.label.color;
  }

  set color(color: Color | string | null) {
    this.label.color = color === null ? null : Color.from(color);
  }
}
