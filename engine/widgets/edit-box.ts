import { Label, type TextAlign, type TextStyle } from "../draw";
import { type Child, type Element, type ElementOptions, element, part, text } from "../layout";
import { Control } from "./control";
import { TextEditing } from "./text-editing";

const PROMPT_OPACITY = 115;

/**
 * A text field, whose text is shown by the child "words". Its node emits "text-changed" after each input, and
 * "editing-ended" when the keyboard is closed, both with the edit box.
 */
export class EditBox extends Control {
  static override requires = [...Control.requires, TextEditing];
  static override stored = [...Control.stored, "text", "prompt", "maxLength", "multiline"];

  /** Shown if the text is empty. */
  prompt = "";
  maxLength = 200;
  multiline = false;

  readonly #editing = this.node.getComponent(TextEditing)!;
  #text = "";

  get text(): string {
    return this.#text;
  }

  set text(text: string) {
    this.#text = text;
    this.#show();
  }

  override onBuilt(): void {
    this.#show();
  }

  protected override onLeft(isTap: boolean): void {
    const label = this.#label;
    if (!isTap || !label) return;
    this.#editing.open(label, {
      text: this.#text,
      multiline: this.multiline,
      maxLength: this.maxLength,
      onInput: (written) => {
        this.text = written;
        this.node.emit("text-changed", this);
      },
      onClose: () => {
        this.#show();
        this.node.emit("editing-ended", this);
      },
    });
    this.#show();
  }

  get #label(): Label | null {
    return this.node.getChildByName("words")?.getComponent(Label) ?? null;
  }

  #show(): void {
    const label = this.#label;
    if (!label) return;
    label.text = this.#text || this.prompt;
    label.node.opacity = this.#text ? 255 : PROMPT_OPACITY;
    label.node.visible = !this.#editing.isOpen || !this.#text;
  }
}

export interface EditBoxOptions extends ElementOptions {
  w: number;
  h: number;
  text?: string;
  prompt?: string;
  maxLength?: number;
  multiline?: boolean;
  align?: TextAlign;
  /** The space between the edge of the box and its text. */
  margin?: number;
}

/** `children` are drawn behind the text. */
export function editBox(
  name: string,
  style: TextStyle,
  options: EditBoxOptions,
  children: readonly Child[] = [],
): Element {
  const { w, h, text: written, prompt, maxLength, multiline, align = "left", margin = 20 } = options;
  const room = { x: margin, y: margin / 2, w: w - 2 * margin, h: h - margin };
  const words = text("words", "", style, { ...room, align, verticalAlign: multiline ? "top" : "middle" });
  const box = part(EditBox, { text: written, prompt, maxLength, multiline });
  return element("edit-box", name, options, [...children, words], [box]);
}
