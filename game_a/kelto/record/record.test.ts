import { beforeEach, expect, test, vi } from "vitest";
import { seededRandom, setRandomSource } from "#engine/time";
import { SHOP_TABLES } from "../../assets/kelto/tables";
import { SaveImage } from "../../framework";
import { type CarvedJadeData, type StockStoneData, stockEvents } from "../store";
import { CustomerConfig, RentConfig } from "../tables";
import * as shop from ".";

let record: shop.KeltoData;

const stone = (seed: string, changes: Partial<StockStoneData> = {}): StockStoneData => ({
  ...{ seed, quality: 0.4, price: 1000, skinned: false, scale: 0, sent: false },
  ...changes,
});

function carving(x: number, type = "pingan"): CarvedJadeData {
  const pose = { x, y: 0, rot: 0, scale: 1 };
  return { type, price: 1000, stoneWorld: pose, jadeWorld: pose };
}

function putOnSale(count: number): void {
  record.stock = [stone("a", { sent: true, jades: Array.from({ length: count }, (_, x) => carving(x)) })];
  shop.settleDayEnd();
}

beforeEach(() => {
  for (const level of ["log", "warn", "error"] as const) vi.spyOn(console, level).mockReset().mockReturnValue();
  setRandomSource(seededRandom(7));
  CustomerConfig.fill(SHOP_TABLES["config/CustomerConfig"]);
  RentConfig.fill(SHOP_TABLES["config/RentConfig"]);
  record = new shop.KeltoData();
});

test("the rent rises for ten days, stays constant, and rises again after the end of the table", () => {
  expect([2, 3, 10, 11, 97, 98, 100].map(shop.getRentForDay)).toEqual([0, 300, 16000, 18000, 18000, 19000, 21000]);
});

test("all gold can be spent, but not more", () => {
  expect([shop.spendGold(3334), shop.spendGold(3333), shop.spendGold(0), record.gold]).toEqual([false, true, true, 0]);
});

test.each([
  [false, 3333 + 8000 - 2600],
  [true, 3333 + 8000],
])("a day with two loans, waived: %s", (waive, gold) => {
  record.day = 4;
  shop.addLoan();
  shop.addLoan();
  expect(shop.settleDayEnd(waive)).toMatchObject({ rent: 600, loan: 2000, newDay: 5 });
  expect(record).toMatchObject({ gold, loan: [], save: true });
});

test("at the end of the day, sent stones become carvings for sale, and the others are kept", () => {
  const withoutPoses = { type: "fo", price: 5 } as CarvedJadeData;
  const sent = stone("b", { sent: true, jades: [carving(1), withoutPoses] });
  record.stock = [stone("a"), sent, stone("c", { sent: true }), stone("d")];
  expect(shop.settleDayEnd().jadeCount).toBe(1);
  expect(record.stock.map(({ seed }) => seed)).toEqual(["a", "d"]);
  expect(record.sell).toMatchObject([{ type: "pingan", price: 1000, stone: { seed: "b", skinned: true, scale: 1 } }]);
});

test("the pictures of removed stones are deleted after the record was saved without them", () => {
  const deleted = vi.spyOn(SaveImage, "delete").mockReturnValue();
  record.buy = [stone("a", { mask: "offered" })];
  record.stock = [stone("b", { mask: "kept" }), stone("c", { mask: "sent", sent: true })];
  shop.settleDayEnd();
  expect(deleted).not.toHaveBeenCalled();
  stockEvents.emit("written");
  expect(deleted.mock.calls.flat().sort()).toEqual(["offered", "sent"]);
});

test("an offer has three or four stones and a free one, and stays the same after a restart", () => {
  const sizes = new Set<number>();
  for (let day = 0; day < 50; day++) {
    shop.refreshStonesForBuy();
    sizes.add(record.buy.length);
    expect(record.buy.at(-1)?.price).toBe(0);
    expect(record.buy[0].price).toBe(Math.min(...record.buy.slice(0, -1).map(({ price }) => price)));
    expect(record.buy.slice(0, -1).every(({ price }) => price >= 888 && price <= 2000)).toBe(true);
    for (const { quality } of record.buy) expect(quality).toBe(Number(quality.toFixed(2)));
  }
  expect([...sizes].sort()).toEqual([4, 5]);
  const [, ...slitsLeft] = shop.buyOpenHoleCounts;
  const bought = Object.assign(record.buy[0], { x: 90, y: 300 });
  shop.moveToStock(bought);
  expect(record.stock).toEqual([{ ...bought, x: 90, y: 300 }]);
  expect(shop.buyOpenHoleCounts).toEqual(slitsLeft);
});

