import { storage } from "#engine/page";
import { Fw } from "../framework";
import { GoodsControl } from "./goods-control";
import { GoodsTable } from "./tables/goods-table";

const KEY = "UnfinishedPlay";

/** What a play is worth if the page is closed now: coins, or a carving in the grade of the opened stone. */
type Worth = { coins: number } | { work: number; grade: number };

/** To be called whenever the worth of the current play changes. */
export function keepWorth(worth: Worth): void {
  storage.set(KEY, JSON.stringify(worth));
}

/** To be called when the player has received everything. */
export function endPlay(): void {
  storage.remove(KEY);
}

/** Gives the player what the last play was worth, if the page was closed before its end. */
export function settleUnfinishedPlay(): void {
  const { coins, work, grade } = { coins: 0, work: 0, grade: 0, ...storage.getRecord(KEY) };
  endPlay();
  const reward = GoodsTable[work]?.lvConf[grade];
  if (reward) {
    GoodsControl.I.updateGoodsLv(work, grade);
    Fw.state.level += 1;
  }
  const owed = reward?.price ?? coins;
  if (Number.isFinite(owed)) Fw.state.coin += owed;
}
