import { storage } from "#engine/page";
import { Fw } from "../framework";
import { GoodsControl } from "./goods-control";
import { areCoinsStored } from "./saves";
import { GoodsTable } from "./tables/goods-table";

const KEY = "UnfinishedPlay";
const keeper = {};

/** What a play is worth if the page is closed now: coins, or a carving in the grade of the opened stone. */
type Worth = { coins: number } | { work: number; grade: number };

/** To be called whenever the worth of the current play changes. */
export function keepWorth(worth: Worth): void {
  Fw.offAllCaller(keeper);
  storage.set(KEY, JSON.stringify(worth));
}

/** To be called when the player has received everything. The record is only removed once the coins are stored, too. */
export function endPlay(): void {
  Fw.offAllCaller(keeper);
  if (areCoinsStored()) storage.remove(KEY);
  else Fw.onState("coin", keeper, endPlay);
}

/** Gives the player what the last play was worth, if the page was closed before its end. */
export function settleUnfinishedPlay(): void {
  const { coins, work, grade } = { coins: 0, work: 0, grade: 0, ...storage.getRecord(KEY) };
  const reward = GoodsTable[work]?.lvConf[grade];
  if (reward) {
    GoodsControl.I.updateGoodsLv(work, grade);
    Fw.state.level += 1;
  }
  const owed = reward?.price ?? coins;
  if (Number.isFinite(owed)) Fw.state.coin += owed;
  endPlay();
}
