import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { Button } from "#engine/widgets";
import { Core, type DuelTalk, GameUtil, Util } from "../../core";
import { Scene } from "./scene";

type Line = [languageId: number, bubble: 1 | 2];

const TUG = 0.05;
/** A finished line stays at least this long. */
const READING_SECONDS = 0.8;
/** How far the pole moves to the hero's side. */
const GROUND_WON = 40;
/** How far the uncle pulls it back while the player doesn't tap. The bar doesn't fall. */
const GROUND_LOST = 28;
/** Start and width of the progress bar. The fist is at the end of its filling. */
const FILLING = { x: -272, width: 544 };
const SPARKS = 5;

/** A tug of war over a clothes pole, which is interrupted by dialogues. */
export class StickGame extends Scene {
  grabStickTalk: DuelTalk = [];
  bPauseGrabStick = false;
  talkDataArr: Line[] = [];
  bFinishTalk = false;
  dialogIntervalTime = 3;

  listen(): void {
    const button = this.node("grabStickBtn");
    button.on("click", () => this.refreshGrabStickProgress(TUG));
    // During a dialogue the button is disabled, but a touch still shows the next line.
    button.on("touch-start", () => {
      if (this.bPauseGrabStick) this.refreshGrabStickProgress(TUG);
    });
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
    this.#fill(0);
    this.#quarrel(false);
    this.grabStickTalk = Util.clone(Core.config.getConstantConfig("GrabStickTalk"));
  }

  refreshGrabStickProgress(amount: number): void {
    if (this.bPauseGrabStick) {
      if (this.bFinishTalk) this.playGrabStickDialog();
      return;
    }
    if (this.#bar.fillRange >= 1) return;
    this.#fill(this.#bar.fillRange + amount);
    this.#tug();
    const reached = this.grabStickTalk.findIndex(([percent]) => this.#bar.fillRange >= percent / 100);
    if (reached >= 0) {
      const [[, ...lines]] = this.grabStickTalk.splice(reached, 1);
      this.#quarrel(true);
      this.talkDataArr = lines;
      this.playGrabStickDialog();
    }
    if (this.#bar.fillRange >= 1) this.#finish();
  }

  /** Shows the next line, or continues the fight. */
  readonly playGrabStickDialog = (): void => {
    this.page.unschedule(this.playGrabStickDialog);
    if (this.#bar.fillRange < 1) Core.printer.stop(true);
    const line = this.talkDataArr.shift();
    if (!line) {
      this.#quarrel(false);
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
        this.page.unschedule(this.#allowNext);
        this.bFinishTalk = false;
      },
      completeCb: () => {
        this.page.scheduleOnce(this.#allowNext, READING_SECONDS);
        this.page.unschedule(this.playGrabStickDialog);
        this.page.scheduleOnce(this.playGrabStickDialog, this.dialogIntervalTime);
      },
    });
  };

  /** Only now, since a player who is still hammering the button would skip the line. */
  readonly #allowNext = (): void => {
    this.bFinishTalk = true;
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

  #fill(amount: number): void {
    this.#bar.fillRange = amount;
    this.node("plot4Fist").x = FILLING.x + FILLING.width * Math.min(1, amount);
  }

  /** Starts or ends a dialogue. Taps only count while they fight. */
  #quarrel(isOn: boolean): void {
    this.bPauseGrabStick = isOn;
    if (isOn) stopTweens(this.node("plot4Fist"));
    this.#fighters.timeScale = isOn ? 0.35 : 1;
    const button = this.page.rc.get("grabStickBtn", Button);
    if (button.interactable !== isOn) return;
    button.interactable = !isOn;
    if (!isOn) this.#bounce(button.node, 1.14);
  }

  #bounce(node: Node, size: number): void {
    stopTweens(node);
    node.setScale(size);
    tween(node).to(0.3, scaled(1), { easing: ease.backOut }).start();
  }

  /** Effects for each tap. */
  #tug(): void {
    Core.audio2.playSound("plot/audio/1/wave");
    this.page.rc.get("plot4Sparks", Particles).emit(SPARKS);
    this.#bounce(this.node("plot4Bar"), 1.05);
    const { node } = this.#fighters;
    const x = (this.#bar.fillRange - 0.3) * GROUND_WON;
    stopTweens(node);
    tween(node)
      .to(0.05, { x: x + 26, angle: -2 })
      .to(0.16, { x, angle: 0 })
      .delay(0.25)
      .to(0.9, { x: x - GROUND_LOST, angle: 2.5 }, { easing: ease.sineInOut })
      .start();
    this.#strain();
  }

  /** The fist on the bar trembles until the next tap. */
  #strain(): void {
    const fist = this.node("plot4Fist");
    stopTweens(fist);
    fist.angle = 0;
    tween(fist)
      .delay(0.45)
      .call(() => tween(fist).to(0.05, { angle: 9 }).to(0.05, { angle: -9 }).forever().start())
      .start();
  }

  async #finish(): Promise<void> {
    Core.audio2.stopEffects();
    stopTweens(this.node("plot4Fist"));
    this.page.rc.get("plot4Sparks", Particles).emit(4 * SPARKS);
    Util.playSkel(this.#fighters, 0, "play2", false);
    await this.page.blackInterlude({ time: 2 });
    this.page.playClosing();
  }
}
