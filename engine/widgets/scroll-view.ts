import { Mask } from "../draw";
import { TouchArea } from "../input";
import { type Element, type ElementOptions, element, part } from "../layout";
import { Component, type Node } from "../node";
import { FingerScroll } from "./finger-scroll";

export type ScrollWay = "down" | "right" | "none";

/**
 * Scrolls its first child, the content, by finger, and clips it for the eye and for touches. How far it scrolls follows
 * the content's size, and a place that a script gives to the content is taken over.
 * Its node emits "scroll" with the offset, and "bounce-top" when the content runs back from below its upper edge.
 */
export class ScrollView extends Component {
  static override requires = [FingerScroll, Mask, TouchArea];
  static override stored: readonly string[] = ["runs"];

  protected readonly scroll = this.node.getComponent(FingerScroll)!;
  #runs: ScrollWay = "down";
  #content: Node | null = null;
  /** Where it has put the content; another place is the doing of a script. */
  #placed: number | null = null;

  get content(): Node | null {
    return this.node.children[0] ?? null;
  }

  /** The way in which the content goes on. With "none" the content stands where it is put. */
  get runs(): ScrollWay {
    return this.#runs;
  }

  set runs(runs: ScrollWay) {
    if (runs === this.#runs) return;
    this.#runs = runs;
    this.#placed = null;
    if (this.isRunning) this.refresh();
  }

  /** Pixels scrolled: 0 at the beginning, beyond the ends while the content is pulled there. */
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

  /** At once, or so that it arrives after `seconds`. `Infinity` is the end. */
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

  /** Takes over what has changed on the content. */
  protected refresh(): void {
    this.#watch(this.content);
    this.scroll.enabled = this.#runs !== "none";
    if (!this.#content || this.#runs === "none") return;
    this.scroll.runs = this.#runs;
    this.scroll.end = this.maxOffset;
    // A page may let short content follow the finger by itself.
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

  /** The content's place along the way it runs; it grows with the offset. */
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

/** The content is as broad as the view by default. */
export function scrollView(name: string, options: ScrollViewOptions, content: Element): Element {
  const { runs = "down", w, h } = options;
  const breadth = runs === "right" ? { h } : { w };
  const filled = { ...content, options: { ...breadth, ...content.options } };
  return element("scroll-view", name, options, [filled], [part(ScrollView, { runs })]);
}
