import { Button } from "#engine/widgets";
import { COMMAND_TYPE, ComponentBase, Core, LAYER, type Message, UI_PATH, UiMessageMgr } from "../../../core";
import { swing } from "./swing";

/** Marks a building that is for sale. */
export class BuyHintItem extends ComponentBase {
  override onLoad(): void {
    super.onLoad();
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("sureBtn", Button).node.on("click", this.sureBtnEvent, this);
  }

  override initView(): void {
    swing(this.node);
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.finishContract || command === COMMAND_TYPE.removeBuyHintUI) this.node.destroy();
  }

  sureBtnEvent(): void {
    if (this.isForbidBtnClick()) return;
    Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.ContractPage);
  }

  /** Doesn't call the base class, which would clear a text that is being typed elsewhere. */
  override onDestroy(): void {
    this.removeReceiver(this);
  }
}
