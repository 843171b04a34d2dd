import { box, type Child, type Element, type ElementOptions, element, part } from "../layout";
import { clamp } from "../math";
import { Component, clone, type Node } from "../node";
import { type AutoLayoutOptions, autoLayout } from "./auto-layout";
import { ScrollView } from "./scroll-view";

const TURN_SECONDS = 0.5;
/** A faster swipe turns the page, even if it is short. */
const SWIPE_SPEED = 300;

/**
 * Shows one child of its content at a time. Its node emits "page-turned" with the page view when another page is
 * selected.
 */
export class PageView extends ScrollView {
  #index = 0;

  get pages(): readonly Node[] {
    return this.content?.children.filter(({ active }) => active) ?? [];
  }

  get pageCount(): number {
    return this.pages.length;
  }

  /** The index of the current page, or of the page to which the view is scrolling. */
  get pageIndex(): number {
    return Math.min(this.#index, Math.max(0, this.pageCount - 1));
  }

  turnTo(index: number, seconds = TURN_SECONDS): void {
    const before = this.pageIndex;
    this.#index = clamp(index, 0, Math.max(0, this.pageCount - 1));
    this.scrollTo(this.#index * this.node.width, seconds);
    if (this.#index !== before) this.node.emit("page-turned", this);
  }

  override onEnable(): void {
    super.onEnable();
    this.node.on("scroll-thrown", this.#onThrown, this);
    this.node.on("size-changed", () => this.turnTo(this.#index, 0), this);
  }

  protected override refresh(): void {
    this.#arrange();
    super.refresh();
  }

  /** Scrolls to the nearest page, or after a swipe to the next one in its direction. */
  #onThrown(speed: number): void {
    const place = this.offset / this.node.width;
    const isSwipe = Math.abs(speed) > SWIPE_SPEED;
    const goal = isSwipe ? (speed > 0 ? Math.floor(place) + 1 : Math.ceil(place) - 1) : Math.round(place);
    this.turnTo(clamp(goal, this.#index - 1, this.#index + 1));
  }

  #arrange(): void {
    const { content, pages, node } = this;
    if (!content) return;
    content.setSize(pages.length * node.width, node.height);
    const { x, center } = content.localRect;
    for (const [index, page] of pages.entries()) {
      const { center: middle } = page.localRect;
      const place = { x: x + (index + 0.5) * node.width - middle.x, y: center.y - middle.y };
      if (page.x !== place.x || page.y !== place.y) page.position = place;
    }
  }
}

/**
 * Shows the current page of the page view that contains it. The first dot is cloned for each page. The child "on" of a
 * dot is only visible for the current page.
 */
export class PageDots extends Component {
  override lateUpdate(): void {
    const view = this.node.parent?.getComponent(PageView);
    const { children } = this.node;
    if (!view || children.length === 0) return;
    while (this.node.children.length < view.pageCount) this.node.addChild(clone(children[0]));
    for (const [index, dot] of this.node.children.entries()) {
      dot.active = index < view.pageCount;
      const mark = dot.getChildByName("on");
      if (mark) mark.active = index === view.pageIndex;
    }
  }
}

/** Each page is centred in the view. */
export function pageView(name: string, options: ElementOptions, pages: readonly Child[], dots?: Element): Element {
  const { w, h } = options;
  const content = box("content", { w, h }, pages);
  return element("page-view", name, options, [content, dots], [part(PageView, { runs: "right" })]);
}

/** `x` and `y` are the middle of the dots. */
export function pageDots(options: AutoLayoutOptions, dot: Element): Element {
  const parts = [part(PageDots), ...(options.parts ?? [])];
  return autoLayout("dots", { runs: "row", gap: 16, ...options, parts }, [dot]);
}
