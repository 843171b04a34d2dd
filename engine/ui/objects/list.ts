import type { Touch } from "../../input";
import type { Element } from "../../layout";
import { lerp } from "../../math";
import { Component } from "../../node";
import { arrange, FingerScroll } from "../../widgets";
import { assignGiven } from "../assign-given";
import type { ListOptions } from "../authoring/options";
import type { UiEvent } from "../touch/event";
import { UiButton } from "./button";
import { UiComponent } from "./component";
import type { UiObject } from "./object";
import { UiRoot } from "./root";

/** How fast items move to a free position, per second. */
const CLOSING_UP = 14;

/** Updates the layout in each tick, because the list isn't notified if items are added, removed, hidden or resized. */
class Arranger extends Component {
  list!: UiList;

  override lateUpdate(dt: number): void {
    this.list.layOut(this.list.closesUp ? 1 - Math.exp(-CLOSING_UP * dt) : 1);
  }
}

/** Arranges its children in lines. Emits "item-click" with the item and its index. */
export class UiList extends UiComponent {
  /** The address of the package item for rows. By default, this is the `item` of the layout. */
  itemUrl = "";
  /** Creates an item from a layout, or from the address of a package item. It is set when the list is built. */
  makeItem: (source: Element | string) => UiObject | null = () => null;
  /** Called for each row when `count` is set. */
  renderItem: ((index: number, item: never) => unknown) | null = null;
  runs: "down" | "right" = "down";
  columns = 1;
  columnGap = 0;
  lineGap = 0;
  margin = 0;
  align: "start" | "center" | "end" = "center";
  closesUp = false;

  protected readonly scroll = this.node.addComponent(FingerScroll, { enabled: false });
  /** The position of each item in the scroll direction, without the scroll offset. */
  readonly #along = new WeakMap<UiObject, number>();
  #item?: Element;
  #selected: UiObject | null = null;

  constructor() {
    super();
    this.node.addComponent(Arranger, { list: this });
    this.node.on("scroll", () => this.layOut(0));
    this.node.on("scroll-grab", ({ id }: Touch) => UiRoot.current?.cancelClick(id));
  }

  override configure(options: ListOptions): void {
    super.configure(options);
    const { runs, columns, margin, align, closesUp, gap, scrolls, item, selectedIndex } = options;
    assignGiven(this as UiList, { runs, columns, margin, align, closesUp, selectedIndex });
    if (gap !== undefined) [this.columnGap, this.lineGap] = typeof gap === "number" ? [gap, gap] : gap;
    this.#item = item ?? this.#item;
    if (scrolls) {
      this.clip();
      this.scroll.enabled = true;
    }
    this.layOut();
  }

  get count(): number {
    return this.childCount;
  }

  /** Adds or destroys rows, then calls `renderItem` for all. */
  set count(count: number) {
    this.removeChildren(count);
    for (let index = this.count; index < count; index++) {
      const item = this.newItem();
      if (!item) break;
      this.take(item);
    }
    for (const [index, item] of this.children.entries()) this.renderItem?.(index, item as never);
    this.layOut();
  }

  /** -1 if there is none. If the item is a button, its `selected` changes. */
  get selectedIndex(): number {
    return this.#selected ? this.getChildIndex(this.#selected) : -1;
  }

  set selectedIndex(index: number) {
    this.#selected = this.children[index] ?? null;
    for (const item of this.children) if (item instanceof UiButton) item.selected = item === this.#selected;
  }

  /** In pixels. */
  get offset(): number {
    return this.scroll.offset;
  }

  set offset(offset: number) {
    this.layOut();
    this.scroll.offset = offset;
  }

  override addChild<Child extends UiObject>(child: Child, index?: number): Child {
    this.take(child, index);
    this.layOut(this.closesUp ? 0 : 1);
    return child;
  }

  /**
   * Updates the positions of all items now. `share` is the part of the distance that items move which already had a
   * position.
   */
  layOut(share = 1): void {
    const items = this.children.filter(({ node }) => node.active);
    const { places, length } = arrange(items, this);
    const isDown = this.runs === "down";
    const room = isDown ? this.height : this.width;
    this.scroll.runs = this.runs;
    this.scroll.end = length - room;
    for (const [index, item] of items.entries()) {
      const { across, along: goal } = places[index];
      const near = lerp(this.#along.get(item) ?? goal, goal, share);
      const along = Math.abs(near - goal) < 0.01 ? goal : near;
      this.#along.set(item, along);
      if (isDown) putCorner(item, across, along - this.offset);
      else putCorner(item, along - this.offset, across);
    }
  }

  override hear(event: UiEvent): void {
    const item = event.type === "click" && event.initiator.lineage.find(({ parent }) => parent === this);
    if (item) {
      const index = this.indexOf(item);
      this.selectedIndex = index;
      this.emit("item-click", item, index);
    }
    super.hear(event);
  }

  protected indexOf(item: UiObject): number {
    return this.getChildIndex(item);
  }

  protected newItem(): UiObject | null {
    const source = this.itemUrl || this.#item;
    return source ? this.makeItem(source) : null;
  }

  protected take(item: UiObject, index?: number): void {
    item.opaque ??= true;
    this.#along.delete(item);
    super.addChild(item, index);
  }
}

export function putCorner(item: UiObject, left: number, top: number): void {
  const x = left + (item.pivotIsAnchor ? item.pivotX * item.width : 0);
  const y = top + (item.pivotIsAnchor ? item.pivotY * item.height : 0);
  if (x !== item.x || y !== item.y) item.setPosition(x, y);
}
