import { capturing, type Touch } from "#engine/input";
import type { Point } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { clock } from "#engine/time";

const TOO_SOON_MS = 250;
const REACH = 60;

/**
 * Keeps the second half of a double tap from the page that the first half has opened: what lies there wasn't meant.
 * It belongs on the node above all layers.
 */
export class SecondTaps extends Component {
  #last?: { page: Node; at: number; location: Point };
  readonly #ignored = new Set<number>();

  override onLoad(): void {
    this.node.on(capturing("touch-start"), this.#onStart, this);
    for (const type of ["touch-move", "touch-end", "touch-cancel"] as const)
      this.node.on(capturing(type), this.#onMore, this);
  }

  #onStart(touch: Touch): void {
    const last = this.#last;
    const isSecond =
      last !== undefined &&
      clock.now - last.at < TOO_SOON_MS &&
      touch.location.distanceTo(last.location) < REACH &&
      this.#pageOf(touch.target) !== last.page;
    this.#ignored.delete(touch.id);
    if (!isSecond) return;
    this.#ignored.add(touch.id);
    touch.stop();
  }

  #onMore(touch: Touch): void {
    if (this.#ignored.has(touch.id)) touch.stop();
    else if (touch.lifted) this.#last = { page: this.#pageOf(touch.target), at: clock.now, location: touch.location };
  }

  /** What stands on a layer, and holds the node. */
  #pageOf(node: Node): Node {
    let page = node;
    while (page.parent && page.parent.parent !== this.node) page = page.parent;
    return page;
  }
}
