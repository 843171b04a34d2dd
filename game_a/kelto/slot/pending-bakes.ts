import type { KeltoStone } from "../stone";
import type { StockStoneData } from "../store";

const BAKE_DELAY = 0.15;

const bySeed = new Map<string, Promise<void>>();

/** Shows the windows of a new stone. If it has none yet, its slit is made and stored first. */
export function startBake(stone: KeltoStone, { seed }: StockStoneData, holes: number): void {
  const bake = stone.wait(BAKE_DELAY).then((isAlive) => (isAlive ? stone.refreshStockMaskView(holes) : undefined));
  const forget = () => bySeed.get(seed) === bake && bySeed.delete(seed);
  bySeed.set(seed, bake);
  bake.then(forget, forget);
}

/** Resolves when the stone's slit has been stored, or the stone was destroyed. */
export function awaitStoneMaskBake({ seed }: StockStoneData): Promise<void> {
  return bySeed.get(seed) ?? Promise.resolve();
}
