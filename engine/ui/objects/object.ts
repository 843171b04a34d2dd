import { Grey } from "../../draw";
import type { ElementOptions } from "../../layout";
import type { Point, Vec2 } from "../../math";
import { Box } from "../../node";
import { assignGiven } from "../assign-given";
import { NodeUpdater, type Update } from "../motion/updater";
import { TouchBox } from "../touch/touch-box";

/** Anything on a screen of the UI: a box that can be hidden, touched and dragged. */
export class UiObject extends TouchBox {
  /** Whatever the game wants to hang on it. */
  data: unknown;
  /** The URL of the package item that it was built from. */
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

  /** Takes what an element says, once it has its place and children. A use of a package item speaks second. */
  configure({ hidden, opaque, touchable, reach, draggable, enabled }: ElementOptions): void {
    assignGiven(this as UiObject, { opaque, touchable, reach, draggable, enabled });
    if (hidden !== undefined) this.visible = !hidden;
  }

  /** A hidden object's node is inactive. */
  get visible(): boolean {
    return this.#visible;
  }

  set visible(visible: boolean) {
    this.#visible = visible;
    this.node.active = visible && this.#onItsPage;
  }

  /** What its controllers say, beside the game's `visible`. */
  set onItsPage(onItsPage: boolean) {
    this.#onItsPage = onItsPage;
    this.visible = this.#visible;
  }

  /** Shown, under shown ancestors, in the running scene. */
  get isOnStage(): boolean {
    return this.node.isLive;
  }

  get isDisposed(): boolean {
    return !this.isValid;
  }

  /** The words of a text, or the title of a label or button; empty for all else. */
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

  /** Its parent, or the nearest UI object above where it hangs under plain nodes. */
  findParent(): UiObject | null {
    for (let node = this.node.parent; node && this.isValid; node = node.parent) {
      const object = Box.of(node);
      if (object instanceof UiObject) return object;
    }
    return null;
  }

  /** Itself and all above it, the root last. */
  get lineage(): UiObject[] {
    return [this, ...(this.findParent()?.lineage ?? [])];
  }

  /** Takes a point measured from its top left corner. */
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

  /** Its size or pivot has changed; also while it is being built. */
  protected onResized(): void {}

  protected override showEnabled(isGrey = !this.enabled): void {
    this.node.addComponent(Grey).enabled = isGrey;
  }
}
