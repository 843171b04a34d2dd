import type { Point } from "#engine/math";
import { ease, stopTweens, tween } from "#engine/time";
import { type UiComponent, type UiObject, UiPackage } from "#engine/ui";

/** Rings around the spots that make a preview invalid (red). */
export class ClashMarks {
  readonly #marks: UiObject[] = [];

  /** Drawn directly above `picture`, and so below the handles. */
  constructor(
    private readonly ctrl: UiComponent,
    private readonly picture: UiObject,
  ) {}

  showAt(worldSpots: Point[]): void {
    const isNew = worldSpots.length > 0 && !this.#marks.some(({ visible }) => visible);
    while (this.#marks.length < worldSpots.length) this.#marks.push(this.#build());
    for (const [index, mark] of this.#marks.entries()) {
      mark.visible = index < worldSpots.length;
      if (!mark.visible) continue;
      const { x, y } = this.ctrl.fromWorld(worldSpots[index]);
      mark.setPosition(x, y);
    }
    if (isNew) this.flare();
  }

  /** Animates the rings inwards from a larger radius, to draw attention to them. */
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
