import { type Label, screen } from "../draw";
import { Rect } from "../math";
import { Component } from "../node";
import { openTextField, type TextField } from "../page";

type Editing = Pick<TextField, "text" | "multiline" | "maxLength" | "onInput" | "onClose">;

/** Lets the player write in a field of the page that lies over a label. It goes when the node does. */
export class TextEditing extends Component {
  #close: (() => void) | null = null;

  get isOpen(): boolean {
    return this.#close !== null;
  }

  /** Without a screen, nothing opens. */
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
