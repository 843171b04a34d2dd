import { getTotalDueToday, KeltoData } from "../../record";
import type { StockStoneData } from "../../store";

/**
 * The decisions of a simulated player. All accept every bid at the stall, the free stone, and the video after a loss.
 */
export interface Player {
  /** If the gold doesn't suffice, true takes a loan. */
  buys(stone: StockStoneData): boolean;
  /** Whether to accept the offer of a buyer who sees the partly opened stone. */
  takesOffer(offer: number, stone: StockStoneData): boolean;
  /** `tries`: places tried for each carving; `most`: carvings per stone. */
  carving: { tries: number; most: number };
}

const spareGold = () => KeltoData.inst.gold - getTotalDueToday();

/** Keeps gold back for the rent, sells a stone only if it needs that gold, and carves from the best jade. */
const sensible: Player = {
  buys: ({ price }) => price === 0 || price <= spareGold(),
  takesOffer: () => spareGold() < 0,
  carving: { tries: 30, most: 1 },
};

export const PLAYERS = {
  sensible,
  /** Never carves: sells each stone to the first buyer who visits. */
  dealing: { ...sensible, takesOffer: () => true },
  /** Buys everything on credit, and places carvings wherever they first fit. */
  reckless: {
    buys: () => true,
    takesOffer: () => false,
    carving: { tries: 1, most: 1 },
  },
} satisfies Record<string, Player>;
