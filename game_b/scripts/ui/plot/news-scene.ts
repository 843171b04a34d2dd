import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { Core, GameUtil, Util } from "../../core";
import { stopRain } from "./rain-scene";
import { Scene } from "./scene";

const ACCIDENT = "plot/audio/accident";
const NEWS = "plot/audio/news";

const fadeIn = (node: Node, time: number) =>
  new Promise<void>((completeCb) => Util.fadeInAct(node, { time, completeCb: () => completeCb() }));

/** The car accident, followed by a report in the news. */
export class NewsScene extends Scene {
  /** 1: the accident; 2: from the black screen before the news on; 3: the player has skipped the news. */
  plot2Id = 0;

  play(): void {
    Core.data.addPlot(1);
    this.page.hideAllPlot();
    stopRain();
    this.page.loadCast();
    const scene = this.node("plot2Nd");
    stopTweens(scene);
    scene.setScale(1);
    scene.y = 0;
    scene.active = true;
    for (const part of scene.children) part.active = false;
    this.#crash();
  }

  skip(): void {
    if (this.plot2Id === 1) this.#news(true);
    else if (this.plot2Id === 2) this.#leave();
  }

  async #crash(): Promise<void> {
    GameUtil.reportAnalytics("plot", { title: 2 });
    this.plot2Id = 1;
    this.node("skipNd").active = true;
    const [dialog, caption, picture] = ["plot2dialog", "plot2BombLb", "plot2BombNd"].map((key) => this.node(key));
    dialog.active = true;
    for (const part of dialog.children) part.active = false;
    Core.audio2.playSound(ACCIDENT);
    await fadeIn(caption, 1.4);
    if (this.plot2Id !== 1) return;
    await fadeIn(picture, 0.1);
    if (this.plot2Id !== 1) return;
    Util.shakeEffectAct(picture, { duration: 0.3, shakeEffctCoef: 3 });
    await this.pause(0.3);
    if (this.plot2Id === 1) this.#news(false);
  }

  async #news(isSkipped: boolean): Promise<void> {
    this.plot2Id = 2;
    if (!isSkipped) await this.page.blackInterlude({ time: 2, delayTime: 0.5 });
    if (this.plot2Id !== 2) return;
    GameUtil.reportAnalytics("plot", { title: 3 });
    Core.audio2.stopEffect(ACCIDENT);
    this.node("skipNd").active = true;
    Core.audio2.playSound(NEWS);
    this.#runTicker();
    this.node("plot2dialog").active = false;
    this.node("plot2bg2").active = true;
    Util.fadeOutAct(this.node("plot2bg1"), { time: 3, initOpacity: 255 });
    tween(this.node("plot2Nd"))
      .to(3, { ...scaled(1.25), y: -165 }, { easing: ease.sineInOut })
      .start();
    await this.pause(4);
    if (this.plot2Id !== 2) return;
    await this.page.blackInterlude({ time: 3.5, delayTime: 0.5 });
    if (this.plot2Id === 2) this.page.playPlot3();
  }

  async #runTicker(): Promise<void> {
    await this.pause(1.2);
    const words = this.node("plot2Word");
    Util.fadeInAct(words.parent!, { time: 0.2 });
    words.setPosition(1010, -100);
    stopTweens(words);
    tween(words).to(15, { x: -1010, y: 85 }).start();
  }

  async #leave(): Promise<void> {
    this.plot2Id = 3;
    await this.page.blackInterlude({ time: 1, delayTime: 0.5 });
    this.page.playPlot3();
  }
}

export const stopNews = () => Core.audio2.stopEffect(NEWS);
