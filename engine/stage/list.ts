import { Mask } from "../draw";
import { TouchArea } from "../input";
import { box, type Element, type ElementOptions, element, part } from "../layout";
import { FingerScroll } from "../widgets";
import { cancelClick } from "./pointer";
import { Script } from "./script";
import { StageNode } from "./stage-node";

interface ListOptions extends ElementOptions {
  w: number;
  h: number;
  /** The layout of a cell. Its size is required. */
  cell: Element;
  cells: number;
  columns?: number;
  gap?: readonly [x: number, y: number];
}

/** A grid of cells in a child named "content". It can be scrolled if the cells don't fit. There is no scroll bar. */
export function list(name: string, options: ListOptions): Element {
  const { w, cell, cells, columns = 1, gap = [0, 0] } = options;
  const { w: cellWidth = 0, h: cellHeight = 0, pivot = [0, 0] } = cell.options;
  const placed = Array.from({ length: cells }, (_, index) => {
    const x = (index % columns) * (cellWidth + gap[0]) + pivot[0] * cellWidth;
    const y = Math.floor(index / columns) * (cellHeight + gap[1]) + pivot[1] * cellHeight;
    return { ...cell, name: `item${index}`, options: { ...cell.options, x, y } };
  });
  const h = Math.ceil(cells / columns) * (cellHeight + gap[1]) - gap[1];
  return element("list", name, options, [box("content", { w, h }, placed)], [part(Scrolling)]);
}

class Scrolling extends Script {
  override onBuilt(): void {
    const { node, owner } = this;
    const content = owner.at("content");
    if (content.height <= owner.height) return;
    node.addComponent(Mask, { shape: "rect" });
    node.addComponent(TouchArea, { clips: true });
    node.addComponent(FingerScroll, { end: content.height - owner.height });
    node.on("scroll", (offset: number) => content.setPosition(0, -offset));
    node.on("scroll-grab", cancelClick);
  }
}

export class StageList<Entry = unknown> extends StageNode {
  array: readonly Entry[] = [];
  render: ((cell: StageNode, entry: Entry, index: number) => unknown) | null = null;

  get cells(): StageNode[] {
    return this.at("content").children;
  }

  /** Shows one cell for each entry of `array`, and hides the others. */
  refresh(): void {
    for (const [index, cell] of this.cells.entries()) {
      cell.visible = index < this.array.length;
      if (cell.visible) this.render?.(cell, this.array[index], index);
    }
  }
}
