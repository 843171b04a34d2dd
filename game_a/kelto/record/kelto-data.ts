import { page } from "#engine/page";
import { DATAHelper, SaveDataBase } from "../../framework";
import type { JadeLoc } from "../geometry";
import { type StockStoneData, stockEvents, type WorldPose } from "../store";
import { SELL_CUSTOMER_INITIAL_CAP, StartGold } from "../tuning";

/** A carving on sale. */
export interface SellJadeData {
  type: string;
  loc: JadeLoc;
  stoneWorld: WorldPose;
  jadeWorld: WorldPose;
  /** `loc` has been rolled. */
  sellPlaced: boolean;
  price: number;
  /** The stone that it was cut from. */
  stone: StockStoneData;
  /** Its place on the stall, as shares of that. */
  sellSlotRx?: number;
  sellSlotRy?: number;
}

export interface SellCustomerEntry {
  /** After a restart a copy of the one on sale: compare them by `jadeSellKey`. */
  jade: SellJadeData;
  bid: number;
  customerId: number;
  rx: number;
  ry: number;
  shown?: boolean;
}

export interface LoanEntry {
  /** Due at the end of the day. */
  count: number;
  day: number;
}

/** The shop's record. Call `KeltoData.save()` after a change. */
export class KeltoData extends SaveDataBase {
  /** The one built last, which is the one that the framework keeps. */
  static inst: KeltoData;

  gold = StartGold;
  day = 1;
  /** Today's offer, the free stone last. */
  buy: StockStoneData[] = [];
  /** The span of the counter on the page that the places of the offer were measured on. Pages differ in height. */
  counter = { top: 0, cushion: 0 };
  sell: SellJadeData[] = [];
  stock: StockStoneData[] = [];
  /** How many customers may come in a day. */
  sellCustomerCap = SELL_CUSTOMER_INITIAL_CAP;
  sellCustomerQueue: SellCustomerEntry[] = [];
  /** The day that `sellCustomerArrivedToday` counts for. */
  sellCustomerArrivedDay = 0;
  sellCustomerArrivedToday = 0;
  loan: LoanEntry[] = [];
  /** The tutorial's step. */
  guide = 0;
  /** Ids of the carvings that a video has unlocked. */
  unlockedJadeType: number[] = [];

  constructor() {
    super();
    KeltoData.inst = this;
    console.warn("更新数据！！");
    page.setGlobal("KeltoData", this);
  }

  static save(): void {
    KeltoData.inst.save = true;
  }
}

// Stones also lie in tiles, where there is no record.
stockEvents.on("changed", () => KeltoData.inst && KeltoData.save());
DATAHelper.on("written", (record) => record === KeltoData.inst && stockEvents.emit("written"));
