import { screen } from "../../draw";
import { Rect } from "../../math";
import { Component } from "../../node";
import { openTextField } from "../../page";
import { assignGiven } from "../assign-given";
import type { TextInputOptions } from "../authoring/options";
import { UiEvent } from "../touch/event";
import { UiObject } from "./object";
import type { UiText } from "./text";

const PROMPT_ALPHA = 0.45;

/** Takes the page's field away when the input leaves the stage. */
class Editing extends Component {
  close: (() => void) | null = null;

  override onDisable(): void {
    this.close?.();
  }
}

/** A text that the player writes after a click. Emits "changed" at each letter. */
export class UiTextInput extends UiObject {
  prompt = "";
  maxLength = 200;
  multiline = false;

  readonly #editing = this.node.addComponent(Editing);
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
    if (event.type === "click" && screen.isOpen && !this.#editing.close) this.#edit();
    super.hear(event);
  }

  get #words(): UiText {
    return this.children[0] as UiText;
  }

  #edit(): void {
    const rect = Rect.around(this.node.worldRect.corners.map((corner) => screen.toPage(corner)));
    const { font, size, weight = 400, fill, lineHeight = 1.3 } = this.#words.style;
    this.#editing.close = openTextField({
      rect,
      text: this.#text,
      font: `${weight} ${(size * rect.width) / this.width}px/${lineHeight} ${font}`,
      color: typeof fill === "string" ? fill : "#ffffff",
      multiline: this.multiline,
      maxLength: this.maxLength,
      onInput: (text) => {
        this.text = text;
        new UiEvent("changed", this).rise();
      },
      onClose: () => {
        this.#editing.close = null;
        this.#show();
      },
    });
    this.#show();
  }

  #show(): void {
    const words = this.#words;
    words.label.text = this.#text || this.prompt;
    words.alpha = this.#text ? 1 : PROMPT_ALPHA;
    words.visible = !this.#editing.close || !this.#text;
  }
}
