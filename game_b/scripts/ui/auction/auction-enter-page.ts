import { Label } from "#engine/draw";
import { STRESS } from "../../../assets/pieces";
import { ComponentBase, Core, LAYER, UI_PATH, UiMessageMgr } from "../../core";

const stressed = (number: number) => `[color=${STRESS}]${number}[/color]`;

/** Tells the player's place in the running order, and leads into the hall. */
export class AuctionEnterPage extends ComponentBase<{ npcAuctionItemTotalNum: number }> {
  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.AuctionEnterPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("sureBtn").on("click", this.sureBtnEvent, this);
  }

  override initView(): void {
    const before = this.data.npcAuctionItemTotalNum;
    this.rc.get("descRt", Label).text =
      `拍卖安排完毕，您被安排在了${stressed(before + 1)}号位，前边有${stressed(before)}件拍品`;
  }

  sureBtnEvent(): void {
    if (!this.isForbidBtnClick()) this.#openHall();
  }

  /** The hall's window closes this dialog. */
  async #openHall(): Promise<void> {
    const { completeCb } = this;
    const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.AuctionPage2);
    page?.init({ closeCb: completeCb });
  }
}
