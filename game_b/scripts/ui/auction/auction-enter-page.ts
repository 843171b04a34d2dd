import { Label } from "#engine/draw";
import { STRESS } from "../../../assets/pieces";
import { ComponentBase, Core, LAYER, UI_PATH } from "../../core";

const stressed = (number: number) => `[color=${STRESS}]${number}[/color]`;

/** Shows the position of the player's items in the auction, and leads to the auction hall. */
export class AuctionEnterPage extends ComponentBase<{ npcAuctionItemTotalNum: number }> {
  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override initView(): void {
    const before = this.data.npcAuctionItemTotalNum;
    this.rc.get("descRt", Label).text =
      `拍卖安排完毕，您被安排在了${stressed(before + 1)}号位，前边有${stressed(before)}件拍品`;
  }

  sureBtnEvent(): void {
    this.#openHall();
  }

  /** Opening the hall also closes this dialog. */
  async #openHall(): Promise<void> {
    const { completeCb } = this;
    const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.AuctionPage2);
    page?.init({ closeCb: completeCb });
  }
}
