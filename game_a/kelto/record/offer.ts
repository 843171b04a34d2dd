import { lerp } from "#engine/math";
import { clock, pick, random } from "#engine/time";
import { pickByWeight } from "../stone/seeded";
import type { Range } from "../stone/stone-data";
import { clearStoneMaskTexture, type StockStoneData } from "../store";
import {
  STONE_CRACK_TIERS,
  STONE_NORMAL_COUNT_RANGE,
  STONE_NORMAL_PRICE_RANGE,
  STONE_NORMAL_QUALITY_RANGE,
  STONE_PREMIUM_COUNT,
  STONE_PREMIUM_PRICE_RANGE,
  STONE_PREMIUM_QUALITY_RANGE,
} from "../tuning";
import { FIRST_STONES } from "./first-stones";
import { KeltoData } from "./kelto-data";

/** Number of holes in the slit of each offered stone. Not stored: once made, the slit is part of the stone's mask. */
export const buyOpenHoleCounts: number[] = [];

/** Replaces the offer, and deletes the stored pictures of stones that weren't bought. */
export function refreshStonesForBuy(): void {
  const record = KeltoData.inst;
  for (const stone of record.buy) clearStoneMaskTexture(stone);
  record.buy = [];
  buyOpenHoleCounts.length = 0;
  const [least, most] = STONE_NORMAL_COUNT_RANGE;
  offer(least + Math.floor(random() * (most - least + 1)), STONE_NORMAL_QUALITY_RANGE, STONE_NORMAL_PRICE_RANGE);
  if (record.day === 1 && record.guide === 0) prepareFirstStone(record.buy);
  offer(STONE_PREMIUM_COUNT, STONE_PREMIUM_QUALITY_RANGE, STONE_PREMIUM_PRICE_RANGE);
  KeltoData.save();
}

/**
 * Bought stones that haven't been placed on the workshop's table yet. Their old positions on the counter don't apply
 * there.
 */
export const newInStock = new WeakSet<StockStoneData>();

/** For a stone that has been paid for. */
export function moveToStock(stone: StockStoneData): void {
  const { buy, stock } = KeltoData.inst;
  stock.push(stone);
  newInStock.add(stone);
  const at = buy.indexOf(stone);
  if (at >= 0) for (const list of [buy, buyOpenHoleCounts]) list.splice(at, 1);
  KeltoData.save();
}

/** The tutorial points at the first stone on offer, so this is the cheapest one, and makes a profit. */
function prepareFirstStone(offered: StockStoneData[]): void {
  const [first] = offered;
  const cheapest = offered.reduce((one, other) => (other.price < one.price ? other : one));
  [first.price, cheapest.price] = [cheapest.price, first.price];
  Object.assign(first, { seed: pick(FIRST_STONES.seeds), quality: FIRST_STONES.quality });
}

function offer(count: number, qualities: Range, prices: Range): void {
  for (let made = 0; made < count; made++) {
    KeltoData.inst.buy.push(rollStone(qualities, prices));
    buyOpenHoleCounts.push(pickByWeight(STONE_CRACK_TIERS, random())?.count ?? 0);
  }
}

function rollStone(qualities: Range, prices: Range): StockStoneData {
  const quality = Math.round(lerp(...qualities, random()) * 100) / 100;
  const price = Math.round(lerp(...prices, random()));
  const seed = `${clock.wallTime.toString(36)}_${Math.floor(0xffffffff * random()).toString(36)}`;
  return { seed, quality, price, skinned: false, scale: 0, sent: false };
}
