import type { ScrollView } from "#engine/widgets";
import { Core, Util } from "../../core";
import type { BagCellData } from "./bag-data";
import type { BagItem } from "./bag-item";

const COLUMNS = 4;
/** From one cell to the next. */
const PITCH = { x: 171, y: 210 };

/** Fills a scroll view with cells, each row as it comes into sight. */
export class CellList {
  #items: readonly BagCellData[] = [];
  #made = 0;

  constructor(readonly view: ScrollView) {
    view.node.on("scroll", this.#makeSeen, this);
  }

  fill(items: readonly BagCellData[]): void {
    const content = this.view.content!;
    for (const cell of content.children) cell.destroy();
    this.#items = items;
    this.#made = 0;
    content.height = Math.ceil(items.length / COLUMNS) * PITCH.y;
    this.view.scrollTo(0);
    this.#makeSeen();
  }

  #makeSeen(): void {
    const rows = Math.ceil((this.view.offset + this.view.node.height) / PITCH.y) + 1;
    const end = Math.min(this.#items.length, rows * COLUMNS);
    while (this.#made < end) this.#make(this.#made++);
  }

  async #make(index: number): Promise<void> {
    const items = this.#items;
    const content = this.view.content!;
    const cell = await Core.ui.addUI<BagItem>(content, "bag/prefab/BagItem");
    if (items !== this.#items) return cell.node.destroy();
    const { x, yMax } = content.localRect;
    const [column, row] = [index % COLUMNS, Math.floor(index / COLUMNS)];
    const position = { x: x + PITCH.x * (column + 0.5), y: yMax - PITCH.y * (row + 0.5) };
    cell.init({ parent: content, data: items[index], position });
    if (this.view.offset === 0) Util.popAct([cell.node], { delay: 0.012 * index });
  }
}
