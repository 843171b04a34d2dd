import type { Point } from "#engine/math";
import { StageImage, type StageNode } from "#engine/stage";
import { getrotation } from "../workshop/swipe";

const PICTURE = "texturl/main/waveline.png";
const LENGTH = 988;

/** A bright line from the start of a swipe to the finger. */
export class SwingLine {
  #line: StageImage | null = null;

  constructor(private readonly scene: StageNode) {}

  show(from: Point, to: Point): void {
    this.#line ??= this.#make();
    this.#line.setPosition(from.x, from.y);
    this.#line.rotation = getrotation(from, to) + 90;
    this.#line.setScale(Math.hypot(to.x - from.x, to.y - from.y) / LENGTH);
  }

  hide(): void {
    this.#line?.destroy();
    this.#line = null;
  }

  #make(): StageImage {
    const line = this.scene.addChild(new StageImage("waveline"));
    line.skin = PICTURE;
    line.setPivot(0.5, 1, true);
    line.alpha = 0.3;
    return line;
  }
}
