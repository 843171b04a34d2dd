import { Label } from "#engine/draw";
import { clock } from "#engine/time";
import {
  COIN_TYPE,
  COMMAND_TYPE,
  Core,
  DATA_NAME,
  Dao,
  GameUtil,
  MESSAGE_TYPE,
  type Message,
  type RandomIndentData,
  Util,
} from "../../core";
import { OrderPage } from "./order-page";

const brown = (words: string) => `[color=#7B3828]${words}[/color]`;
const red = (words: string) => `[color=#FF3030][b]${words}[/b][/color]`;

const WORDS = {
  order: `${brown("急需用钱可以试试")}${red("[加价出售]")}${brown("哦！")}`,
  away: `${brown("暂时没有订单，急需用钱可以试试")}${red("[召唤商人]")}${brown("哦！")}`,
  first: `${brown("买房需要")}${red("18万")}${brown("块，钱不够的话可以试试")}${red("加价出售")}${brown("哦")}`,
};

type Share = `IndentRandom${"Percent" | "More"}${"" | "Rich"}`;

/** The merchant's random order, which he brings from time to time. */
export class MerchantPage2 extends OrderPage {
  /** The initial bonus as a fraction, and what each raise adds. */
  initialCoef = 0;
  raiseCoef = 0;
  randomIndentData: RandomIndentData | null = null;

  override initBtnEvent(): void {
    super.initBtnEvent();
    this.onTap("addRandomIndentBtn", this.addRandomIndentBtnEvent);
  }

  override initData(): void {
    const isRich = GameUtil.isUnlockTask(Dao.toPubGuideTaskId);
    const share = (name: Share) => (Core.config.getConstantConfig(name) ?? 0) / 100;
    this.initialCoef = share(isRich ? "IndentRandomPercentRich" : "IndentRandomPercent");
    this.raiseCoef = share(isRich ? "IndentRandomMoreRich" : "IndentRandomMore");
    this.randomIndentData = GameUtil.getRandomIndent();
  }

  override initView(): void {
    this.list(this.randomIndentData?.itemDataArr ?? []);
    this.refreshUi();
    this.refreshCountDown();
    this.schedule(this.refreshCountDown, 1);
    const isFree = Core.data.get(DATA_NAME.bFirstRandomIndent) && this.randomIndentData?.raisePriceNum === 0;
    this.rc.get("raisePriceBtnAdIcon").active = !isFree;
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.refreshRandomIndent && !this.bOnClose) this.#showAnew();
  }

  getRaisePriceCoef(): number | null {
    return this.randomIndentData && this.initialCoef + this.raiseCoef * this.randomIndentData.raisePriceNum;
  }

  refreshUi(): void {
    const hasOrder = this.randomIndentData !== null;
    this.rc.get("titleLb", Label).text = "随机订单";
    this.showTotal();
    for (const key of ["submitBtn", "raisePriceBtn", "listNd"]) this.rc.get(key).active = hasOrder;
    for (const key of ["addRandomIndentBtn", "awayNd"]) this.rc.get(key).active = !hasOrder;
    if (hasOrder) this.pulse("raisePriceBtn");
    const isFirst = Core.data.get(DATA_NAME.bFirstRandomIndent);
    this.say(hasOrder ? (isFirst ? WORDS.first : WORDS.order) : WORDS.away);
  }

  readonly refreshCountDown = (): void => {
    this.rc.get("countDownLb", Label).text = Util.formatTime(GameUtil.secondsToRandomIndent(), 2) ?? "";
  };

  /** Creates a new order at once. The timer for the next one isn't reset. */
  addRandomIndentBtnEvent(): void {
    GameUtil.watchAd("生成随机订单", () => {
      if (GameUtil.isExistRandomIndent()) return;
      GameUtil.addRandomIndent(false);
      this.#showAnew();
      Core.data.set(DATA_NAME.bFirstRandomIndent, { value: false });
    });
  }

  /** Requires a video, except for the very first order. */
  raisePriceBtnEvent(): void {
    const order = this.randomIndentData;
    if (!order) return;
    const raise = () => {
      order.raisePriceNum++;
      Core.data.save();
      this.rc.get("raisePriceBtnAdIcon").active = true;
      this.refreshUi();
      this.refreshItem();
      this.react("surprised");
    };
    if (this.rc.get("raisePriceBtnAdIcon").active) GameUtil.watchAd("订单加价出售", raise);
    else raise();
  }

  submitBtnEvent(): void {
    if (!this.randomIndentData) return;
    if (!this.holdsAll()) {
      Core.dialog.openToast("物品不足");
      return;
    }
    Core.dialog.openToast("完成订单");
    this.react("laugh");
    this.takeAll();
    Core.coin.modify(COIN_TYPE.gold, this.totalPrice);
    Core.data.clearData(DATA_NAME.randomIndentData);
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishMerchantIndent);
    Core.data.set(DATA_NAME.randomIndentCountDownStartTimestamp, { value: clock.wallTime });
    Core.data.set(DATA_NAME.bFirstRandomIndent, { value: false });
    this.closePage();
  }

  #showAnew(): void {
    this.resetNode();
    this.initData();
    this.initView();
  }
}
