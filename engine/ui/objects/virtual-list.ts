import { clamp } from "../../math";
import { arrange } from "../../widgets";
import { UiButton } from "./button";
import { putCorner, UiList } from "./list";
import type { UiObject } from "./object";

/** Only creates the visible rows, and reuses them while scrolling. All rows have the same size. */
export class UiVirtualList extends UiList {
  #count = 0;
  #selectedIndex = -1;
  readonly #indices = new Map<UiObject, number>();

  override get count(): number {
    return this.#count;
  }

  /** Renders the visible rows. */
  override set count(count: number) {
    this.#count = count;
    this.#indices.clear();
    this.layOut();
  }

  override get selectedIndex(): number {
    return this.#selectedIndex;
  }

  override set selectedIndex(index: number) {
    this.#selectedIndex = index;
    for (const item of this.children) this.#showSelection(item);
  }

  override layOut(): void {
    const isDown = this.runs === "down";
    const room = isDown ? this.height : this.width;
    const model = this.#count > 0 && (this.children[0] ?? this.#add());
    if (!model) {
      this.removeChildren();
      this.scroll.end = 0;
      return;
    }
    const pitch = (isDown ? model.height : model.width) + this.lineGap;
    const lines = Math.ceil(this.#count / this.columns);
    this.scroll.runs = this.runs;
    this.scroll.end = 2 * this.margin + lines * pitch - this.lineGap - room;
    const hidden = this.offset - this.margin;
    const [firstLine, lastLine] = [hidden, hidden + room].map((at) => clamp(Math.floor(at / pitch), 0, lines - 1));
    const first = firstLine * this.columns;
    const end = Math.min(this.#count, (lastLine + 1) * this.columns);
    this.#fill(first, end);
    const { places } = arrange(Array(Math.ceil((end - first) / this.columns) * this.columns).fill(model), this);
    for (const [at, item] of this.children.entries()) {
      const along = places[at].along + firstLine * pitch - this.offset;
      if (isDown) putCorner(item, places[at].across, along);
      else putCorner(item, along, places[at].across);
    }
  }

  protected override indexOf(item: UiObject): number {
    return this.#indices.get(item) ?? -1;
  }

  /** Rows that have left this range are reused for those that have entered it. */
  #fill(first: number, end: number): void {
    const isInSight = (item: UiObject) => this.indexOf(item) >= first && this.indexOf(item) < end;
    const free = this.children.filter((item) => !isInSight(item));
    const kept = this.children.filter(isInSight).map((item) => this.indexOf(item));
    const [from, to] = kept.length > 0 ? [Math.min(...kept), Math.max(...kept) + 1] : [first, first];
    for (let index = from - 1; index >= first; index--) this.#show(index, free.pop(), 0);
    for (let index = to; index < end; index++) this.#show(index, free.shift());
    for (const item of free) {
      this.#indices.delete(item);
      item.destroy();
    }
  }

  #show(index: number, free?: UiObject, at?: number): void {
    const item = free ?? this.#add();
    if (!item) return;
    this.take(item, at);
    this.#indices.set(item, index);
    this.renderItem?.(index, item as never);
    this.#showSelection(item);
  }

  #add(): UiObject | null {
    const item = this.newItem();
    if (item) this.take(item);
    return item;
  }

  #showSelection(item: UiObject): void {
    if (item instanceof UiButton) item.selected = this.indexOf(item) === this.#selectedIndex;
  }
}
