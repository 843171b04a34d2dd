import { ComponentBase } from "../../core";

/** Asks for confirmation before something that can't be undone. */
export class HintPage extends ComponentBase {
  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
    this.onTap("cancelBtn", this.cancelBtnEvent);
  }

  sureBtnEvent(): void {
    const { completeCb } = this;
    this.completeCb = undefined;
    completeCb?.();
    this.closePage();
  }

  cancelBtnEvent(): void {
    this.closePage();
  }
}
