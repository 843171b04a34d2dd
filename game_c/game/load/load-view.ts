import { assets, firstScreen } from "#engine/assets";
import { box, needsOf } from "#engine/layout";
import { clamp } from "#engine/math";
import { SOUND } from "#engine/sound";
import { build, Script, type StageLabel, stage, tweenTo, VIEW } from "#engine/stage";
import { ease } from "#engine/time";
import { Fw } from "../../framework";
import { Views } from "../addresses";
import { adService } from "../ads/ad-service";
import { GameEvent } from "../names";
import { openScreen } from "../open-screen";
import { restoreStates } from "../saves";

const SUBPACKAGES = ["d3", "res", "sounds"];
/** The screen melts into the menu, so that on a fast line it doesn't just flash. */
const MELTING_MS = 500;
/** Of the bar, for the materials and for the menu. */
const SHARE = 0.4;

/** Restores the player, fetches what the menu needs, and opens it. Where a download fails, it asks to try again. */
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
      await this.#insist(() => this.#loadPackage(name));
    this.progress = 0;
    await Promise.all([this.#load3d(), this.#insist(() => this.#loadMenu())]);
  }

  #loadPackage(name: string): Promise<boolean> {
    return new Promise((done) =>
      Fw.platform.loadSubpackage(name, done, (progress) => Object.assign(this, { progress })),
    );
  }

  /** A material whose picture is missing does without it. */
  async #load3d(): Promise<void> {
    Fw.platform.showLoading();
    await new Promise((done) => Fw.d3.loadAllMaterialCache(done, this.#partOfBar()));
    Fw.platform.hideLoading();
  }

  async #loadMenu(): Promise<boolean> {
    const report = this.#partOfBar();
    const menu = await assets.load(VIEW, Views.goods, (finished, total) => report(finished / total));
    if (!menu) return false;
    // A view loads without the pictures that have failed.
    const pictures = await Promise.all(needsOf(menu.layout).map(({ kind, address }) => assets.load(kind, address)));
    return !pictures.includes(null);
  }

  #partOfBar(): (share: number) => void {
    let reported = 0;
    return (share) => {
      this.progress += (share - reported) * SHARE;
      reported = share;
    };
  }

  /** Its things outlive the scene, over the next one. */
  #melt(): void {
    const afterimage = stage.addChild(build(box("afterimage", { z: 2002 })));
    for (const child of [...this.owner.children]) afterimage.addChild(child);
    const onComplete = () => {
      afterimage.destroy();
      firstScreen.reached();
      prefetch();
    };
    tweenTo(afterimage, { alpha: 0 }, MELTING_MS, { easing: ease.sineInOut, onComplete });
  }

  /** The guide is called once the service is done and the menu listens. */
  async #complete(): Promise<void> {
    console.log("load complete");
    const exported = new Promise<void>((done) => adService.exportAtLoadEnd(done));
    this.#melt();
    await Promise.all([exported, openScreen(Views.goods)]);
    Fw.emit(GameEvent.GuideGoodsView);
  }

  async #insist(attempt: () => Promise<boolean>): Promise<void> {
    while (!(await attempt())) {
      this.#showFailure(true);
      await new Promise((tapped) => this.owner.at("failure/BtnRetry").once("click", this, tapped));
      this.#showFailure(false);
    }
  }

  #showFailure(hasFailed: boolean): void {
    this.owner.at("failure").visible = hasFailed;
    this.owner.at("loading").visible = !hasFailed;
  }
}

/** What the first taps will need. */
function prefetch(): void {
  for (const address of [Views.coinDialog, Views.superDialog, Views.juDialog, Views.game]) assets.load(VIEW, address);
  assets.getBundle("main")?.loadFolder(SOUND, "sounds");
}
