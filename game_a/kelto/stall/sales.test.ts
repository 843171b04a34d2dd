import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { clock, loop, seededRandom, setRandomSource } from "#engine/time";
import { SHOP_TABLES } from "../../assets/kelto/tables";
import { bootstrapSellCustomers, KeltoData, type SellJadeData, tryRefreshSellCustomers } from "../record";
import { type CustomerPopupOptions, CustomerView } from "../screens/customer-view";
import { CustomerConfig } from "../tables";
import { Sales } from "./sales";

let question: CustomerPopupOptions | null = null;

/** The x coordinate of each carving is its price. */
function openStall(prices: number[]) {
  const record = new KeltoData();
  record.sell = prices.map((price) => ({ type: "pingan", price, stone: { seed: `${price}` } }) as SellJadeData);
  bootstrapSellCustomers();
  const unseen = new Set<number>();
  const floor = {
    stall: {
      spotOf: ({ price }: SellJadeData) => (unseen.has(price) ? null : { x: price, y: 0, radius: 1 }),
      highlight() {},
      animateLeaving() {},
    },
    isBusy: false,
    foot: 1000,
    countCustomers() {},
    delay: (seconds: number, then: () => unknown) => clock.after(seconds * 1000, then),
  };
  const sales = new Sales(floor);
  sales.open();
  onTestFinished(() => sales.close());
  const wanted = record.sellCustomerQueue.map(({ jade }) => jade.price);
  return { record, sales, floor, unseen, wanted };
}

beforeEach(() => {
  for (const level of ["log", "warn"] as const) vi.spyOn(console, level).mockReturnValue();
  vi.spyOn(CustomerView, "show").mockImplementation((asked) => (question = asked));
  vi.spyOn(CustomerView, "hide").mockImplementation(() => (question = null));
  setRandomSource(seededRandom(7));
  CustomerConfig.fill(SHOP_TABLES["config/CustomerConfig"]);
});

test("the displayed bid is paid, even if the queue has changed in the meantime", async () => {
  const { record } = openStall([1000, 2000, 3000]);
  await loop.step(0.25);
  question!.onYes();
  await loop.step(0.2);
  const [{ price }, { gold }, [entry]] = [question!, record, record.sellCustomerQueue];
  const other = CustomerConfig.dataList.findIndex(({ pricing }) => Math.round(entry.jade.price * pricing) !== price);
  setRandomSource(() => (other + 0.5) / CustomerConfig.dataList.length);
  await loop.step(3);
  expect(entry.bid).not.toBe(price);
  question!.onYes();
  expect([record.gold, record.sell.length]).toEqual([gold + price, 1]);
});

test("a customer whose carving can't be displayed doesn't block the others", async () => {
  const { unseen, wanted, record } = openStall([1000, 2000, 3000]);
  unseen.add(wanted[0]);
  await loop.step(0.25);
  expect([question?.handTargetX, record.sellCustomerArrivedToday]).toEqual([wanted[1], 1]);
});

test("no customer asks after the stall was closed, and an unanswered customer is the next", async () => {
  const { sales, wanted, record } = openStall([1000, 2000]);
  await loop.step(0.25);
  sales.open();
  sales.close();
  await loop.step(16);
  expect(question).toBeNull();
  sales.open();
  await loop.step(0.25);
  expect([question?.handTargetX, record.sellCustomerArrivedToday]).toEqual([wanted[0], 1]);
});

test("new customers are found by polling, and wait while the player drags something", async () => {
  const { floor } = openStall([1000]);
  await loop.step(0.25);
  question!.onNo();
  await loop.step(1);
  tryRefreshSellCustomers();
  floor.isBusy = true;
  await loop.step(16);
  expect(question).toBeNull();
  floor.isBusy = false;
  await loop.step(0.6);
  expect(question?.handTargetX).toBe(1000);
});
