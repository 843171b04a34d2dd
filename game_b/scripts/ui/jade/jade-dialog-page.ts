import { ComponentBase, GameUtil } from "../../core";

/** Offers new stones for a video. `completeCb` is called after closing, but only if the video was watched. */
export class JadeDialogPage extends ComponentBase {
  bSuccWatchAd = false;

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override afterClosePage(): void {
    if (this.bSuccWatchAd) this.completeCb?.();
  }

  sureBtnEvent(): void {
    GameUtil.watchAd("换一批", () => {
      this.bSuccWatchAd = true;
      this.closePage();
    });
  }
}
