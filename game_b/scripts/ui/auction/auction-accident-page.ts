import { Label } from "#engine/draw";
import { AUCTION_SET, ComponentBase, Core, GameUtil, UI_PATH, UiMessageMgr } from "../../core";

/** Somebody threatens the player during the auction: they can give in and stop bidding, or resist after a video. */
export class AuctionAccidentPage extends ComponentBase {
  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.AuctionAccidentPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("option1Btn").on("click", this.option1BtnEvent, this);
    this.rc.get("option2Btn").on("click", this.option2BtnEvent, this);
  }

  override initView(): void {
    this.rc.get("descLb", Label).text = Core.config.getAuctionSetConfig(AUCTION_SET.SpecialEventText);
  }

  option1BtnEvent(): void {
    if (this.isForbidBtnClick()) return;
    this.completeCb?.();
    this.closePage();
  }

  option2BtnEvent(): void {
    if (!this.isForbidBtnClick()) GameUtil.watchAd("拍卖突发事件", () => this.closePage());
  }
}
