import { capturing, type Touch } from "../../input";
import { Box, type Node } from "../../node";
import { UiObject } from "../objects/object";
import { UiEvent } from "./event";
import { Press } from "./press";

/** Translates the touches of the nodes below a root into the events of its objects. */
export class Presses {
  #press: Press | null = null;

  constructor(private readonly root: UiObject) {
    // Before the nodes below, so that none of them can keep the end of a touch from the UI.
    root.node.on(capturing("touch-start"), this.#onStart, this);
    root.node.on(capturing("touch-move"), this.#onMove, this);
    root.node.on(capturing("touch-end"), this.#onEnd, this);
    root.node.on(capturing("touch-cancel"), this.#onEnd, this);
    root.node.on(capturing("wheel"), this.#onWheel, this);
  }

  cancelClick(touchId: number): void {
    if (this.#press?.id === touchId) this.#press.cancelClick();
  }

  #onStart({ id, target, location }: Touch): void {
    this.#press = new Press(id, this.root, this.#ownerOf(target), this.root.fromWorld(location));
    this.#press.begin();
  }

  #onMove({ location }: Touch): void {
    this.#press?.move(this.root.fromWorld(location));
  }

  #onEnd({ type, location }: Touch): void {
    const press = this.#press;
    press?.end(this.root.fromWorld(location), type === "touch-end");
    if (this.#press === press) this.#press = null;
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
