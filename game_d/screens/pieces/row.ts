import { box, type Child, type Element, middle, part, picture } from "#engine/layout";
import { Script, StageLabel } from "#engine/stage";

/** Keeps its children side by side, centred as one, whatever their words become. */
class Row extends Script {
  gap = 0;

  override onBuilt(): void {
    for (const child of this.owner.children) {
      if (child instanceof StageLabel) child.label.layOut();
      child.node.on("size-changed", this.#arrange, this);
    }
    this.#arrange();
  }

  #arrange(): void {
    const { children } = this.owner;
    let left = -children.reduce((sum, child) => sum + child.width + this.gap, -this.gap) / 2;
    for (const child of children) {
      child.x = left + child.width / 2;
      left += child.width + this.gap;
    }
  }
}

export function row(x: number, y: number, children: Child[], gap = 18): Element {
  return box("row", { x, y, parts: [part(Row, { gap })] }, children);
}

/** On all that costs a video. */
export const film = (width = 72, x = 0, y = 0) => picture("film", "ui/film.png", middle(x, y, width, width * 0.75));

/** On all that pays or costs gold. */
export const coin = (width = 56, x = 0, y = 0) => picture("coin", "ui/coin.png", middle(x, y, width, width));
