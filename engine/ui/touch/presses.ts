import { capturing, type Touch } from "../../input";
import { Box, type Node } from "../../node";
import { UiObject } from "../objects/object";
import { UiEvent } from "./event";
import { Press } from "./press";

/** Converts touch events of the root's nodes to UI events. */
export class Presses {
  /** By finger. There are only several if the root's node has `multitouch`. */
  readonly #presses = new Map<number, Press>();

  constructor(private readonly root: UiObject) {
    // The capture phase is used, because nodes could stop the events.
    root.node.on(capturing("touch-start"), this.#onStart, this);
    root.node.on(capturing("touch-move"), this.#onMove, this);
    root.node.on(capturing("touch-end"), this.#onEnd, this);
    root.node.on(capturing("touch-cancel"), this.#onEnd, this);
    root.node.on(capturing("wheel"), this.#onWheel, this);
  }

  /** In the order in which they started. */
  get all(): Press[] {
    return [...this.#presses.values()];
  }

  cancelClick(touchId: number): void {
    this.#presses.get(touchId)?.cancelClick();
  }

  #onStart({ id, target, location }: Touch): void {
    const press = new Press(id, this.root, this.#ownerOf(target), this.root.fromWorld(location));
    this.#presses.set(id, press);
    press.begin();
  }

  #onMove({ id, location }: Touch): void {
    this.#presses.get(id)?.move(this.root.fromWorld(location));
  }

  #onEnd({ id, type, location }: Touch): void {
    const press = this.#presses.get(id);
    press?.end(this.root.fromWorld(location), type === "touch-end");
    if (this.#presses.get(id) === press) this.#presses.delete(id);
  }

  #onWheel({ target, location, wheel }: Touch): void {
    const event = new UiEvent("wheel", this.#ownerOf(target));
    Object.assign(event, { wheelDelta: 0 - wheel, position: this.root.fromWorld(location) }).rise();
  }

  #ownerOf(node: Node | null): UiObject {
    if (!node) return this.root;
    const box = Box.of(node);
    return box instanceof UiObject ? box : this.#ownerOf(node.parent);
  }
}
