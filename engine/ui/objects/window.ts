import { FILL } from "../../layout";
import { UiComponent } from "./component";
import { currentRoot } from "./current-root";
import type { UiRoot } from "./root";

/** A component that is shown above all else on the root. Games replace its animations and hooks. */
export class UiWindow extends UiComponent {
  /** The root's modal layer lies beneath the topmost modal window. */
  modal = false;
  /** Where it is put at each `show`, and kept when the root's size changes. */
  placement: "center" | "cover" | "free" = "center";

  #content: UiComponent | null = null;

  constructor() {
    super();
    this.opaque = false;
  }

  get content(): UiComponent | null {
    return this.#content;
  }

  /** The window takes its size. Touches inside it never reach the modal layer, unless its layout says `opaque: false`. */
  set content(content: UiComponent | null) {
    this.#content?.removeFromParent();
    this.#content = content;
    if (!content) return;
    this.setSize(content.width, content.height);
    content.opaque ??= true;
    content.follow = FILL;
    content.setPivot(content.pivotX, content.pivotY);
    content.setPosition(0, 0);
    this.addChild(content);
  }

  get isShowing(): boolean {
    return this.isValid && this.parent !== null;
  }

  /** One that is showing already only comes to the front. */
  show(): void {
    const root = currentRoot();
    if (!root || !this.isValid) return;
    const wasShowing = this.isShowing;
    this.#place(root);
    root.addChild(this);
    root.placeModalLayer();
    if (!wasShowing) this.doShowAnimation();
  }

  hide(): void {
    if (this.isShowing) this.doHideAnimation();
  }

  hideImmediately(): void {
    this.removeFromParent();
  }

  override removeFromParent(): void {
    if (!this.isShowing) return;
    super.removeFromParent();
    currentRoot()?.placeModalLayer();
    this.onHide();
  }

  override destroy(): void {
    this.removeFromParent();
    super.destroy();
  }

  /** Runs whenever it comes on display. */
  protected doShowAnimation(): void {
    this.onShown();
  }

  /** Runs when a showing window is asked to hide; must end in `hideImmediately`. */
  protected doHideAnimation(): void {
    this.hideImmediately();
  }

  protected onShown(): void {}

  /** It has left the display, in whatever way. */
  protected onHide(): void {}

  #place(root: UiRoot): void {
    if (this.placement === "free") return;
    const covers = this.placement === "cover";
    if (covers) this.setSize(root.width, root.height);
    const [pivotX, pivotY] = this.pivotIsAnchor ? [this.pivotX, this.pivotY] : [0, 0];
    const [left, top] = [(root.width - this.width) / 2, (root.height - this.height) / 2];
    this.setPosition(left + pivotX * this.width, top + pivotY * this.height);
    this.follow = covers ? FILL : { x: 0.5, y: 0.5 };
  }
}
