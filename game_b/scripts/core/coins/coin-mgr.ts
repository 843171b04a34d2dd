import type { Label } from "#engine/draw";
import { clamp, type Point } from "#engine/math";
import type { Node } from "#engine/node";
import { COMMAND_TYPE, MESSAGE_TYPE } from "../commands";
import { Core } from "../core";
import { Dao } from "../dao";
import { addTaskItem } from "../rules/tasks/triggers";
import { DATA_NAME } from "../save/data-name";
import { formatNumUnit, shownPart, wholePart } from "../util/formats";
import { verifyNumber } from "../util/values";
import { flyCoins } from "./coin-flight";
import { COIN_TYPE, type CoinType } from "./coin-type";

export interface ModifyOptions {
  bSaveData?: boolean;
  bRefreshShow?: boolean;
  /** Whether coins fly to the displayed amount, which changes when they land. */
  bFryAct?: boolean;
  flyNum?: number;
  /** The start of the flight; by default the middle of the screen. */
  flyFromNode?: Node;
  flyFromWorldPos?: Point;
  flyTime?: number;
  /** Not called if no coins fly. */
  flyCompleteCb?: () => unknown;
}

export interface CoinFlyOptions {
  flyNum?: number;
  flyTime?: number;
  startNd?: Node;
  startWorldPos?: Point;
  completeCb?: () => unknown;
}

/** The player's gold, in whole pieces. The balance changes immediately; coins are only an animation. */
export class CoinMgr {
  static readonly Ins = new CoinMgr();

  init(): void {
    const balances = Core.data.get(DATA_NAME.coinData);
    const start = Core.config.getConstantConfig("InitialGold");
    for (const { k, v } of Object.values(COIN_TYPE)) balances[k] = verifyNumber(balances[k] ?? Number.NaN, start ?? v);
    Core.data.save();
  }

  get({ k }: CoinType): number {
    return Math.max(0, wholePart(verifyNumber(Core.data.get(DATA_NAME.coinData)[k])));
  }

  /** Neither saves the record nor sends a message. */
  set({ k }: CoinType, value: unknown): void {
    Core.data.get(DATA_NAME.coinData)[k] = verifyNumber(value);
  }

  /** Large amounts are shown without their last digits, which the player doesn't need to have then. */
  isEnough(currency: CoinType, amount: unknown): boolean {
    return this.get(currency) >= shownPart(verifyNumber(amount));
  }

  modify(currency: CoinType, amount: unknown, options: ModifyOptions = {}): void {
    const { bSaveData = true, bRefreshShow = true, bFryAct = true } = options;
    const change = wholePart(verifyNumber(amount));
    if (change === 0) return;
    const before = this.get(currency);
    this.set(currency, Math.max(0, before + change));
    if (bSaveData) {
      Core.data.save();
      Core.audio.playSound("btn");
    }
    const isGain = change > 0;
    const refresh = () => bRefreshShow && this.#tellBalance(currency);
    if (isGain && bFryAct) this.#tellFlight(currency, refresh, { flyNum: coinsFor(change), ...options });
    else refresh();
    if (isGain && currency === COIN_TYPE.gold) tellGain(change, before);
  }

  coinFlyAct(coinType: CoinType, target: Node, options: CoinFlyOptions = {}): void {
    flyCoins(coinType, target, options);
  }

  /** `coinData` is the data of the "refreshCoin" message. */
  refreshCoinShow(currency: CoinType, label: Label, { coinData }: { coinData?: { value: number } } = {}): void {
    if (currency === COIN_TYPE.gold) label.text = formatNumUnit(coinData?.value ?? this.get(currency));
  }

  #tellBalance(coinType: CoinType): void {
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshCoin, { coinType, value: this.get(coinType) });
  }

  /** Coins fly to every visible gold counter. When the first ones land, it shows the balance at that moment. */
  #tellFlight(coinType: CoinType, refresh: () => unknown, options: ModifyOptions): void {
    const { flyNum, flyTime, flyFromNode: startNd, flyFromWorldPos: startWorldPos, flyCompleteCb } = options;
    let hasLanded = false;
    const completeCb = () => {
      if (hasLanded) return;
      hasLanded = true;
      refresh();
      flyCompleteCb?.();
    };
    const flight = { coinType, flyNum, startNd, startWorldPos, flyTime, completeCb };
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.coinFlyAct, flight);
  }
}

/** The least amount that has an additional sound. It must also be half of what the player had. */
const FORTUNE = 5000;

/** The number of coins that fly for an amount: 3 for small change, 7 for 10,000, 15 for a million. */
function coinsFor(amount: number): number {
  return clamp(Math.round(4 * Math.log10(amount)) - 9, 3, 16);
}

function tellGain(itemNum: number, before: number): void {
  addTaskItem(Dao.goldId, { itemNum });
  Core.dialog.openToast(`获取金钱x${formatNumUnit(itemNum)}`);
  Core.audio.playSound("getGold");
  if (itemNum >= Math.max(FORTUNE, before / 2)) Core.audio2.playSound("getItem/audio/rare-2");
}
