/*
 * Keeps a swinging mark on a building until a message reports the finished contract or asks for
 * the mark's removal. A tap opens the contract page but leaves the mark in place.
 */
import { COMMAND_TYPE, ComponentBase, Core, LAYER, type Message, UI_PATH } from "../../../core";
import { swing } from "./swing";

/** Marks a building that is for sale. */
export class BuyHintItem extends ComponentBase {
  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override initView(): void {
    swing(this.node);
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.finishContract || command === COMMAND_TYPE.removeBuyHintUI) this.node.destroy();
  }

  sureBtnEvent(): void {
    Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.ContractPage);
  }
}
