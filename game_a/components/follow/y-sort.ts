import { Component, registerComponent } from "#engine/node";
import { loop } from "#engine/time";

/** Smaller movements don't cause sorting. */
const TOLERANCE = 0.01;

/** Draws its node's children in order of their y position, so that lower ones cover higher ones. */
export class YSort extends Component {
  /** Positions at the last sorting, by the ids of the children. */
  readonly #lastPositions = new Map<string, number>();
  #needsSort = false;

  override start(): void {
    this.updateLastPositions();
    loop.on("beforeDraw", this.#sort, this);
  }

  override lateUpdate(): void {
    if (this.checkPositionChanges()) this.#needsSort = true;
  }

  override onDestroy(): void {
    loop.off("beforeDraw", this.#sort, this);
  }

  checkPositionChanges(): boolean {
    return this.node.children.some(({ id, y }) => {
      const last = this.#lastPositions.get(id);
      return last === undefined || Math.abs(y - last) > TOLERANCE;
    });
  }

  updateLastPositions(): void {
    this.#lastPositions.clear();
    for (const { id, y } of this.node.children) this.#lastPositions.set(id, y);
  }

  #sort(): void {
    if (!this.#needsSort) return;
    this.#needsSort = false;
    this.node.sortChildren((a, b) => b.y - a.y);
    this.updateLastPositions();
  }
}

registerComponent("YSort", YSort);
