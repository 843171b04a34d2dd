import { type StageNode, stage, tweenTo, type View } from "#engine/stage";
import { ease } from "#engine/time";
import { MOVE_MS } from "./motion";

/** Slides the step panels in from the right and out to the left. They are kept until the screen closes. */
export class PanelRail {
  #shown: StageNode | null = null;

  constructor(
    private readonly page: StageNode,
    private readonly views: (View | null)[],
  ) {}

  /** Creates a new panel each time. Numbers start at 1. */
  show(number: number): void {
    if (this.#shown) slide(this.#shown, -stage.width);
    this.#shown = this.views[number - 1]?.create() ?? null;
    if (!this.#shown) return;
    this.#shown.x = stage.width;
    slide(this.#shown, 0);
    this.page.addChild(this.#shown);
  }
}

const slide = (panel: StageNode, x: number) => tweenTo(panel, { x }, MOVE_MS, { easing: ease.cubicOut });
