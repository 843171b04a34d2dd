import { ComponentBase, GameUtil, UI_PATH, UiMessageMgr, Util } from "../../core";

/** Shown if the player can't pay a debt: offers a video to continue, or a new game. */
export class ReplayPage extends ComponentBase {
  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.ReplayPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("sureBtn").on("click", this.sureBtnEvent, this);
    this.rc.get("cancelBtn").on("click", this.cancelBtnEvent, this);
  }

  sureBtnEvent(): void {
    if (this.isForbidBtnClick()) return;
    GameUtil.watchAd("复活", () => this.#goOn());
  }

  cancelBtnEvent(): void {
    if (this.isForbidBtnClick()) return;
    Util.replayGame();
  }

  /** Ignores a second video that was requested at the same time. */
  #goOn(): void {
    const { completeCb } = this;
    this.completeCb = undefined;
    completeCb?.();
    this.closePage();
  }
}
