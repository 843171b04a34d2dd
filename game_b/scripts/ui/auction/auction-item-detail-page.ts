import { Label, Sprite } from "#engine/draw";
import { ComponentBase, type ItemRow, UI_PATH, UiMessageMgr, Util } from "../../core";

/** Shows details of the item that is being auctioned. */
export class AuctionItemDetailPage extends ComponentBase<{ itemConfig: ItemRow }> {
  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.AuctionItemDetailPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("sureBtn").on("click", this.closeBtnEvent, this);
  }

  override initView(): void {
    const { Name, Cost, Icon } = this.data.itemConfig;
    this.rc.get("nameLb", Label).text = Name;
    this.rc.get("priceLb", Label).text = `市场价:${Util.formatNumUnit(Cost)}`;
    Util.loadBundleSpFr(this.rc.get("iconSp", Sprite), `publicRes/img/itemIcon/${Icon}`);
    Util.lightTurnAct(this.rc.get("lightNd"));
  }
}
