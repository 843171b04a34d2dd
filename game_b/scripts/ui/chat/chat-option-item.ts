import { Label } from "#engine/draw";
import { Color } from "#engine/math";
import { ease, tween } from "#engine/time";
import { GAIN, LOSS, MISSING } from "../../../assets/pieces";
import {
  type ChatRow,
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  Dao,
  GameUtil,
  type ItemPair,
  MESSAGE_TYPE,
  Util,
} from "../../core";
import { ChatDetailPage } from "./chat-detail-page";
import { sumOf } from "./chat-line";
import { shortened } from "./shortened";
import { showGoods } from "./show-goods";

const MAX_LETTERS = 8;
const MAX_WIDTH = 560;

/** The player's next line as a button: either a text, or items to hand over. */
export class ChatOptionItem extends ComponentBase<{ chatConfig: ChatRow }> {
  needGoldNum = 0;

  override initBtnEvent(): void {
    this.onTap("dialogBtn", this.dialogBtnEvent);
    this.onTap("submitMoneyBtn", this.submitMoneyBtnEvent);
    this.onTap("submitBtn", this.submitBtnEvent);
  }

  override initView(): void {
    const { TaskId, SubmitId, Text } = this.data.chatConfig;
    if (TaskId) GameUtil.unlockTask(TaskId, { bFromChatOption: true });
    if (SubmitId) this.refreshSubmit(SubmitId);
    else if (Text) this.refreshDialog(Text);
  }

  refreshDialog(text: string): void {
    this.rc.get("dialogBtn").getComponentInChildren(Label)!.text = shortened(text, MAX_LETTERS);
    this.#show("dialogNd");
  }

  refreshSubmit(taskId: number): void {
    const goods = Core.config.getTaskConfig(taskId)?.Requirement ?? [];
    if (goods.length === 0) return;
    if (goods.every(([itemId]) => itemId === Dao.goldId)) {
      this.needGoldNum = sumOf(goods);
      const goldLb = this.rc.get("goldLb", Label);
      goldLb.text = Util.formatNumUnit(this.needGoldNum);
      goldLb.color = Color.from(this.#hasGold ? "#ffffff" : MISSING);
      this.#show("submitMoneyNd");
      return;
    }
    const isHeld = ([itemId, count]: ItemPair) => this.#isPaid || Core.data.getItem(itemId).itemNum >= count;
    showGoods(this.rc.get("itemLayer"), goods, {
      most: MAX_WIDTH,
      colourOf: (pair) => (isHeld(pair) ? GAIN : LOSS),
    });
    this.#show("submitItemNd");
  }

  dialogBtnEvent(): void {
    this.finishOption();
  }

  submitMoneyBtnEvent(): void {
    if (this.#isPaid) this.finishOption();
    else if (this.#hasGold) GameUtil.submitTask({ submitSuccCb: () => this.finishOption() });
    else GameUtil.showMoreGold();
  }

  submitBtnEvent(): void {
    if (this.#isPaid) {
      this.finishOption();
      return;
    }
    if (GameUtil.isEnoughAllTaskItem()) {
      GameUtil.submitTask({ submitSuccCb: () => this.finishOption() });
      return;
    }
    const task = GameUtil.getUnfinishedTask();
    const place = Core.config.getBuildingConfig(Core.config.getTaskConfig(task?.taskId ?? 0)?.BuildId ?? 0);
    if (place) Core.dialog.openToast(`可以去${place.name}获取`);
  }

  /** While the page closes, it can't add lines any more. */
  override isForbidBtnClick(interval?: number): boolean {
    return ChatDetailPage.Ins.bOnClose || super.isForbidBtnClick(interval);
  }

  /** Tells the page to add it as the player's line. */
  finishOption(): void {
    if (!this.node.isValid) return;
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishChatOption, { chatConfig: this.data.chatConfig });
    this.node.destroy();
  }

  /** Whether the task was already finished elsewhere. Then the chat only has to continue. */
  get #isPaid(): boolean {
    return GameUtil.isFinishTask(this.data.chatConfig.SubmitId ?? 0);
  }

  get #hasGold(): boolean {
    return this.#isPaid || Core.coin.isEnough(COIN_TYPE.gold, this.needGoldNum);
  }

  /** Slides in from below the screen. */
  #show(key: string): void {
    const offer = this.rc.get(key);
    offer.active = true;
    this.node.height = offer.height;
    offer.y = -offer.height;
    tween(offer).to(0.25, { y: 0 }, { easing: ease.cubicOut }).start();
  }
}
