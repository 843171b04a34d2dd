import { assets, firstScreen } from "#engine/assets";
import { box } from "#engine/layout";
import { clamp } from "#engine/math";
import { SOUND } from "#engine/sound";
import { build, Script, type StageLabel, stage, tweenTo, VIEW } from "#engine/stage";
import { leaveEarlyScreen } from "#engine/start";
import { ease } from "#engine/time";
import { Fw } from "../../framework";
import { Views } from "../addresses";
import { adService } from "../ads/ad-service";
import { GameEvent } from "../names";
import { openScreen } from "../open-screen";
import { restoreStates } from "../saves";
import { settleUnfinishedPlay } from "../unfinished-play";

const SUBPACKAGES = ["d3", "res", "sounds"];
/** Milliseconds of the fade to the menu. Without it, the screen would only flash up on a fast connection. */
const FADE_MS = 500;
/** Fractions of the progress bar for the materials and for the menu. */
const SHARE = 0.4;

/** The loading screen: restores the player's data, loads the menu and opens it. After a failure it offers to retry. */
export class LoadView extends Script {
  #progress = 0;

  override async onEnable(): Promise<void> {
    restoreStates();
    await Promise.all([this.#loadFiles(), adService.start().catch((error) => console.log(error))]);
    this.progress = 1;
    await this.#complete();
  }

  get progress(): number {
    return this.#progress;
  }

  set progress(share: number) {
    const groove = this.owner.at("loading/groove");
    this.#progress = clamp(share, 0, 1);
    groove.at("bar").width = groove.width * this.#progress;
    this.owner.at<StageLabel>("loading/tips").text = `资源加载:${Math.round(this.#progress * 100)}%`;
  }

  async #loadFiles(): Promise<void> {
    for (const name of Fw.platform.subpackageStatus ? SUBPACKAGES : [])
      await this.#retryUntilDone(() => this.#loadPackage(name));
    this.progress = 0;
    await Promise.all([this.#load3d(), this.#retryUntilDone(() => this.#loadMenu())]);
  }

  #loadPackage(name: string): Promise<boolean> {
    return new Promise((done) =>
      Fw.platform.loadSubpackage(name, done, (progress) => Object.assign(this, { progress })),
    );
  }

  /** Materials whose picture can't be loaded are shown without it. */
  async #load3d(): Promise<void> {
    Fw.platform.showLoading();
    await new Promise((done) => Fw.d3.loadAllMaterialCache(done, this.#partOfBar()));
    Fw.platform.hideLoading();
  }

  async #loadMenu(): Promise<boolean> {
    const report = this.#partOfBar();
    await assets.load(VIEW, Views.goods, (finished, total) => report(finished / total));
    return assets.isComplete(VIEW, Views.goods);
  }

  #partOfBar(): (share: number) => void {
    let reported = 0;
    return (share) => {
      this.progress += (share - reported) * SHARE;
      reported = share;
    };
  }

  /** Moves this screen's nodes to the stage, so that they can fade out above the next scene. */
  #fadeOut(): void {
    leaveEarlyScreen();
    const afterimage = stage.addChild(build(box("afterimage", { z: 2002 })));
    for (const child of [...this.owner.children]) afterimage.addChild(child);
    const onComplete = () => {
      afterimage.destroy();
      firstScreen.reached();
      prefetch();
    };
    tweenTo(afterimage, { alpha: 0 }, FADE_MS, { easing: ease.sineInOut, onComplete });
  }

  /** Starts the guide when both the ad service has finished and the menu is open. */
  async #complete(): Promise<void> {
    console.log("load complete");
    const exported = new Promise<void>((done) => adService.exportAtLoadEnd(done));
    this.#fadeOut();
    await Promise.all([exported, openScreen(Views.goods).then(settleUnfinishedPlay)]);
    Fw.emit(GameEvent.GuideGoodsView);
  }

  async #retryUntilDone(attempt: () => Promise<boolean>): Promise<void> {
    while (!(await attempt())) {
      this.#showFailure(true);
      await new Promise((tapped) => this.owner.at("failure/BtnRetry").once("click", this, tapped));
      this.#showFailure(false);
    }
  }

  #showFailure(hasFailed: boolean): void {
    leaveEarlyScreen();
    this.owner.at("failure").visible = hasFailed;
    this.owner.at("loading").visible = !hasFailed;
  }
}

/** Loads what the player's first taps will need, the play screen before all others. */
async function prefetch(): Promise<void> {
  await Promise.all([assets.load(VIEW, Views.game), Fw.d3.loadScene3d("GameScene")]);
  for (const address of [Views.coinDialog, Views.superDialog, Views.juDialog]) assets.load(VIEW, address);
  assets.getBundle("main")?.loadFolder(SOUND, "sounds");
}
