import { Label, Sprite } from "#engine/draw";
import { widthOf } from "../../../assets/pieces";
import {
  ComponentBase,
  Core,
  GameUtil,
  GUIDE_STAGE,
  type ItemData,
  type ItemRow,
  LAYER,
  UI_PATH,
  Util,
} from "../../core";
import type { ShopDetailPage } from "./shop-detail-page";

const COLOURS = ["red", "blue", "green"];

/** A compartment of the shop's shelf. A tap opens the dialog to buy the item. */
export class ShopItem extends ComponentBase<{ itemData: ItemData; posId: number }> {
  itemConfig!: ItemRow;

  override onLoad(): void {
    super.onLoad();
    Util.lightTurnAct(this.rc.get("lightNd"));
  }

  override initBtnEvent(): void {
    this.onTap(this.node, this.clickEvent);
  }

  override initData(): void {
    this.itemConfig = Core.config.getItem(this.data.itemData.itemId)!;
  }

  override initView(): void {
    if (!this.node.isValid) return;
    const { Name, Cost, Icon } = this.itemConfig;
    const style = (this.data.posId - 1) % COLOURS.length;
    const nameLb = this.rc.get("nameLb", Label);
    nameLb.text = Name;
    this.rc.get("nameSp").width = widthOf(Name, nameLb.style.size) + 36;
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(Cost);
    this.rc.get("selloutSignNd").active = this.data.itemData.itemNum <= 0;
    Util.loadBundleSpFr(this.rc.get("frameSp", Sprite), `shop/frame-${style}`);
    Util.loadBundleSpFr(this.rc.get("nameSp", Sprite), `publicRes/ui/tag-${COLOURS[style]}`);
    Util.loadBundleSpFr(this.rc.get("iconSp", Sprite), `publicRes/img/itemIcon/${Icon}`);
    this.isShowTaskSign();
    this.refreshGuide();
  }

  /** Shows the sign if the player needs it. */
  isShowTaskSign(): void {
    const { itemId } = this.data.itemData;
    const isShort = GameUtil.getTaskItemProgressArr().some(
      (row) => row.itemId === itemId && row.currItemNum < row.needItemNum,
    );
    const ordered = GameUtil.getRandomIndent()?.itemDataArr ?? [];
    const isOrdered = ordered.some(
      (item) => item.itemId === itemId && Core.data.getItem(itemId).itemNum < item.itemNum,
    );
    for (const key of ["taskSignNd", "haloNd", "shineNd"]) this.rc.get(key).active = isShort || isOrdered;
  }

  refreshGuide(): void {
    const task = Core.config.getTaskConfig(GameUtil.getUnfinishedTask()?.taskId);
    const first = task?.Requirement?.[0]?.[0];
    if (first === this.data.itemData.itemId) Core.guide.openGuidePage(GUIDE_STAGE.shop, this.rc.get("frameSp"));
  }

  clickEvent(): void {
    if (this.data.itemData.itemNum <= 0) return;
    this.#openDetail();
    Core.guide.closeGuidePage(GUIDE_STAGE.shop);
  }

  async #openDetail(): Promise<void> {
    const { itemConfig, data } = this;
    const page = await Core.ui.openPage<ShopDetailPage>(LAYER.DIALOG_LAYER, UI_PATH.ShopDetailPage);
    page?.init({ data: { itemData: data.itemData, itemConfig }, completeCb: () => this.initView() });
  }
}
