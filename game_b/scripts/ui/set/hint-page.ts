import { ComponentBase, UI_PATH, UiMessageMgr } from "../../core";

/** Asks for confirmation before something that can't be undone. */
export class HintPage extends ComponentBase {
  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.HintPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("sureBtn").on("click", this.sureBtnEvent, this);
    this.rc.get("cancelBtn").on("click", this.cancelBtnEvent, this);
  }

  sureBtnEvent(): void {
    if (this.isForbidBtnClick()) return;
    const { completeCb } = this;
    this.completeCb = undefined;
    completeCb?.();
    this.closePage();
  }

  cancelBtnEvent(): void {
    if (this.isForbidBtnClick()) return;
    this.closePage();
  }
}