test("the number of customers, including waiting ones, is limited until the limit is raised", () => {
  putOnSale(8);
  shop.bootstrapSellCustomers();
  expect(shop.spawnSellCustomers(9)).toBe(2);
  for (const customer of [...record.sellCustomerQueue]) {
    shop.recordSellCustomerShown(customer);
    shop.recordSellCustomerShown(customer);
    shop.onSellCustomerHandled(customer.jade);
  }
  expect([shop.getSellCustomerArrivedToday(), shop.tryRefreshSellCustomers()]).toEqual([5, 0]);
  shop.incSellCustomerCap();
  expect(shop.spawnSellCustomers(9)).toBe(1);
});

test("after a restart, customers still want the same carving, and leave if it was sold", () => {
  putOnSale(2);
  shop.bootstrapSellCustomers();
  Object.assign(record, JSON.parse(JSON.stringify(record)));
  expect(record.sell.map((jade) => shop.findSellCustomerForJade(jade)?.jade)).toEqual(record.sell);
  expect([shop.sellJadeAt(-1, 9), shop.sellJadeAt(2, 9), record.gold]).toEqual([null, null, 3333]);
  shop.sellJadeAt(0, 9);
  expect(shop.getSellCustomerQueue().map(({ jade }) => jade)).toEqual(record.sell);
});

test("buyers come if 40 to 85 % is scraped open, and bid at least 1", () => {
  expect([0.39, 0.4, 0.85, 0.86].map(shop.isFillRateInEditBuyerRange)).toEqual([false, true, true, false]);
  expect(shop.rollEditBuyerOffer(999, 0.85)).toEqual({ customerId: 6, price: 799 });
  expect(shop.rollEditBuyerOffer(0, 0.4)).toEqual({ customerId: 3, price: 1 });
});

test("a valid record isn't changed", () => {
  putOnSale(2);
  shop.bootstrapSellCustomers();
  shop.ensureSellJadeDisplayLocs();
  shop.addLoan();
  shop.repairRecord(record, ["pingan"]);
  expect(console.error).not.toHaveBeenCalled();
});

test("a damaged record keeps all valid parts, and one line is logged", () => {
  putOnSale(2);
  record.sell[0].type = "teapot";
  const stock = [
    null,
    stone("a", { sent: true, jades: [carving(1, "teapot")] }),
    stone("b", { sent: true, jades: [carving(1, "teapot"), { ...carving(2), price: Number.NaN }] }),
    { ...stone("c"), x: "left", y: 3, mask: 7 },
    stone("c"),
    { seed: 5 },
  ];
  Object.assign(record, { stock, loan: [null, { count: 1000 }], sellCustomerQueue: [{}], day: -3 });
  shop.repairRecord(record, ["pingan"]);
  expect(record.stock).toEqual([
    stone("a", { jades: [] }),
    stone("b", { sent: true, jades: [{ ...carving(2), price: 0 }] }),
    stone("c"),
  ]);
  expect([record.sell.length, shop.getTotalDueToday(), shop.hasPendingSellCustomers()]).toEqual([1, 1000, false]);
  expect(console.error).toHaveBeenCalledOnce();
});

test("the rent is a finite number even on the highest possible day", () => {
  record.day = 1e308;
  shop.repairRecord(record, []);
  expect(String(shop.getTotalDueToday())).toMatch(/^\d+$/);
});

test("two different customers bid at auction, the first for a video", () => {
  const draw = (value: number, ...shares: number[]) => {
    setRandomSource(() => shares.shift()!);
    return shop.rollAuctionBids(value)?.flatMap(({ customer, price }) => [customer.id, price]);
  };
  expect(draw(10000, 0.12, 0.13)).toEqual([2, 9000, 3, 6200]);
  expect(draw(0, 0, 0)).toEqual([1, 1, 2, 1]);
  CustomerConfig.dataList.length = 1;
  expect(draw(10000, 0, 0)).toBeUndefined();
});
