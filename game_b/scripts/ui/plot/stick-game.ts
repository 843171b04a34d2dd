import { Label, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { stopTweens, tween } from "#engine/time";
import { Core, type DuelTalk, GameUtil, Util } from "../../core";
import { Scene } from "./scene";

type Line = [languageId: number, bubble: 1 | 2];

const TUG = 0.05;
/** How far the pole comes over to the hero's side. */
const GROUND_WON = 36;

/** A tug of war over a clothes pole. Now and then the two stop to quarrel. */
export class StickGame extends Scene {
  grabStickTalk: DuelTalk = [];
  bPauseGrabStick = false;
  talkDataArr: Line[] = [];
  bFinishTalk = false;
  dialogIntervalTime = 3;

  listen(): void {
    this.node("grabStickBtn").on("click", () => this.refreshGrabStickProgress(TUG));
  }

  async play(): Promise<void> {
    GameUtil.reportAnalytics("plot", { title: 5 });
    Core.data.addPlot(3);
    Core.audio2.playMusic("plot/audio/1/bgm", false);
    Core.audio2.playSound("plot/audio/1/grabStick", true);
    this.page.hideAllPlot();
    await this.page.cast.load();
    this.node("plot4Nd").active = true;
    Util.playSkel(this.#fighters, 0, "play1", true);
    this.#hideBubbles();
    this.#bar.fillRange = 0;
    this.bPauseGrabStick = false;
    this.grabStickTalk = Util.clone(Core.config.getConstantConfig("GrabStickTalk"));
  }

  refreshGrabStickProgress(amount: number): void {
    if (this.bPauseGrabStick) {
      if (this.bFinishTalk) this.playGrabStickDialog();
      return;
    }
    if (this.#bar.fillRange >= 1) return;
    this.#bar.fillRange += amount;
    this.#tug();
    const reached = this.grabStickTalk.findIndex(([percent]) => this.#bar.fillRange >= percent / 100);
    if (reached >= 0) {
      const [[, ...lines]] = this.grabStickTalk.splice(reached, 1);
      this.bPauseGrabStick = true;
      this.talkDataArr = lines;
      this.playGrabStickDialog();
    }
    if (this.#bar.fillRange >= 1) this.#finish();
  }

  /** The next line, or back to the struggle. */
  readonly playGrabStickDialog = (): void => {
    this.page.unschedule(this.playGrabStickDialog);
    if (this.#bar.fillRange < 1) Core.printer.stop(true);
    const line = this.talkDataArr.shift();
    if (!line) {
      this.bPauseGrabStick = false;
      return;
    }
    const [languageId, place] = line;
    this.#hideBubbles();
    const [bubble, label] = [this.node(`plot4Dialog${place}Nd`), this.page.rc.get(`plot4Dialog${place}Lb`, Label)];
    this.page.speakIn(bubble, label);
    Core.printer.init({
      words: Core.config.getLanguage(languageId),
      wordLb: label,
      dialogNode: bubble,
      startCb: () => {
        this.bFinishTalk = false;
      },
      completeCb: () => {
        this.bFinishTalk = true;
        this.page.unschedule(this.playGrabStickDialog);
        this.page.scheduleOnce(this.playGrabStickDialog, this.dialogIntervalTime);
      },
    });
  };

  get #bar(): Sprite {
    return this.page.rc.get("plot4ProgressSp", Sprite);
  }

  get #fighters(): Skeleton {
    return this.page.rc.get("grabStickSkel", Skeleton);
  }

  #hideBubbles(): void {
    for (const key of ["plot4Dialog1Nd", "plot4Dialog2Nd"]) this.node(key).active = false;
  }

  /** Each press is seen. */
  #tug(): void {
    const { node } = this.#fighters;
    const x = (this.#bar.fillRange - 0.3) * GROUND_WON;
    stopTweens(node);
    tween(node)
      .to(0.05, { x: x + 26, angle: -2 })
      .to(0.16, { x, angle: 0 })
      .start();
  }

  async #finish(): Promise<void> {
    Core.audio2.stopEffects();
    Util.playSkel(this.#fighters, 0, "play2", false);
    await this.page.blackInterlude({ time: 2 });
    this.page.playClosing();
  }
}
