import { getTotalDueToday, KeltoData } from "../../record";
import type { StockStoneData } from "../../store";

/** What a player decides in a day. All take every bid at the stall, the free stone, and the video after a loss. */
export interface Player {
  /** Where the gold is short, a yes takes a loan. */
  buys(stone: StockStoneData): boolean;
  /** Of a buyer who sees the stone half open. */
  takesOffer(offer: number, stone: StockStoneData): boolean;
  /** Places tried for each carving, and the most that are cut from a stone. */
  carving: { tries: number; most: number };
}

const spareGold = () => KeltoData.inst.gold - getTotalDueToday();

/** Keeps the rent back, sells a stone only to find it, and lays the carving on the best of the jade. */
const sensible: Player = {
  buys: ({ price }) => price === 0 || price <= spareGold(),
  takesOffer: () => spareGold() < 0,
  carving: { tries: 30, most: 1 },
};

export const PLAYERS = {
  sensible,
  /** Never carves: each stone goes to the first buyer who looks in. */
  dealing: { ...sensible, takesOffer: () => true },
  /** Buys all there is on credit, and carves wherever the shape first fits. */
  reckless: {
    buys: () => true,
    takesOffer: () => false,
    carving: { tries: 1, most: 1 },
  },
} satisfies Record<string, Player>;
