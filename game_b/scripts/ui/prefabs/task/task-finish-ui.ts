/*
 * Runs a short announcement on tweens and then destroys its own node. The stamp lands after 0.08 +
 * 0.16 = 0.24 seconds and throws sparks; plate and symbol begin to shrink at 1.2 seconds and are
 * gone at 1.32.
 */
import { Particles } from "#engine/draw";
import { ease, scaled, tween } from "#engine/time";
import type { TaskRow } from "../../../core";
import { FOLD_SECONDS, TaskBar } from "./task-bar";

const SHOWN_SECONDS = 1.2;

/** Shows for a moment, above all pages, which task was finished. */
export class TaskFinishUI extends TaskBar<{ taskConfig: TaskRow }> {
  override initView(): void {
    if (!this.data) return;
    // Must come before the centring below, which uses the plate's new width.
    this.showTitle(this.data.taskConfig);
    const plate = this.rc.get("taskBar");
    const sign = this.rc.get("doneNd");
    // Centres the plate and the symbol together.
    this.node.x = -(plate.x + plate.width) / 2;
    this.#arrive();
    tween(plate)
      .delay(SHOWN_SECONDS)
      .to(FOLD_SECONDS, { scaleX: 0 })
      .call(() => this.node.destroy())
      .start();
    // Needs no callback, as the plate's tween ends at the same time and removes both.
    tween(sign).delay(SHOWN_SECONDS).to(FOLD_SECONDS, scaled(0)).start();
  }

  /** A stamp is pressed onto the scroll. */
  #arrive(): void {
    const stamp = this.rc.get("stampNd");
    stamp.setScale(2.6);
    stamp.opacity = 0;
    tween(stamp)
      .delay(0.08)
      .to(0.16, { scaleX: 1, scaleY: 1, opacity: 255 }, { easing: ease.quadIn })
      .call(() => this.rc.get("sparksNd", Particles).emit(12, { speed: [200, 550], size: [14, 36] }))
      .start();
    // The final height is read before the shift, so the tween leads back to it.
    const { y } = this.node;
    this.node.y = y + 40;
    tween(this.node).to(0.2, { y }, { easing: ease.backOut }).start();
  }
}
