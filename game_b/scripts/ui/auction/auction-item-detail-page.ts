import { Label, Sprite } from "#engine/draw";
import { ComponentBase, type ItemRow, Util } from "../../core";

/** Shows details of the item that is being auctioned. */
export class AuctionItemDetailPage extends ComponentBase<{ itemConfig: ItemRow }> {
  override initBtnEvent(): void {
    this.onTap("sureBtn", this.closePage);
  }

  override initView(): void {
    const { Name, Cost, Icon } = this.data.itemConfig;
    this.rc.get("nameLb", Label).text = Name;
    this.rc.get("priceLb", Label).text = `市场价:${Util.formatNumUnit(Cost)}`;
    Util.loadBundleSpFr(this.rc.get("iconSp", Sprite), `publicRes/img/itemIcon/${Icon}`);
    Util.lightTurnAct(this.rc.get("lightNd"));
  }
}
