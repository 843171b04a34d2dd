import { getTotalDueToday, KeltoData, type SellCustomerEntry } from "../../record";
import type { StockStoneData } from "../../store";

/** What a player decides in a day. Both watch the videos for the free stone and for going on after a loss. */
export interface Player {
  /** Where the gold is short, a yes takes a loan. */
  buys(stone: StockStoneData): boolean;
  /** Of a buyer who sees the stone half open. */
  takesOffer(offer: number, stone: StockStoneData): boolean;
  takesBid(customer: SellCustomerEntry): boolean;
  /** Places tried for each carving, and the most that are cut from a stone. */
  carving: { tries: number; most: number };
}

const spareGold = () => KeltoData.inst.gold - getTotalDueToday();

export const PLAYERS = {
  /** Keeps the rent back, sells a stone only to find it, and lays the carving on the best of the jade. */
  sensible: {
    buys: ({ price }) => price === 0 || price <= spareGold(),
    takesOffer: () => spareGold() < 0,
    takesBid: ({ bid, jade }) => bid >= 0.9 * jade.price || spareGold() < 0,
    carving: { tries: 30, most: 1 },
  },
  /** Buys all there is on credit, and carves wherever the shape first fits. */
  reckless: {
    buys: () => true,
    takesOffer: () => false,
    takesBid: () => true,
    carving: { tries: 1, most: 1 },
  },
} satisfies Record<string, Player>;
