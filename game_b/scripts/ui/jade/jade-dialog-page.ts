import { ComponentBase, GameUtil, UI_PATH, UiMessageMgr } from "../../core";

/** Offers new stones for a video. `completeCb` is called after closing, but only if the video was watched. */
export class JadeDialogPage extends ComponentBase {
  bSuccWatchAd = false;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.JadeDialogPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("closeBtn").on("click", this.closeBtnEvent, this);
    this.rc.get("sureBtn").on("click", this.sureBtnEvent, this);
  }

  override afterClosePage(): void {
    if (this.bSuccWatchAd) this.completeCb?.();
  }

  sureBtnEvent(): void {
    if (this.isForbidBtnClick()) return;
    GameUtil.watchAd("换一批", () => {
      this.bSuccWatchAd = true;
      this.closePage();
    });
  }
}
