/*
 * Lays the children in a row and moves them all each frame; one that has left the screen is put
 * behind the last. `#way` gives the direction's sign, so the same formulas serve both directions.
 */
import { screen } from "#engine/draw";
import { clone, type Node } from "#engine/node";
import { ComponentBase } from "../pages/component-base";

/** Moves its node's children in an endless loop. */
export class ImgLoop extends ComponentBase {
  bMoveToLeft = true;
  /** Design pixels per second. */
  speed = 20;

  override onLoad(): void {
    super.onLoad();
    const { children } = this.node;
    // A single piece would leave a gap when it moves, so a copy follows it.
    if (children.length === 1) this.node.addChild(clone(children[0]));
    for (const [index, piece] of this.node.children.entries()) {
      const offset = Math.max(0, (screen.visibleSize.width - piece.width) / 2);
      // Places are multiples of the piece's own width, so the pieces must be equally wide. Moving
      // left on a screen 750 wide, pieces of 500 start at -125 and 375, the first one flush with
      // the left edge.
      piece.x = -this.#way * (index * piece.width - offset);
    }
  }

  override update(dt: number): void {
    super.update(dt);
    for (const piece of this.node.children) {
      const gone = (screen.visibleSize.width + piece.width) / 2;
      if (piece.x * this.#way > gone) piece.x = this.#end - this.#way * piece.width;
      piece.x += this.#way * this.speed * dt;
    }
  }

  get #way(): number {
    return this.bMoveToLeft ? -1 : 1;
  }

  /** The end of the last child. */
  get #end(): number {
    // Multiplied by the direction, the rearmost place is the smallest: moving left, -100 and 400
    // become 100 and -400, which gives 400.
    const places = this.node.children.map(({ x }: Node) => x * this.#way);
    return Math.min(...places) * this.#way;
  }
}
