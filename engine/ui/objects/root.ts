import { screen } from "../../draw";
import { FILL } from "../../layout";
import { Color, type Point } from "../../math";
import type { Node } from "../../node";
import { FullScreen } from "../../widgets";
import { Presses } from "../touch/presses";
import { UiComponent } from "./component";
import { currentRoot, setCurrentRoot } from "./current-root";
import type { UiObject } from "./object";
import { UiShape } from "./shape";
import { UiWindow } from "./window";

/** Covers the visible area and contains the whole UI. If no other object is touched, the root is. */
export class UiRoot extends UiComponent {
  /** Blocks touches behind the topmost modal window. */
  readonly modalLayer = new UiShape();

  readonly #presses = new Presses(this);
  readonly #fullScreen = this.node.addComponent(FullScreen);

  /** Adds a new root to a canvas, at this index. Windows will be opened on it. */
  static create(canvas: Node, index?: number): UiRoot {
    const root = new UiRoot();
    setCurrentRoot(root);
    root.name = "UIRoot";
    root.node.layer = canvas.layer;
    root.node.once("destroyed", () => root.modalLayer.destroy());
    canvas.addChild(root.node, index);
    root.refit();
    Object.assign(root.modalLayer, { name: "modalLayer", opaque: true, follow: FILL, color: new Color(0, 0, 0, 140) });
    return root;
  }

  static get current(): UiRoot | null {
    return currentRoot();
  }

  /** The height of the area that is covered by a notch. */
  get topInset(): number {
    return screen.safeArea.y;
  }

  /** In drawing order. */
  get windows(): UiWindow[] {
    return this.children.filter((child) => child instanceof UiWindow);
  }

  get topWindow(): UiWindow | null {
    return this.windows.at(-1) ?? null;
  }

  /** Called automatically when the size of the screen changes. */
  refit(): void {
    this.#fullScreen.align();
  }

  /** The current positions of all fingers that are down. */
  get touches(): { id: number; position: Point }[] {
    return this.#presses.all.map(({ id, position }) => ({ id, position }));
  }

  /** The touch with this id will not cause a click. */
  cancelClick(touchId: number): void {
    this.#presses.cancelClick(touchId);
  }

  /** Objects other than windows are added behind the windows, unless their `zOrder` is higher. */
  override addChild<Child extends UiObject>(child: Child, index = Infinity): Child {
    const isAbove = (object: UiObject) =>
      object instanceof UiWindow || object === this.modalLayer || object.zOrder > child.zOrder;
    const below = this.children.filter((other) => other !== child && !isAbove(other));
    return super.addChild(child, isAbove(child) ? index : Math.min(index, below.length));
  }

  /** Called by windows when they are shown or hidden. */
  placeModalLayer(): void {
    const topModal = this.windows.findLast(({ modal }) => modal);
    this.modalLayer.removeFromParent();
    if (!topModal) return;
    this.modalLayer.setSize(this.width, this.height);
    this.addChild(this.modalLayer, this.getChildIndex(topModal));
  }
}
