import { capturing, type Touch } from "#engine/input";
import type { Point } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { clock } from "#engine/time";

const TOO_SOON_MS = 350;
const REACH = 60;
/** After this time a burst counts, since the player may be tapping quickly because nothing happens. */
const BURST_MS = 1000;

/**
 * Ignores the second tap of a double tap, and all others of a burst, if the first one has opened or closed a page, since
 * they weren't meant for what is there now. Add it to the node above all layers.
 */
export class SecondTaps extends Component {
  /** The last tap that wasn't ignored. `at` is the time of the last tap of its burst. */
  #last?: { page: Node; since: number; at: number; location: Point };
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
      clock.now - last.since < BURST_MS &&
      touch.location.distanceTo(last.location) < REACH &&
      this.#pageOf(touch.target) !== last.page;
    this.#ignored.delete(touch.id);
    if (!isSecond) return;
    last.at = clock.now;
    this.#ignored.add(touch.id);
    touch.stop();
  }

  #onMore(touch: Touch): void {
    if (this.#ignored.has(touch.id)) touch.stop();
    else if (touch.lifted) {
      const [page, now] = [this.#pageOf(touch.target), clock.now];
      this.#last = { page, since: now, at: now, location: touch.location };
    }
  }

  /** The page on a layer that contains the node. */
  #pageOf(node: Node): Node {
    let page = node;
    while (page.parent && page.parent.parent !== this.node) page = page.parent;
    return page;
  }
}
