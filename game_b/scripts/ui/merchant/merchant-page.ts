import { Label } from "#engine/draw";
import {
  COIN_TYPE,
  COMMAND_TYPE,
  CONSTANT_NAME,
  Core,
  GameUtil,
  type IndentRow,
  MESSAGE_TYPE,
  type MerchantIndentData,
  TASK_TYPE,
} from "../../core";
import { OrderPage } from "./order-page";

/** The merchant's order for the open task. */
export class MerchantPage extends OrderPage {
  /** The bonus that each raise of the price adds, as a fraction. */
  raiseCoef = 0;
  merchantIndentData?: MerchantIndentData;
  merchantIndentConfig?: IndentRow;

  override initData(): void {
    this.raiseCoef = (Core.config.getConstantConfig(CONSTANT_NAME.IndentADRise) ?? 0) / 100;
    this.merchantIndentData = GameUtil.getUnfinishedMerchantIndent();
    this.merchantIndentConfig =
      this.merchantIndentData && Core.config.getMerchantIndentConfig(this.merchantIndentData.indentId);
  }

  override initView(): void {
    this.list((this.merchantIndentConfig?.Request ?? []).map(([itemId, itemNum]) => ({ itemId, itemNum })));
    this.refreshUi();
    this.pulse("raisePriceBtn");
  }

  getRaisePriceCoef(): number | null {
    if (!this.merchantIndentData || !this.merchantIndentConfig) return null;
    return this.merchantIndentConfig.Percent / 100 + this.raiseCoef * this.merchantIndentData.raisePriceNum;
  }

  refreshUi(): void {
    this.rc.get("titleLb", Label).text = this.merchantIndentConfig?.Title ?? "";
    this.say(this.merchantIndentConfig?.Talk ?? "");
    this.showTotal();
  }

  raisePriceBtnEvent(): void {
    const order = this.merchantIndentData;
    if (!order) return;
    GameUtil.watchAd("订单加价出售", () => {
      order.raisePriceNum++;
      Core.data.save();
      this.refreshUi();
      this.refreshItem();
      this.react("surprised");
    });
  }

  submitBtnEvent(): void {
    const order = this.merchantIndentData;
    if (!order) return;
    if (!this.holdsAll()) {
      Core.dialog.openToast("物品不足");
      return;
    }
    // Looked up now, since the gold may finish the open task, and the next one doesn't belong to this order.
    const task = GameUtil.getUnfinishedTask();
    const isOfTask = task !== undefined && Core.config.getTaskConfig(task.taskId)?.type === TASK_TYPE.merchant;
    Core.coin.modify(COIN_TYPE.gold, this.totalPrice);
    order.bFinish = true;
    Core.data.save();
    this.closePage();
    Core.dialog.openToast("完成订单");
    this.react("laugh");
    const isTaken = isOfTask && GameUtil.submitTask();
    if (!isTaken) this.takeAll();
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishMerchantIndent);
  }
}
