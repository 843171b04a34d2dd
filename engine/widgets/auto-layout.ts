import { Label } from "../draw";
import { type Child, type Element, type ElementOptions, element, part } from "../layout";
import { Component, type Node } from "../node";
import { loop } from "../time";
import { arrange } from "./arrange";

/**
 * "column", "row": one after another; across that way each child keeps its own place, unless `align` is set.
 * "grid": lines of as many columns as the widest child has room for. "flow": lines that break like words.
 */
export type LayoutRun = "column" | "row" | "grid" | "flow" | "none";

export interface Margins {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}

const running = new Set<AutoLayout>();

// Labels are measured earlier in this phase, since #engine/draw is loaded first.
loop.on("layout", () => {
  const layouts = [...running].map((layout) => ({ layout, depth: depthOf(layout.node) }));
  for (const { layout } of layouts.sort((one, other) => other.depth - one.depth)) layout.refresh();
});

/**
 * Puts its node's active children in order, and gives the node their length: a row its width, all others their height.
 * It acts in the tick's layout phase, once anything that matters has changed: its properties too.
 */
export class AutoLayout extends Component {
  static override stored = ["runs", "gapX", "gapY", "margins", "align", "fitsChildren"];

  runs: LayoutRun = "column";
  gapX = 0;
  gapY = 0;
  margins: Margins = {};
  /** Of the lines of a grid or a flow, or of the children across a row or a column. */
  align: "start" | "center" | "end" | null = null;
  /** Whether the node takes its length from the children. */
  fitsChildren = true;

  /** What it was last arranged for. */
  readonly #seen: unknown[] = [];

  /** Arranges the children now, with the texts and the containers among them. */
  updateLayout(): void {
    for (const label of this.node.getComponentsInChildren(Label)) label.layOut();
    for (const layout of this.node.getComponentsInChildren(AutoLayout).reverse()) layout.refresh();
  }

  /** For the layout phase. */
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

  /** Compares with what was last seen, and remembers it. */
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
  /** One number for both ways, or that between columns and that between lines. */
  gap?: number | readonly [x: number, y: number];
  /** One number for all sides. */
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
