import { Component, registerComponent } from "#engine/node";
import { loop } from "#engine/time";

/** A child that moved no farther keeps its place. */
const TOLERANCE = 0.01;

/** Draws its node's children from the highest to the lowest, so that the nearer stand in front. */
export class YSort extends Component {
  /** By the ids of the children, as they were last sorted. */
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
