import type { KeltoStone } from "../stone";
import type { StockStoneData } from "../store";

const BAKE_DELAY = 0.15;

const bySeed = new Map<string, Promise<void>>();

/** Has a new stone show its windows, and make its slit first where it has none yet. */
export function startBake(stone: KeltoStone, { seed }: StockStoneData, holes: number): void {
  const bake = stone.wait(BAKE_DELAY).then((isAlive) => (isAlive ? stone.refreshStockMaskView(holes) : undefined));
  const forget = () => bySeed.get(seed) === bake && bySeed.delete(seed);
  bySeed.set(seed, bake);
  bake.then(forget, forget);
}

/** Settles once the stone's slit is stored, or the stone is gone. */
export function awaitStoneMaskBake({ seed }: StockStoneData): Promise<void> {
  return bySeed.get(seed) ?? Promise.resolve();
}
