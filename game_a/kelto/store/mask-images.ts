import type { Texture } from "#engine/draw";
import { removeTexFromLocal, saveTexToLocal } from "./image-store";
import { stockEvents } from "./stock-events";
import type { StockStoneData } from "./stock-stone";
import { cacheMaskTexBySeed, releaseMaskTexCache } from "./texture-cache";

/** Makes a texture the stone's windows, in memory and in the store. False when the store refused: it keeps the old. */
export function storeStoneMaskTexture(stock: StockStoneData, texture: Texture): boolean {
  cacheMaskTexBySeed(stock.seed, texture);
  const key = saveTexToLocal(texture);
  if (key) replaceKey(stock, key);
  return key !== "";
}

/** Forgets a stone's windows, in memory and in the store. */
export function clearStoneMaskTexture(stock: StockStoneData, save = true): void {
  releaseMaskTexCache(stock.seed);
  if (stock.mask) replaceKey(stock, undefined, save);
}

/** Until the record is written, the stored one still names the old picture. */
function replaceKey(stock: StockStoneData, key: string | undefined, save = true): void {
  const old = stock.mask;
  stock.mask = key;
  if (old) stockEvents.once("written", () => removeTexFromLocal(old));
  if (save) stockEvents.emit("changed");
}
