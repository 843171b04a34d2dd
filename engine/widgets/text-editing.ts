import { type Label, screen } from "../draw";
import { Rect } from "../math";
import { Component } from "../node";
import { openTextField, type TextField } from "../page";

type Editing = Pick<TextField, "text" | "multiline" | "maxLength" | "onInput" | "onClose">;

/** Opens a text field of the page on top of a label. It is closed if the node is disabled. */
export class TextEditing extends Component {
  #close: (() => void) | null = null;

  get isOpen(): boolean {
    return this.#close !== null;
  }

  /** Does nothing if there is no screen. */
  open({ node, style, align }: Label, editing: Editing): void {
    if (!screen.isOpen || this.#close) return;
    const rect = Rect.around(node.worldRect.corners.map((corner) => screen.toPage(corner)));
    const { font, size, weight = 400, fill, lineHeight = 1.3 } = style;
    this.#close = openTextField({
      ...editing,
      rect,
      font: `${weight} ${(size * rect.width) / node.width}px/${lineHeight} ${font}`,
      color: typeof fill === "string" ? fill : "#ffffff",
      align,
      onClose: () => {
        this.#close = null;
        editing.onClose();
      },
    });
  }

  override onDisable(): void {
    this.#close?.();
  }
}
