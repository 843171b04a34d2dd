import { Label } from "#engine/draw";
import { AUCTION_SET, ComponentBase, Core, GameUtil } from "../../core";

/** Somebody threatens the player during the auction: they can give in and stop bidding, or resist after a video. */
export class AuctionAccidentPage extends ComponentBase {
  override initBtnEvent(): void {
    this.onTap("option1Btn", this.option1BtnEvent);
    this.onTap("option2Btn", this.option2BtnEvent);
  }

  override initView(): void {
    this.rc.get("descLb", Label).text = Core.config.getAuctionSetConfig(AUCTION_SET.SpecialEventText);
  }

  option1BtnEvent(): void {
    this.completeCb?.();
    this.closePage();
  }

  option2BtnEvent(): void {
    GameUtil.watchAd("拍卖突发事件", () => this.closePage());
  }
}
