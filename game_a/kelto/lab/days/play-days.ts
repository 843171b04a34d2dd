// Simulates days in the shop with the game's own record and rules, without a page.
import { clock, random, seededRandom, setRandomSource } from "#engine/time";
import { SHOP_TABLES } from "../../../assets/kelto/tables";
import * as shop from "../../record";
import { KeltoData } from "../../record";
import type { StockStoneData } from "../../store";
import { CustomerConfig, RentConfig } from "../../tables";
import { ReviveGold } from "../../tuning";
import { SimulatedStone } from "../simulated-stone";
import type { Player } from "./players";

export interface DayReport {
  day: number;
  /** Prices of the stones on offer. */
  offer: number[];
  bought: number;
  loans: number;
  /** What buyers offered for partly opened stones, and how many were sold to them. */
  buyers: number[];
  stonesSold: number;
  /** Prices of the carvings that were sent. */
  carved: number[];
  /** For each stone that was bought: the value of its carvings as a fraction of what it cost. */
  returns: number[];
  customers: number;
  takings: number;
  due: number;
  /** Whether the gold was too little for the amount due. */
  lost: boolean;
  /** Gold after the day's settlement. */
  gold: number;
}

/** Start of the simulated time. It is fixed because stone seeds contain the time. */
const CALENDAR = Date.UTC(2026, 0, 2);
/** Range of the opened fraction in which buyers visit the workshop. */
const HALF_OPEN = [0.4, 0.85];

export function playDays(player: Player, days: number, seed: number): DayReport[] {
  clock.stop();
  clock.wallTime = CALENDAR;
  setRandomSource(seededRandom(seed));
  CustomerConfig.fill(SHOP_TABLES["config/CustomerConfig"]);
  RentConfig.fill(SHOP_TABLES["config/RentConfig"]);
  new KeltoData();
  shop.refreshStonesForBuy();
  return Array.from({ length: days }, () => playDay(player));
}

function playDay(player: Player): DayReport {
  const record = KeltoData.inst;
  const { day, buy } = record;
  const offer = buy.map(({ price }) => price);
  const stall = serveCustomers();
  for (const stone of buy.toSorted((one, other) => one.price - other.price)) if (player.buys(stone)) purchase(stone);
  const [bought, loans] = [record.stock.length, record.loan.length];
  const buyers = [...record.stock].map((stone) => work(stone, player));
  const carved = record.stock.flatMap(({ jades = [] }) => jades.map(({ price }) => price));
  const returns = record.stock.flatMap(({ price, jades = [] }) =>
    price > 0 ? jades.reduce((sum, jade) => sum + jade.price, 0) / price : [],
  );
  const stonesSold = bought - record.stock.length;
  const due = shop.getTotalDueToday();
  const lost = record.gold < due;
  if (lost) shop.getGold(ReviveGold);
  shop.settleDayEnd(lost);
  return { day, offer, bought, loans, buyers, stonesSold, carved, returns, ...stall, due, lost, gold: record.gold };
}

function serveCustomers(): { customers: number; takings: number } {
  const record = KeltoData.inst;
  const goldBefore = record.gold;
  shop.bootstrapSellCustomers();
  while (shop.hasPendingSellCustomers() || shop.tryRefreshSellCustomers()) {
    const [customer] = shop.getSellCustomerQueue();
    shop.recordSellCustomerShown(customer);
    shop.onSellCustomerHandled(customer.jade);
    shop.sellJadeAt(record.sell.indexOf(customer.jade), customer.bid);
  }
  return { customers: shop.getSellCustomerArrivedToday(), takings: record.gold - goldBefore };
}

function purchase(stone: StockStoneData): void {
  if (KeltoData.inst.gold < stone.price) shop.addLoan();
  if (shop.spendGold(stone.price)) shop.moveToStock(stone);
}

/** Sells the stone while it is partly open, or sends it to be carved. Returns the buyer's offer. */
function work(stone: StockStoneData, player: Player): number {
  const record = KeltoData.inst;
  const inside = new SimulatedStone(stone);
  const opened = HALF_OPEN[0] + random() * (HALF_OPEN[1] - HALF_OPEN[0]);
  const offer = shop.rollEditBuyerOffer(inside.priceOpened(opened), opened)?.price ?? 0;
  if (player.takesOffer(offer, stone)) {
    shop.getGold(offer);
    record.stock = record.stock.filter((other) => other !== stone);
    return offer;
  }
  stone.skinned = stone.sent = true;
  stone.jades = inside.carve(player.carving).map((carving, at) => {
    const pose = { x: at, y: 0, rot: 0, scale: 1 };
    return { ...carving, stoneWorld: pose, jadeWorld: pose };
  });
  return offer;
}
