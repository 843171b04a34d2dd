import { ease, stopTweens, tween } from "#engine/time";
import type { UiObject } from "#engine/ui";
import { playAudio } from "../audio";
import { bootstrapSellCustomers, getGold, getTotalDueToday, KeltoData, settleDayEnd } from "../record";
import { HomeView } from "../screens/home-view";
import { passNight, untilDawn } from "../screens/night";
import { ReviveGold } from "../tuning";
import { WindowLose } from "../windows/window-lose";

const TAG = "[EditView:Make]";
const PULSE = { seconds: 0.4, to: { scaleX: 1.1, scaleY: 1.1 } };

/** The button that ends the day. It pulses when there is nothing else left to do. */
export class EndButton {
  #isEnding = false;

  constructor(
    private readonly button: UiObject,
    private readonly clearTable: () => void,
  ) {
    button.onClick(() => this.#endDayOnce());
  }

  /** Call it when the table has been laid out. */
  wake(): void {
    const { buy, stock } = KeltoData.inst;
    this.rest();
    this.#isEnding = false;
    if (buy.some(({ price }) => price > 0) || stock.some(({ skinned }) => !skinned)) return;
    tween(this.button).to(PULSE.seconds, PULSE.to, { easing: ease.sineInOut }).andBack().forever().start();
  }

  rest(): void {
    stopTweens(this.button);
    this.button.setScale(1);
  }

  /** Ignores further taps until the table is laid out again, since the page change takes a moment. */
  async #endDayOnce(): Promise<void> {
    if (this.#isEnding) return;
    this.#isEnding = true;
    const due = getTotalDueToday();
    const isShort = KeltoData.inst.gold < due;
    if (isShort && !(await revive(due))) {
      this.#isEnding = false;
      return;
    }
    this.clearTable();
    passNight();
    const { newDay, totalPaid, rent, loan, jadeCount } = settleDayEnd(isShort);
    bootstrapSellCustomers();
    const waived = isShort ? " [免付]" : "";
    console.log(`${TAG} 日结 day→${newDay} 扣款=${totalPaid} (租${rent}+贷${loan}) 玉器=${jadeCount}${waived}`);
    if (totalPaid > 0) void untilDawn().then(() => playAudio("mairu"));
    HomeView.inst?.changePage("sell");
  }
}

async function revive(due: number): Promise<boolean> {
  const { ok } = await WindowLose.showWithArg({ ok: false });
  if (ok) getGold(ReviveGold);
  const purse = `${TAG} 余额不足 ${KeltoData.inst.gold}/${due}`;
  console.log(ok ? `${purse}，看广告复活 → 免今日支付翻天` : `${purse} 且未复活 → 留在当日`);
  return ok;
}
