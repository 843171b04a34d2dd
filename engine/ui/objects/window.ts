import { FILL } from "../../layout";
import { UiComponent } from "./component";
import { currentRoot } from "./current-root";
import type { UiRoot } from "./root";

/** A component that is shown in front of all others. Games can override its animations and hooks. */
export class UiWindow extends UiComponent {
  /** Whether objects behind it can't be touched. */
  modal = false;
  /** The position, which is set by `show` and updated with the size of the root. */
  placement: "center" | "cover" | "free" = "center";

  #content: UiComponent | null = null;

  constructor() {
    super();
    this.opaque = false;
  }

  get content(): UiComponent | null {
    return this.#content;
  }

  /** The window gets its size. Touches inside it don't reach the modal layer, unless its layout has `opaque: false`. */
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

  /** A visible window is only moved to the front. */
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

  /** Called when the window is shown. */
  protected doShowAnimation(): void {
    this.onShown();
  }

  /** Called when a visible window should be hidden. It must call `hideImmediately` at the end. */
  protected doHideAnimation(): void {
    this.hideImmediately();
  }

  protected onShown(): void {}

  /** Called whenever the window was hidden or removed. */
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
