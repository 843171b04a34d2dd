import type { Point } from "#engine/math";
import { ease, stopTweens, tween } from "#engine/time";
import { type UiComponent, type UiObject, UiPackage } from "#engine/ui";

/** Rings around the spots that keep a preview red. */
export class ClashMarks {
  readonly #marks: UiObject[] = [];

  /** They lie right above `picture`, and so below the handles. */
  constructor(
    private readonly ctrl: UiComponent,
    private readonly picture: UiObject,
  ) {}

  showAt(worldSpots: Point[]): void {
    while (this.#marks.length < worldSpots.length) this.#marks.push(this.#build());
    for (const [index, mark] of this.#marks.entries()) {
      mark.visible = index < worldSpots.length;
      if (!mark.visible) continue;
      const { x, y } = this.ctrl.fromWorld(worldSpots[index]);
      mark.setPosition(x, y);
    }
  }

  /** They close in from afar. */
  flare(): void {
    for (const mark of this.#marks) {
      stopTweens(mark);
      mark.setScale(4);
      tween(mark).to(0.45, { scaleX: 1, scaleY: 1 }, { easing: ease.cubicOut }).start();
    }
  }

  #build(): UiObject {
    const { ctrl, picture } = this;
    return ctrl.addChild(UiPackage.create("Kelto", "clash")!, ctrl.children.indexOf(picture) + 1);
  }
}
