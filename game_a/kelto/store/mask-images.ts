import type { Texture } from "#engine/draw";
import { removeTexFromLocal, saveTexToLocal } from "./image-store";
import { stockEvents } from "./stock-events";
import type { StockStoneData } from "./stock-stone";
import { cacheMaskTexBySeed, releaseMaskTexCache } from "./texture-cache";

/**
 * Saves a texture as the stone's windows, in the cache and in the store. If the store fails it returns false and keeps
 * the old one.
 */
export function storeStoneMaskTexture(stock: StockStoneData, texture: Texture): boolean {
  cacheMaskTexBySeed(stock.seed, texture);
  const key = saveTexToLocal(texture);
  if (key) replaceKey(stock, key);
  return key !== "";
}

/** Deletes a stone's saved windows from the cache and the store. */
export function clearStoneMaskTexture(stock: StockStoneData, save = true): void {
  releaseMaskTexCache(stock.seed);
  if (stock.mask) replaceKey(stock, undefined, save);
}

/** Deletes the old picture only after the record is written, since the stored record still refers to it. */
function replaceKey(stock: StockStoneData, key: string | undefined, save = true): void {
  const old = stock.mask;
  stock.mask = key;
  if (old) stockEvents.once("written", () => removeTexFromLocal(old));
  if (save) stockEvents.emit("changed");
}
