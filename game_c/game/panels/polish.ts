import { clamp } from "#engine/math";
import { Fw } from "../../framework";
import { GameEvent, GameStep } from "../names";
import { atHead, groove, hint, sparks, throwSparks } from "../pieces";
import { BannerPanel, panel } from "./step-panel";

const BAR_MAX = 638;

/** Polishing: how much of the work shines. */
export class Panel7 extends BannerPanel {
  override onEnable(): void {
    this.#setProgress(0.05);
    Fw.on(GameEvent.PolishProgress, this, this.#setProgress);
    super.onEnable();
  }

  override onMouseDown(): void {
    this.owner.at("guidePaoguangAni").visible = false;
  }

  #setProgress(progress: number): void {
    const [bar, tip] = [this.owner.at("head/groove/bar"), this.owner.at("head/groove/sparks")];
    const width = BAR_MAX * clamp(progress, 0, 1);
    tip.x = width - 16;
    if (width > bar.width && bar.width > 0) throwSparks(tip, 1);
    bar.width = width;
    if (progress < 1 || Fw.state.gameStep !== GameStep.polish) return;
    Fw.state.gameStep = GameStep.result;
    this.goTo(8);
    Fw.emit(GameEvent.PolishComplete);
    Fw.emit(GameEvent.HidePaoguang);
  }
}

export const polishPanel = () =>
  panel("Panel7", Panel7, [
    atHead([groove(375, 216, BAR_MAX, sparks(0, 24))]),
    hint("guidePaoguangAni", { x: 270, y: 560 }, 1.8, [
      [210, 60],
      [0, 120],
      [210, 180],
      [0, 240],
    ]),
  ]);
