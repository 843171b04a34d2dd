/*
 * Shows polishing progress as a bar and ends the step when it is complete. PolishProgress events
 * feed #setProgress, which at 1 or more sets the step to result, opens panel 8 and emits the
 * events that finish polishing. The hint's path depends on the carving's mesh.
 */
import { clamp, toRadians } from "#engine/math";
import { STAND_IN } from "../../assets/main/models/paths";
import { Fw } from "../../framework";
import { GameEvent, GameStep } from "../names";
import { atHead, groove, Hint, hint, sparks, throwSparks, type Way } from "../pieces";
import { BannerPanel, panel } from "./step-panel";

const BAR_MAX = 638;

/** Path of the hint's finger, from the top left of the stage. It avoids the holes of all carvings. */
const DOWN_THE_MIDDLE: Way = [
  [335, 510],
  [420, 570],
  [335, 640],
  [420, 710],
  [335, 780],
];
/**
 * A half circle from the left over the top to the right: y grows downwards, so the sine is
 * subtracted. A radius of 236 starts at (139, 664), peaks at (375, 428) and ends at (611, 664).
 */
const overRing = (radius: number): Way =>
  [180, 150, 120, 90, 60, 30, 0].map((angle) => {
    const turn = toRadians(angle);
    return [375 + radius * Math.cos(turn), 664 - radius * Math.sin(turn)];
  });
const WAYS: Record<string, Way> = {
  shouzhuo: overRing(236),
  [STAND_IN]: overRing(200),
  jiezhi: [
    [330, 470],
    [430, 480],
    [460, 610],
    [535, 699],
    [535, 815],
    [460, 904],
  ],
  ruyi: [
    [455, 480],
    [400, 600],
    [385, 720],
    [320, 820],
    [225, 890],
  ],
};

/** The polishing step, with its progress bar. */
export class Panel7 extends BannerPanel {
  override onEnable(): void {
    this.#setProgress(0.05);
    Fw.on(GameEvent.PolishProgress, this, this.#setProgress);
    super.onEnable();
    const guide = this.owner.at("guidePaoguangAni");
    const [[x, y], ...way] = WAYS[Fw.state.selectGoodsMesh] ?? DOWN_THE_MIDDLE;
    Object.assign(guide, { x, y });
    // Later spots are relative to the first one, where the guide stands: for jiezhi, (430, 480)
    // becomes (100, 10).
    guide.getScript(Hint)!.follow(way.map((spot) => [spot[0] - x, spot[1] - y]));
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
    // Completion moves the step on from polish, so further progress of 1 or more can't finish
    // twice.
    if (progress < 1 || Fw.state.gameStep !== GameStep.polish) return;
    Fw.state.gameStep = GameStep.result;
    this.owner.at("guidePaoguangAni").getScript(Hint)!.learn();
    this.goTo(8);
    Fw.emit(GameEvent.PolishComplete);
    Fw.emit(GameEvent.HidePaoguang);
  }
}

export const polishPanel = () =>
  panel("Panel7", Panel7, [atHead([groove(375, 216, BAR_MAX, sparks(0, 24))]), hint("guidePaoguangAni", {}, 1.8)]);
