import { storage } from "#engine/page";
import { Fw } from "../framework";
import { startCoin } from "./names";
import { GoodsTable } from "./tables/goods-table";

const GOODS_KEY = "GoodsCache";

const KEPT_STATES = [
  { name: "coin", first: startCoin, least: 0 },
  { name: "level", first: 1, least: 1 },
] as const;

const keeper = {};

/** Restores the coins and the mine's level, and saves all later changes. */
export function restoreStates(): void {
  Fw.offAllCaller(keeper);
  for (const { name, first, least } of KEPT_STATES) {
    const text = Fw.platform.getStorageItem(name, `${first}`);
    const stored = Number.parseInt(text, 10);
    const isSound = Number.isFinite(stored) && stored >= least;
    if (!isSound) console.error(`Stored "${name}" is damaged: ${text}`);
    Fw.state[name] = isSound ? stored : first;
    Fw.onState(name, keeper, (value: number) => Fw.platform.setStorageItem(name, `${value}`));
  }
}

/** False if the store was full when they last changed. */
export function areCoinsStored(): boolean {
  return Fw.platform.getStorageItem("coin", `${startCoin}`) === `${Fw.state.coin}`;
}

/** Returns the level of each carving by id; 0 if none is stored. */
export function readGoodsLevels(): Map<number, number> {
  const saved = (storage.getRecord(GOODS_KEY) ?? {}) as Record<number, { lv?: unknown } | null>;
  return new Map(
    Object.values(GoodsTable).map(({ id, lvConf }) => {
      const lv = Number(saved[id]?.lv);
      return [id, lvConf[lv] ? lv : 0];
    }),
  );
}

export function writeGoodsLevels(works: Iterable<{ id: number; lv: number }>): void {
  storage.set(GOODS_KEY, JSON.stringify(Object.fromEntries([...works].map(({ id, lv }) => [id, { lv }]))));
}
