import { Label, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import { Slider } from "#engine/widgets";
import {
  COIN_TYPE,
  ComponentBase,
  Core,
  Dao,
  GameUtil,
  GUIDE_STAGE,
  type ItemData,
  type ItemRow,
  Util,
  windowAround,
} from "../../core";

/** Lets the player choose how many units of an item to buy. */
export class ShopDetailPage extends ComponentBase<{ itemData: ItemData; itemConfig: ItemRow }> {
  itemNum = 1;
  goldNum = 0;

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.onTap("subBtn", this.subBtnEvent);
    this.onTap("addBtn", this.addBtnEvent);
    this.onTap("buyBtn", this.buyBtnEvent);
    this.rc.get("numSl").on("slide", this.numSlEvent, this);
  }

  override initView(): void {
    const { Name, Cost, Icon } = this.data.itemConfig;
    this.rc.get("nameLb", Label).text = Name;
    this.rc.get("priceLb", Label).text = `单价：${Util.formatNumUnit(Cost)}`;
    Util.loadBundleSpFr(this.rc.get("iconSp", Sprite), `publicRes/img/itemIcon/${Icon}`);
    Util.lightTurnAct(this.rc.get("lightNd"));
    this.refreshView();
    if (this.data.itemData.itemNum === 1) this.#hideChoice();
  }

  override afterOpenPage(): void {
    const button = this.rc.get("buyBtn");
    Core.guide.openGuidePage(GUIDE_STAGE.shop, button, windowAround(button));
  }

  /** Updates everything that depends on the amount. */
  refreshView(): void {
    const { itemData, itemConfig } = this.data;
    this.goldNum = this.itemNum * itemConfig.Cost;
    this.rc.get("numLb", Label).text = String(this.itemNum);
    const goldLb = this.rc.get("goldLb", Label);
    goldLb.text = Util.formatNumUnit(this.goldNum);
    goldLb.color = Color.from(Core.coin.isEnough(COIN_TYPE.gold, this.goldNum) ? Dao.color.greed : Dao.color.red);
    this.rc.get("numSl", Slider).progress = this.itemNum / itemData.itemNum;
  }

  subBtnEvent(): void {
    this.#choose(this.itemNum - 1);
  }

  addBtnEvent(): void {
    this.#choose(this.itemNum + 1);
  }

  numSlEvent({ progress }: Slider): void {
    this.#choose(Math.round(this.data.itemData.itemNum * progress));
  }

  buyBtnEvent(): void {
    if (Core.coin.isEnough(COIN_TYPE.gold, this.goldNum)) this.#buy();
    else GameUtil.showMoreGold();
    this.completeCb?.();
    this.closePage();
  }

  #buy(): void {
    const { itemData } = this.data;
    itemData.itemNum -= this.itemNum;
    Core.coin.modify(COIN_TYPE.gold, -this.goldNum);
    Core.data.addItem(itemData.itemId, { itemNum: this.itemNum, bHint: false });
    Core.audio2.playSound("shop/audio/sold");
    Core.dialog.openToast("购买成功");
    Core.guide.finishGuide(GUIDE_STAGE.shop);
  }

  /** Of a single unit there is nothing to choose. The price takes the place of the slider. */
  #hideChoice(): void {
    for (const key of ["subBtn", "numSl", "addBtn"]) this.rc.get(key).active = false;
    this.rc.get("priceLb").y -= 50;
  }

  #choose(itemNum: number): void {
    this.itemNum = Math.min(Math.max(1, itemNum), this.data.itemData.itemNum);
    this.refreshView();
  }
}
