import type { Point } from "#engine/math";
import { ease, stopTweens, tween } from "#engine/time";
import { type UiComponent, type UiObject, UiPackage } from "#engine/ui";

/** Rings around the spots that make a preview invalid (red). */
export class ClashMarks {
  readonly #marks: UiObject[] = [];

  constructor(private readonly page: UiComponent) {}

  /** Above everything else on the page, since the handles of another preview may lie on the spots. */
  showAt(worldSpots: Point[]): void {
    const isNew = worldSpots.length > 0 && !this.#marks.some(({ visible }) => visible);
    while (this.#marks.length < worldSpots.length) this.#marks.push(UiPackage.create("Kelto", "clash")!);
    for (const [index, mark] of this.#marks.entries()) {
      mark.visible = index < worldSpots.length;
      if (!mark.visible) continue;
      const { x, y } = this.page.fromWorld(worldSpots[index]);
      this.page.addChild(mark).setPosition(x, y);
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

  destroy(): void {
    for (const mark of this.#marks.splice(0)) {
      stopTweens(mark);
      mark.destroy();
    }
  }
}
