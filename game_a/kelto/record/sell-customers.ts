import { random } from "#engine/time";
import { SELL_CUSTOMER_CAP_PER_AD, SELL_CUSTOMER_INIT_COUNT, SELL_CUSTOMER_REFRESH_BATCH } from "../tuning";
import { calcSellBidForJade, pickOne, rollRandomCustomer } from "./bids";
import { KeltoData, type SellCustomerEntry, type SellJadeData } from "./kelto-data";

/** Identifies a carving, also after a reload. */
export function jadeSellKey({ stone, type, jadeWorld }: SellJadeData): string {
  const { x = 0, y = 0, rot = 0, scale = 1 } = jadeWorld ?? {};
  return `${stone?.seed ?? ""}|${type ?? ""}|${x},${y},${rot},${scale}`;
}

export function isSameSellJade(one: SellJadeData, other: SellJadeData): boolean {
  return jadeSellKey(one) === jadeSellKey(other);
}

export function ensureSellCustomerDailyReset(): void {
  if (KeltoData.inst.sellCustomerArrivedDay !== KeltoData.inst.day) startCount();
}

export function resetAllCustomersForNewDay(): void {
  KeltoData.inst.sellCustomerQueue = [];
  startCount();
}

export function getSellCustomerArrivedToday(): number {
  ensureSellCustomerDailyReset();
  return KeltoData.inst.sellCustomerArrivedToday;
}

export function getSellCustomerCap(): number {
  return KeltoData.inst.sellCustomerCap;
}

export function incSellCustomerCap(amount = SELL_CUSTOMER_CAP_PER_AD): void {
  KeltoData.inst.sellCustomerCap += amount;
  KeltoData.save();
}

/** Removes customers whose carving is no longer for sale. */
export function pruneStaleSellCustomers(): void {
  const record = KeltoData.inst;
  const keys = new Set(record.sell.map(jadeSellKey));
  const staying = record.sellCustomerQueue.filter(({ jade }) => keys.has(jadeSellKey(jade)));
  if (staying.length === record.sellCustomerQueue.length) return;
  record.sellCustomerQueue = staying;
  KeltoData.save();
}

export function getSellCustomerQueue(): SellCustomerEntry[] {
  pruneStaleSellCustomers();
  return KeltoData.inst.sellCustomerQueue;
}

export function hasPendingSellCustomers(): boolean {
  return getSellCustomerQueue().length > 0;
}

export function findSellCustomerForJade(jade: SellJadeData): SellCustomerEntry | null {
  return getSellCustomerQueue().find((entry) => isSameSellJade(entry.jade, jade)) ?? null;
}

/** Returns how many customers were added. */
export function spawnSellCustomers(count: number): number {
  if (jadesOnSale().length === 0) return 0;
  let arrived = 0;
  while (arrived < count && letOneArrive()) arrived++;
  return arrived;
}

export function bootstrapSellCustomers(): void {
  if (KeltoData.inst.sellCustomerQueue.length === 0) spawnSellCustomers(SELL_CUSTOMER_INIT_COUNT);
}

export function tryRefreshSellCustomers(): number {
  return spawnSellCustomers(SELL_CUSTOMER_REFRESH_BATCH);
}

/** Counts each customer once, however often they are shown. */
export function recordSellCustomerShown(entry: SellCustomerEntry): void {
  ensureSellCustomerDailyReset();
  if (entry.shown) return;
  entry.shown = true;
  KeltoData.inst.sellCustomerArrivedToday++;
  KeltoData.save();
}

export function onSellCustomerHandled(jade: SellJadeData): void {
  const queue = KeltoData.inst.sellCustomerQueue;
  const at = queue.findIndex((entry) => isSameSellJade(entry.jade, jade));
  if (at >= 0) queue.splice(at, 1);
  if (jadesOnSale().length === 0) queue.length = 0;
  KeltoData.save();
}

export function refreshSellCustomerBids(): void {
  for (const entry of KeltoData.inst.sellCustomerQueue) {
    const bid = calcSellBidForJade(entry.jade, entry.customerId);
    if (bid !== entry.bid) KeltoData.save();
    entry.bid = bid;
  }
}

function startCount(): void {
  KeltoData.inst.sellCustomerArrivedDay = KeltoData.inst.day;
  KeltoData.inst.sellCustomerArrivedToday = 0;
  KeltoData.save();
}

function jadesOnSale(): SellJadeData[] {
  return KeltoData.inst.sell.filter(({ stone, type }) => stone && type);
}

function letOneArrive(): boolean {
  const queue = KeltoData.inst.sellCustomerQueue;
  const unshown = queue.filter(({ shown }) => !shown).length;
  if (getSellCustomerArrivedToday() + unshown >= getSellCustomerCap()) return false;
  const picked = pickOne(jadesOnSale().filter((jade) => !queue.some((entry) => isSameSellJade(entry.jade, jade))));
  const customer = picked && rollRandomCustomer();
  if (!picked || !customer) return false;
  const jade = jadesOnSale().find((other) => isSameSellJade(other, picked))!;
  const [rx, ry] = [jade.sellSlotRx ?? random(), jade.sellSlotRy ?? random()];
  queue.push({ jade, bid: calcSellBidForJade(jade, customer.id), customerId: customer.id, rx, ry });
  KeltoData.save();
  return true;
}
