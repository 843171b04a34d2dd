import { type Frame, Label, Sprite } from "#engine/draw";
import type { Node } from "#engine/node";
import { Button } from "#engine/widgets";
import { ButtonFace } from "../../../assets/pieces/button-face";
import {
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  type EstateRow,
  GameUtil,
  MESSAGE_TYPE,
  type Message,
  TASK_TYPE,
  Util,
} from "../../core";
import { HousePropertyPage } from "./house-property-page";

enum BTN_STATE {
  buy,
  use,
  using,
}

const CAPTIONS = ["购买", "使用", "使用中"];

/** A home in the list: for sale, owned, or currently lived in. */
export class HousePropertyItem extends ComponentBase<{ housePropertyConfig: EstateRow }> {
  static override stored = ["btnSpFrArr", "pressedSpFrArr"];

  /** Pictures of the button, by its state. */
  btnSpFrArr: (Frame | null)[] = [];
  pressedSpFrArr: (Frame | null)[] = [];
  btnState = BTN_STATE.buy;
  housePropertyIdArr: number[] = [];
  currHousePropertyId = 0;
  #finger: Node | null = null;

  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override initData(): void {
    this.housePropertyIdArr = Core.data.get(DATA_NAME.housePropertyIdArr);
    this.currHousePropertyId = Core.data.get(DATA_NAME.currHousePropertyId);
  }

  override initView(): void {
    const { EstateId, Name, Des, Cost } = this.data.housePropertyConfig;
    Util.loadBundleSpFr(this.rc.get("iconSp", Sprite), `houseProperty/img/_icon/icon_${EstateId}`);
    this.rc.get("nameLb", Label).text = Name;
    this.rc.get("descLb", Label).text = Des;
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(Cost);
    this.refreshBtnState();
    this.showGuide();
  }

  override receiveMessage({ command }: Message): void {
    if (command !== COMMAND_TYPE.refreshHouseProperty || !this.data) return;
    this.initData();
    this.initView();
  }

  refreshBtnState(): void {
    const { EstateId } = this.data.housePropertyConfig;
    const isOwned = this.housePropertyIdArr.includes(EstateId);
    this.btnState = EstateId === this.currHousePropertyId ? BTN_STATE.using : isOwned ? BTN_STATE.use : BTN_STATE.buy;
    this.rc.get("goldLayer").active = this.btnState === BTN_STATE.buy;
    this.rc.get("sureBtnLb", Label).text = CAPTIONS[this.btnState];
    const button = this.rc.get("sureBtn", Button);
    const face = button.getComponent(ButtonFace)!;
    face.up = this.btnSpFrArr[this.btnState];
    face.down = this.pressedSpFrArr[this.btnState];
    this.findComp(button.node, "face", Sprite)!.frame = face.up;
    button.interactable = this.btnState !== BTN_STATE.using;
  }

  /** Shows the tutorial's finger if the story requires this home. */
  async showGuide(): Promise<void> {
    this.#finger?.destroy();
    this.#finger = null;
    const task = GameUtil.getUnfinishedTask();
    const row = task && Core.config.getTaskConfig(task.taskId);
    if (row?.type !== TASK_TYPE.buyHouseProperty || [row.Value].flat()[0] !== this.data.housePropertyConfig.EstateId)
      return;
    this.#finger = await GameUtil.showFingerClick(this.rc.get("sureBtn"), { pos: { x: 40, y: -4 } });
  }

  refreshHouseProperty(id: number): void {
    Core.data.set(DATA_NAME.currHousePropertyId, { value: id });
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshHouseProperty, id);
  }

  sureBtnEvent(): void {
    // Other rows can still be tapped while the list closes.
    if (HousePropertyPage.Ins?.bOnClose || this.btnState === BTN_STATE.using) return;
    const { EstateId, Cost } = this.data.housePropertyConfig;
    if (this.btnState === BTN_STATE.buy) {
      if (!Core.coin.isEnough(COIN_TYPE.gold, Cost)) {
        GameUtil.showMoreGold();
        return;
      }
      Core.coin.modify(COIN_TYPE.gold, -Cost);
      this.housePropertyIdArr.push(EstateId);
      GameUtil.celebrate();
      Core.data.save();
    }
    this.refreshHouseProperty(EstateId);
    this.#finish();
  }

  #finish(): void {
    const task = GameUtil.getUnfinishedTask();
    const row = task && Core.config.getTaskConfig(task.taskId);
    if (row?.type === TASK_TYPE.buyHouseProperty) GameUtil.submitTask();
    HousePropertyPage.Ins?.closePage();
  }
}
