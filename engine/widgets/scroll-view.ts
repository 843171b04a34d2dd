import { Mask } from "../draw";
import { TouchArea } from "../input";
import { type Element, type ElementOptions, element, part } from "../layout";
import { Component, type Node } from "../node";
import { FingerScroll } from "./finger-scroll";

export type ScrollWay = "down" | "right" | "none";

/**
 * Scrolls its first child, the content, and clips it for drawing and touches. The scrollable range is updated if the
 * size of the content changes. Scripts can also move the content directly. Its node emits "scroll" with the offset, and
 * "bounce-top" when the content starts to return after it was pulled down beyond its start.
 */
export class ScrollView extends Component {
  static override requires = [FingerScroll, Mask, TouchArea];
  static override stored: readonly string[] = ["runs"];

  protected readonly scroll = this.node.getComponent(FingerScroll)!;
  #runs: ScrollWay = "down";
  #content: Node | null = null;
  /** The last position that was set by this component. If the content is elsewhere, a script has moved it. */
  #placed: number | null = null;

  get content(): Node | null {
    return this.node.children[0] ?? null;
  }

  /** The scroll direction. With "none", the content isn't moved. */
  get runs(): ScrollWay {
    return this.#runs;
  }

  set runs(runs: ScrollWay) {
    if (runs === this.#runs) return;
    this.#runs = runs;
    this.#placed = null;
    if (this.isRunning) this.refresh();
  }

  /** 0 at the start. It can be negative or greater than `maxOffset` while the content is pulled beyond its ends. */
  get offset(): number {
    this.refresh();
    return this.scroll.offset;
  }

  get maxOffset(): number {
    const { content } = this;
    if (!content || this.#runs === "none") return 0;
    const overflow = this.#runs === "down" ? content.height - this.node.height : content.width - this.node.width;
    return Math.max(0, overflow);
  }

  /** Scrolls in this time, or immediately. `Infinity` scrolls to the end. */
  scrollTo(offset: number, seconds = 0): void {
    this.refresh();
    if (seconds > 0) this.scroll.glideTo(offset, seconds);
    else this.scroll.offset = offset;
  }

  scrollToEnd(seconds = 0): void {
    this.scrollTo(Infinity, seconds);
  }

  override onEnable(): void {
    this.node.getComponent(Mask)!.shape = "rect";
    this.node.getComponent(TouchArea)!.clips = true;
    this.node.on("scroll", this.#place, this);
    this.node.on("size-changed", this.#onResized, this);
    this.node.on("bounce-start", () => this.#runs === "down" && this.node.emit("bounce-top", this), this);
    this.refresh();
  }

  override onDisable(): void {
    this.node.offAll(this);
    this.#watch(null);
  }

  override update(): void {
    this.refresh();
  }

  /** Updates the offset and its range if the content was replaced, resized or moved. */
  protected refresh(): void {
    this.#watch(this.content);
    this.scroll.enabled = this.#runs !== "none";
    if (!this.#content || this.#runs === "none") return;
    this.scroll.runs = this.#runs;
    this.scroll.end = this.maxOffset;
    // A page may have its own code that moves short content with the finger.
    const isPulled = this.scroll.isTouched && this.scroll.end === 0;
    if (this.#position === this.#placed || isPulled) return;
    this.scroll.offset = this.#position - this.#start;
    this.#place();
  }

  #watch(content: Node | null): void {
    if (content === this.#content) return;
    this.#content?.offAll(this);
    this.#content = content;
    this.#placed = null;
    content?.on("size-changed", this.#onResized, this);
  }

  #onResized(): void {
    this.scroll.end = this.maxOffset;
    if (this.#placed !== null && this.#position === this.#placed) this.#place();
  }

  /** The content's position in the scroll direction. It increases with the offset. */
  get #position(): number {
    const { x, y } = this.#content!;
    return this.#runs === "down" ? y : -x;
  }

  /** The position at offset 0. */
  get #start(): number {
    const [view, content] = [this.node.localRect, this.#content!.localRect];
    return this.#runs === "down" ? view.yMax - content.yMax : content.x - view.x;
  }

  #place(): void {
    const content = this.#content;
    if (!content || this.#runs === "none") return;
    const position = this.#start + this.scroll.offset;
    if (this.#runs === "down") content.y = position;
    else content.x = 0 - position;
    this.#placed = position;
  }
}

export interface ScrollViewOptions extends ElementOptions {
  runs?: ScrollWay;
}

/** By default, the content is as wide as the view, or as high if it scrolls to the right. */
export function scrollView(name: string, options: ScrollViewOptions, content: Element): Element {
  const { runs = "down", w, h } = options;
  const breadth = runs === "right" ? { h } : { w };
  const filled = { ...content, options: { ...breadth, ...content.options } };
  return element("scroll-view", name, options, [filled], [part(ScrollView, { runs })]);
}
