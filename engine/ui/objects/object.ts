import { Grey } from "../../draw";
import type { ElementOptions } from "../../layout";
import type { Point, Vec2 } from "../../math";
import { Box } from "../../node";
import { assignGiven } from "../assign-given";
import { NodeUpdater, type Update } from "../motion/updater";
import { TouchBox } from "../touch/touch-box";

/** The base class of all UI objects. They can be hidden, touched and dragged. */
export class UiObject extends TouchBox {
  /** For any data of the game. */
  data: unknown;
  /** The URL of the package item from which it was created. */
  madeFrom: string | undefined;

  #visible = true;
  #onItsPage = true;

  constructor() {
    super();
    this.node.on("size-changed", (width: number, height: number) => {
      this.onResized();
      if (width !== this.width || height !== this.height) this.emit("size-changed");
    });
  }

  /**
   * Applies the options of its element. Its position and children are set already. If it was added by `use`, this is
   * called again with those options.
   */
  configure({ hidden, opaque, touchable, reach, draggable, enabled }: ElementOptions): void {
    assignGiven(this as UiObject, { opaque, touchable, reach, draggable, enabled });
    if (hidden !== undefined) this.visible = !hidden;
  }

  /** The nodes of hidden objects aren't active. */
  get visible(): boolean {
    return this.#visible;
  }

  set visible(visible: boolean) {
    this.#visible = visible;
    this.node.active = visible && this.#onItsPage;
  }

  /** Set by controllers. The object is only visible if this and `visible` are true. */
  set onItsPage(onItsPage: boolean) {
    this.#onItsPage = onItsPage;
    this.visible = this.#visible;
  }

  /** Whether the object and all its ancestors are visible and in the running scene. */
  get isOnStage(): boolean {
    return this.node.isLive;
  }

  get isDisposed(): boolean {
    return !this.isValid;
  }

  /** The text, or the title of a label or button. Other objects have an empty one. */
  get text(): string {
    return "";
  }

  set text(_text: string) {}

  get title(): string {
    return this.text;
  }

  set title(title: string) {
    this.text = title;
  }

  /** Returns the nearest ancestor that is a UI object. There may be other nodes between them. */
  findParent(): UiObject | null {
    for (let node = this.node.parent; node && this.isValid; node = node.parent) {
      const object = Box.of(node);
      if (object instanceof UiObject) return object;
    }
    return null;
  }

  /** The object and all its ancestors, from the object to the root. */
  get lineage(): UiObject[] {
    return [this, ...(this.findParent()?.lineage ?? [])];
  }

  /** Converts a point that is relative to its top left corner. */
  toRoot(point: Point): Vec2 {
    return this.toBox(point, this.lineage.at(-1)!);
  }

  fromRoot(point: Point): Vec2 {
    return this.lineage.at(-1)!.toBox(point, this);
  }

  updater(callback: Update, interval = 0, atOnce = false): Promise<void> {
    return this.isValid ? this.node.addComponent(NodeUpdater).updater(callback, interval, atOnce) : Promise.resolve();
  }

  delay(seconds: number, callback?: () => unknown): Promise<void> {
    return this.isValid ? this.node.addComponent(NodeUpdater).delay(seconds, callback) : Promise.resolve();
  }

  clearUpdater(): void {
    this.node.getComponent(NodeUpdater)?.unscheduleAll();
  }

  /** Called when its size or pivot has changed, also while it is being built. */
  protected onResized(): void {}

  protected override showEnabled(isGrey = !this.enabled): void {
    this.node.addComponent(Grey).enabled = isGrey;
  }
}
