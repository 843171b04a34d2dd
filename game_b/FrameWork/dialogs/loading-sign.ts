import { Component } from "#engine/node";

const HOP = 22;
const HOPS_PER_SECOND = 1.2;
/** The delay between neighbours, as a share of a hop. */
const DELAY = 0.18;

/** Lets its children hop one after another. */
export class LoadingSign extends Component {
  #time = 0;

  override update(dt: number): void {
    this.#time += dt;
    for (const [at, dot] of this.node.children.entries())
      dot.y = HOP * Math.max(0, Math.sin((this.#time * HOPS_PER_SECOND - at * DELAY) * 2 * Math.PI));
  }
}
