import { ease, scaled, stopTweens, tween } from "#engine/time";
import type { Kelto } from "../../ui/bindings";
import { getTotalDueToday, KeltoData } from "../record";
import { flyCoins } from "./flying-coins";
import { untilDawn } from "./night";

const COUNT_SECONDS = 0.35;
const ALARM_COLOR = "#ff5050";

/** Shows the gold and the amount due today, also after a change of the record. */
export class Header {
  #gold = KeltoData.inst.gold;
  #isAlarmed = false;
  readonly #shown = { gold: this.#gold };

  constructor(private readonly home: Kelto.UI_Home) {
    home.m_money.setPivot(0.5, 0.5);
    home.m_rent.setPivot(0.5, 0.5);
    home.m_money.text = String(this.#gold);
    this.#refresh();
    KeltoData.events.on("changed", this.#refresh, this);
    home.node.once("destroyed", () => KeltoData.events.offAll(this));
  }

  #refresh(): void {
    const { gold } = KeltoData.inst;
    const due = getTotalDueToday();
    if (gold !== this.#gold) this.#countTo(gold);
    if (this.home.m_rent.text !== String(due)) this.home.m_rent.text = String(due);
    const isShort = gold < due;
    if (isShort !== this.#isAlarmed) this.#setAlarm(isShort);
  }

  #countTo(gold: number): void {
    const { m_money: money } = this.home;
    const change = gold - this.#gold;
    console.log(`[HomeView] gold ${this.#gold} → ${gold} (Δ=${change})`);
    this.#gold = gold;
    const onUpdate = () => {
      money.text = String(Math.trunc(this.#shown.gold));
    };
    stopTweens(this.#shown);
    tween(this.#shown).to(COUNT_SECONDS, { gold }, { onUpdate }).start();
    stopTweens(money);
    tween(money).set(scaled(1)).to(0.08, scaled(1.3)).to(0.12, scaled(1)).start();
    // What is paid at the end of the day falls out of the purse when it is light again.
    void untilDawn().then(() => flyCoins(this.home, change));
  }

  #setAlarm(isOn: boolean): void {
    const { m_rent: rent } = this.home;
    this.#isAlarmed = isOn;
    console.log(isOn ? "[HomeView] 余额不足支付，m_rent 进入闪红状态" : "[HomeView] 余额恢复，m_rent 解除闪红");
    stopTweens(rent);
    rent.setScale(1);
    rent.titleColor = isOn ? ALARM_COLOR : null;
    if (isOn) tween(rent).to(0.4, scaled(1.15), { easing: ease.sineInOut }).andBack().forever().start();
  }
}
