import { Label } from "../draw";
import { type Child, type Element, type ElementOptions, element, part } from "../layout";
import { Component, type Node } from "../node";
import { loop } from "../time";
import { arrange } from "./arrange";

/**
 * "column", "row": one child after another. Their positions in the other direction don't change, unless `align` is set.
 * "grid": lines with as many columns as there is space for the widest child.
 * "flow": lines that wrap like text.
 */
export type LayoutRun = "column" | "row" | "grid" | "flow" | "none";

export interface Margins {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}

const running = new Set<AutoLayout>();

// Labels are measured earlier in this phase, because #engine/draw is loaded first.
loop.on("layout", () => {
  const layouts = [...running].map((layout) => ({ layout, depth: depthOf(layout.node) }));
  for (const { layout } of layouts.sort((one, other) => other.depth - one.depth)) layout.refresh();
});

/**
 * Arranges the active children of its node, and fits the size of the node to them: the width of a row, and the height
 * of all others. This happens in the layout phase of a tick if the children or the properties have changed.
 */
export class AutoLayout extends Component {
  static override stored = ["runs", "gapX", "gapY", "margins", "align", "fitsChildren"];

  runs: LayoutRun = "column";
  gapX = 0;
  gapY = 0;
  margins: Margins = {};
  /** Aligns the lines of a grid or flow, or each child of a row or column. */
  align: "start" | "center" | "end" | null = null;
  /** Whether the node's size is changed to fit its children. */
  fitsChildren = true;

  /** The values for which the children were last arranged. */
  readonly #seen: unknown[] = [];

  /** Arranges the children immediately, after the labels and layouts inside them. */
  updateLayout(): void {
    for (const label of this.node.getComponentsInChildren(Label)) label.layOut();
    for (const layout of this.node.getComponentsInChildren(AutoLayout).reverse()) layout.refresh();
  }

  /** Called in the layout phase. */
  refresh(): void {
    if (this.runs === "none" || !this.#hasChanged()) return;
    this.#arrange();
    this.#hasChanged();
  }

  override onBuilt(): void {
    this.updateLayout();
  }

  override onEnable(): void {
    running.add(this);
  }

  override onDisable(): void {
    running.delete(this);
  }

  get #items(): Node[] {
    return this.node.children.filter(({ active }) => active);
  }

  #arrange(): void {
    const { node, runs, gapX, gapY, align } = this;
    const { left = 0, right = 0, top = 0, bottom = 0 } = this.margins;
    const items = this.#items;
    const isRow = runs === "row";
    const inner = { width: node.width - left - right, height: node.height - top - bottom };
    const { places, length } = arrange(items, {
      ...inner,
      runs: isRow ? "right" : "down",
      columns: runs === "flow" ? "fit" : runs === "grid" ? columnsOf(items, inner.width, gapX) : 1,
      columnGap: gapX,
      lineGap: isRow ? gapX : gapY,
      margin: 0,
      align: align ?? "start",
    });
    const whole = items.length > 0 ? length : 0;
    if (this.fitsChildren && isRow) node.width = left + whole + right;
    else if (this.fitsChildren) node.height = top + whole + bottom;

    const { x, yMax } = node.localRect;
    for (const [index, item] of items.entries()) {
      const { across, along } = places[index];
      const [fromLeft, fromTop] = isRow ? [along, across] : [across, along];
      const atX = x + left + fromLeft + item.anchorX * item.width;
      const atY = yMax - top - fromTop - (1 - item.anchorY) * item.height;
      item.setPosition(runs === "column" && !align ? item.x : atX, isRow && !align ? item.y : atY);
    }
  }

  /** Compares the current values with those of the last call. */
  #hasChanged(): boolean {
    const seen = this.#seen;
    let [count, changed] = [0, false];
    const look = (value: unknown) => {
      changed ||= seen[count] !== value;
      seen[count++] = value;
    };
    const { runs, gapX, gapY, align, fitsChildren, node, margins } = this;
    for (const value of [runs, gapX, gapY, align, fitsChildren]) look(value);
    for (const value of [margins.left, margins.right, margins.top, margins.bottom]) look(value);
    for (const child of [node, ...this.#items]) {
      look(child);
      look(child.width);
      look(child.height);
      look(child.anchorX);
      look(child.anchorY);
    }
    changed ||= seen.length !== count;
    seen.length = count;
    return changed;
  }
}

function columnsOf(items: readonly Node[], width: number, gap: number): number {
  const widest = Math.max(1, ...items.map((item) => item.width));
  return Math.max(1, Math.floor((width + gap) / (widest + gap)));
}

function depthOf(node: Node): number {
  return node.parent ? 1 + depthOf(node.parent) : 0;
}

export interface AutoLayoutOptions extends ElementOptions {
  runs?: LayoutRun;
  /** One number for both directions, or the gaps between columns and between lines. */
  gap?: number | readonly [x: number, y: number];
  /** One number for all four sides. */
  margins?: number | Margins;
  align?: "start" | "center" | "end";
  fitsChildren?: boolean;
}

export function autoLayout(name: string, options: AutoLayoutOptions, children?: readonly Child[]): Element {
  const { runs, gap = 0, margins: sides = 0, align, fitsChildren } = options;
  const [gapX, gapY] = typeof gap === "number" ? [gap, gap] : gap;
  const margins = typeof sides === "number" ? { left: sides, right: sides, top: sides, bottom: sides } : sides;
  return element("box", name, options, children, [
    part(AutoLayout, { runs, gapX, gapY, margins, align, fitsChildren }),
  ]);
}
