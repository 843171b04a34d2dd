import { Label, Sprite } from "#engine/draw";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { widthOf } from "../../../assets/pieces";
import {
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GameUtil,
  type IdentifyPoolRow,
  type ItemRow,
  type JadeData,
  type Message,
  Util,
} from "../../core";
import { JadePage } from "./jade-page";

const CHOSEN_SIZE = 1.16;

/** A stone on the counter of the jade stall. */
export class JadeItem extends ComponentBase<{ posId: number; jadeData: JadeData } | undefined> {
  jadeConfig!: IdentifyPoolRow;
  itemConfig!: ItemRow;
  bChecked = false;

  override initTouchEvent(): void {
    Util.addTouchEvent(this.rc.get("iconSp"), { onTouchEnd: this.#touchEnd }, this);
  }

  override initData(): void {
    if (!this.data) return;
    const { posId, jadeData } = this.data;
    this.jadeConfig = Core.config.getJadeConfig(jadeData.jadeId)!;
    this.itemConfig = Core.config.getItem(this.jadeConfig.ItemId)!;
    this.bChecked = posId === 1;
    if (this.bChecked) this.jadeChecked();
  }

  override initView(): void {
    this.refreshView();
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.finishBuyJade) this.refreshView();
  }

  refreshView(): void {
    if (!this.data) return;
    const { Name, Cost, Icon } = this.itemConfig;
    const nameLb = this.rc.get("nameLb", Label);
    nameLb.text = Name;
    this.rc.get("nameSp").width = widthOf(Name, nameLb.style.size) + 30;
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(Cost);
    this.rc.get("sellOutSign").active = this.data.jadeData.jadeNum <= 0;
    Util.loadBundleSpFr(this.rc.get("nameSp", Sprite), `publicRes/ui/tag-${this.bChecked ? "red" : "grey"}`);
    Util.loadBundleSpFr(this.rc.get("iconSp", Sprite), `jade/img/jadeIcon/${Icon}${this.bChecked ? "_1" : ""}`);
    const stone = this.rc.get("stoneNd");
    stopTweens(stone);
    tween(stone)
      .to(0.2, scaled(this.bChecked ? CHOSEN_SIZE : 1), { easing: ease.backOut })
      .start();
    this.isShowTaskSign();
  }

  /** Shows the sign if the player needs it. */
  isShowTaskSign(): void {
    this.rc.get("taskSignNd").active = GameUtil.isLacking(this.itemConfig.ItemId);
  }

  jadeChecked(): void {
    if (this.data) JadePage.Ins.refreshJadeChecked(this.data.posId, this.data.jadeData, this.jadeConfig);
  }

  refreshJadeChecked(posId: number): void {
    if (!this.data) return;
    this.bChecked = this.data.posId === posId;
    this.refreshView();
  }

  #touchEnd(): void {
    if (this.isForbidBtnClick()) return;
    Core.audio2.playSound("jade/audio/stone");
    this.jadeChecked();
  }
}
