import type { Node } from "#engine/node";
import type { ScrollView } from "#engine/widgets";
import { Core, Util } from "../../core";
import type { BagCellData } from "./bag-data";
import type { BagItem } from "./bag-item";

const COLUMNS = 4;
/** Distance between two cells. */
const PITCH = { x: 171, y: 210 };
/** Lowers the cells, so that the edge of the list doesn't cut off the marks of the first row. */
const DOWN = 8;

/** Fills a scroll view with cells. Cells are created when they become visible, and deactivated when they aren't. */
export class CellList {
  #items: readonly BagCellData[] = [];
  #cells: (Node | undefined)[] = [];

  /** `emptyNd` is shown if the list is empty. */
  constructor(
    readonly view: ScrollView,
    readonly emptyNd: Node,
  ) {
    view.node.on("scroll", this.#showSeen, this);
  }

  clear(): void {
    for (const cell of this.view.content!.children) cell.destroy();
    this.#items = [];
    this.#cells = [];
    this.emptyNd.active = false;
  }

  fill(items: readonly BagCellData[]): void {
    this.clear();
    this.#items = items;
    this.emptyNd.active = items.length === 0;
    this.view.content!.height = Math.ceil(items.length / COLUMNS) * PITCH.y;
    this.view.scrollTo(0);
    this.#showSeen();
  }

  /** Shows all cells in the visible area, and one more row on each side. */
  #showSeen(): void {
    const { offset, node } = this.view;
    const first = COLUMNS * (Math.floor(offset / PITCH.y) - 1);
    const end = COLUMNS * (Math.ceil((offset + node.height) / PITCH.y) + 1);
    const isNear = (index: number) => index >= first && index < end;
    for (const [index, cell] of this.#cells.entries()) if (cell) cell.active = isNear(index);
    while (this.#cells.length < Math.min(end, this.#items.length)) this.#make(this.#cells.push(undefined) - 1);
  }

  async #make(index: number): Promise<void> {
    const items = this.#items;
    const content = this.view.content!;
    const cell = await Core.ui.addUI<BagItem>(content, "bag/prefab/BagItem");
    if (items !== this.#items) return cell.node.destroy();
    const { x, yMax } = content.localRect;
    const [column, row] = [index % COLUMNS, Math.floor(index / COLUMNS)];
    const position = { x: x + PITCH.x * (column + 0.5), y: yMax - PITCH.y * (row + 0.5) - DOWN };
    cell.init({ data: items[index], position });
    this.#cells[index] = cell.node;
    if (this.view.offset === 0) Util.popAct([cell.node], { delay: 0.012 * index });
  }
}
