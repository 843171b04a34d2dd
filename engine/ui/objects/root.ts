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

/** Covers the visible area and holds all UI. It is the object touched where no other is. */
export class UiRoot extends UiComponent {
  /** Lies beneath the topmost modal window while there is one, and swallows touches. */
  readonly modalLayer = new UiShape();

  readonly #presses = new Presses(this);
  readonly #fullScreen = this.node.addComponent(FullScreen);

  /** Puts a new root under a canvas, at a child index; windows open on it from then on. */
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

  /** The strip at the top that a notch covers. */
  get topInset(): number {
    return screen.safeArea.y;
  }

  /** The lowest first. */
  get windows(): UiWindow[] {
    return this.children.filter((child) => child instanceof UiWindow);
  }

  get topWindow(): UiWindow | null {
    return this.windows.at(-1) ?? null;
  }

  /** It does this by itself whenever the screen changes. */
  refit(): void {
    this.#fullScreen.align();
  }

  /** The fingers that are down, where they are now. */
  get touches(): { id: number; position: Point }[] {
    return this.#presses.all.map(({ id, position }) => ({ id, position }));
  }

  /** The finger that is down with this id will click nothing as it lifts. */
  cancelClick(touchId: number): void {
    this.#presses.cancelClick(touchId);
  }

  /** What isn't a window stays below the windows and their modal layer. */
  override addChild<Child extends UiObject>(child: Child, index = Infinity): Child {
    const isAbove = (object: UiObject) => object instanceof UiWindow || object === this.modalLayer;
    const below = this.children.filter((other) => other !== child && !isAbove(other));
    return super.addChild(child, isAbove(child) ? index : Math.min(index, below.length));
  }

  /** For windows, as they come and go. */
  placeModalLayer(): void {
    const topModal = this.windows.findLast(({ modal }) => modal);
    this.modalLayer.removeFromParent();
    if (!topModal) return;
    this.modalLayer.setSize(this.width, this.height);
    this.addChild(this.modalLayer, this.getChildIndex(topModal));
  }
}
