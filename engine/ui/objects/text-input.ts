import { TextEditing } from "../../widgets";
import { assignGiven } from "../assign-given";
import type { TextInputOptions } from "../authoring/options";
import { UiEvent } from "../touch/event";
import { UiObject } from "./object";
import type { UiText } from "./text";

const PROMPT_ALPHA = 0.45;

/** A text that the player can edit after a click. Emits "changed" after each input. */
export class UiTextInput extends UiObject {
  prompt = "";
  maxLength = 200;
  multiline = false;

  readonly #editing = this.node.addComponent(TextEditing);
  #text = "";

  override configure(options: TextInputOptions): void {
    this.opaque = true;
    super.configure(options);
    const { prompt, maxLength, multiline } = options;
    assignGiven(this as UiTextInput, { prompt, maxLength, multiline });
    this.#show();
  }

  override get text(): string {
    return this.#text;
  }

  override set text(text: string) {
    this.#text = text;
    this.#show();
  }

  override hear(event: UiEvent): void {
    if (event.type === "click") this.#edit();
    super.hear(event);
  }

  get #words(): UiText {
    return this.children[0] as UiText;
  }

  #edit(): void {
    const { text, multiline, maxLength } = this;
    this.#editing.open(this.#words.label, {
      text,
      multiline,
      maxLength,
      onInput: (written) => {
        this.text = written;
        new UiEvent("changed", this).rise();
      },
      onClose: () => this.#show(),
    });
    this.#show();
  }

  #show(): void {
    const words = this.#words;
    words.label.text = this.#text || this.prompt;
    words.alpha = this.#text ? 1 : PROMPT_ALPHA;
    words.visible = !this.#editing.isOpen || !this.#text;
  }
}
