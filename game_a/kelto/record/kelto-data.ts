import { Emitter } from "#engine/events";
import { page } from "#engine/page";
import { DATAHelper, SaveDataBase } from "../../framework";
import type { JadeLoc } from "../geometry";
import { type StockStoneData, stockEvents, type WorldPose } from "../store";
import { SELL_CUSTOMER_INITIAL_CAP, StartGold } from "../tuning";

/** A carving that is for sale. */
export interface SellJadeData {
  type: string;
  loc: JadeLoc;
  stoneWorld: WorldPose;
  jadeWorld: WorldPose;
  /** Whether `loc` has been chosen. */
  sellPlaced: boolean;
  price: number;
  /** The stone that it was cut from. */
  stone: StockStoneData;
  /** Its position on the stall, as fractions of the stall's size. */
  sellSlotRx?: number;
  sellSlotRy?: number;
}

export interface SellCustomerEntry {
  /** After a reload this is a copy of the carving on sale, so compare with `jadeSellKey`. */
  jade: SellJadeData;
  bid: number;
  customerId: number;
  rx: number;
  ry: number;
  shown?: boolean;
}

export interface LoanEntry {
  /** The amount to pay at the end of the day. */
  count: number;
  day: number;
}

/** The shop's saved record. Call `KeltoData.save()` after a change: it also tells the header. */
export class KeltoData extends SaveDataBase {
  /** The last instance created, which is the one that the framework saves. */
  static inst: KeltoData;
  static readonly events = new Emitter<{ changed: [] }>();

  gold = StartGold;
  day = 1;
  /** Today's stones on offer; the last one is free. */
  buy: StockStoneData[] = [];
  /**
   * Top and cushion of the counter when the stones' positions were stored. They differ with the height of the screen.
   */
  counter = { top: 0, cushion: 0 };
  sell: SellJadeData[] = [];
  stock: StockStoneData[] = [];
  /** How many customers may come in a day. */
  sellCustomerCap = SELL_CUSTOMER_INITIAL_CAP;
  sellCustomerQueue: SellCustomerEntry[] = [];
  /** The day to which `sellCustomerArrivedToday` refers. */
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
    KeltoData.events.emit("changed");
  }
}

// Stones are also created in tiles and tests, where there is no record.
stockEvents.on("changed", () => KeltoData.inst && KeltoData.save());
DATAHelper.on("written", (record) => record === KeltoData.inst && stockEvents.emit("written"));
