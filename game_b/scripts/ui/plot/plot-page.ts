import { firstScreen } from "#engine/assets";
import { ease, stopTweens, tween } from "#engine/time";
import { Core, LAYER, loadMainPage, prepare, UI_PATH, Util } from "../../core";
import { StagePage } from "../prefabs/stage/stage-page";
import { Cast } from "./cast";
import { ClosingScene } from "./closing-scene";
import { DinnerScene } from "./dinner-scene";
import { NewsScene } from "./news-scene";
import { RainScene } from "./rain-scene";
import { StickGame } from "./stick-game";

const RETRY_SECONDS = 3;

interface BlackOptions {
  time?: number;
  delayTime?: number;
  bHideBlack?: boolean;
}

/** The opening story, in four steps. A player who leaves the game returns to the start of the current step. */
export class PlotPage extends StagePage<{ bGm?: boolean } | undefined> {
  override bCoverScreen = true;
  /** It stays dark until its first scene is loaded. */
  override bAppearAtOnce = true;

  readonly cast = new Cast(this);
  readonly #rain = new RainScene(this);
  readonly #news = new NewsScene(this);
  readonly #dinner = new DinnerScene(this);
  readonly #stick = new StickGame(this);
  readonly #closing = new ClosingScene(this);

  override initNode(): void {
    for (const key of ["black2", "black2Lb", "speedNd", "skipNd"]) this.rc.get(key).active = false;
  }

  override initBtnEvent(): void {
    this.#stick.listen();
    this.#dinner.listen();
  }

  override initTouchEvent(): void {
    Util.addTouchEvent(this.rc.get("speedNd"), { onTouchEnd: () => this.isForbidBtnClick() || this.#rain.speed() });
    Util.addTouchEvent(this.rc.get("skipNd"), { onTouchEnd: () => this.isForbidBtnClick() || this.#skip() });
  }

  override initView(): void {
    const next = this.data?.bGm ? 1 : [1, 2, 3].find((step) => !Core.data.isExistPlot(step));
    if (next === 1) this.#rain.play();
    else if (next === 2) this.playPlot2();
    else if (next === 3) this.playPlot3();
    else this.playPlot4();
  }

  override update(dt: number): void {
    super.update(dt);
    this.#rain.refresh();
  }

  playPlot2(): void {
    this.#news.play();
  }

  playPlot3(): void {
    this.#dinner.play();
    this.#prepareHome();
  }

  playPlot4(): void {
    this.#stick.play();
    this.#prepareHome();
  }

  playClosing(): void {
    this.#closing.play();
  }

  /** The home is only opened when it is complete. Until then, the end of the story stays visible. */
  async openHousePage(): Promise<void> {
    const open = () => Core.ui.openPage(LAYER.MAIN_LAYER, UI_PATH.HousePage, { waits: true });
    while (!(await this.#loadHome()) || !(await open())) await Util.sleep(RETRY_SECONDS);
  }

  /** Starts loading the characters before the scenes that need them. */
  loadCast(): void {
    this.cast.load();
  }

  hideAllPlot(): void {
    const layer = this.rc.get("plotLayer");
    layer.active = true;
    for (const scene of layer.children) scene.active = false;
  }

  /** Fades to black. Resolves when the screen is black, but never if another call follows before that. */
  async blackInterlude({ time = 0.5, delayTime = 0, bHideBlack = true }: BlackOptions = {}): Promise<void> {
    const cover = this.rc.get("black2");
    stopTweens(cover);
    // If the player skips while the screen grows dark, it stays dark.
    if (!cover.active) cover.opacity = 0;
    cover.active = true;
    await new Promise<void>((done) => {
      tween(cover).to(time, { opacity: 255 }, { easing: ease.backIn }).delay(delayTime).call(done).start();
    });
    // Not earlier, since the scene only changes after this tick, which would still show the old one.
    if (bHideBlack) cover.active = false;
  }

  /** Loads the home in advance, after the characters of the opening, and the roadmap that opens there. */
  async #prepareHome(): Promise<void> {
    await this.cast.load();
    firstScreen.after(() => loadMainPage(UI_PATH.HousePage));
    prepare(UI_PATH.GamePlanPage, "gamePlan/prefab/GamePlanItem");
  }

  async #loadHome(): Promise<boolean> {
    Core.dialog.showLoading();
    const isLoaded = await loadMainPage(UI_PATH.HousePage);
    Core.dialog.hideLoading();
    if (!isLoaded) Core.dialog.openToast("加载失败，请检查网络");
    return isLoaded;
  }

  #skip(): void {
    if (this.rc.get("plot1Nd").active) this.#rain.skip();
    else if (this.rc.get("plot2Nd").active) this.#news.skip();
  }
}
