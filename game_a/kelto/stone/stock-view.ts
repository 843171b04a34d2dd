// Shows the windows of a stone that isn't edited: fully open, as last saved, or with a new slit.
import { isKeltoRuntime } from "../edit-mode";
import type { KeltoMask } from "../mask";
import {
  cacheMaskTexBySeed,
  clearStoneMaskTexture,
  freeMaskTexIfUnused,
  loadTexFromLocal,
  peekMaskTexCache,
  type StockStoneData,
  storeStoneMaskTexture,
} from "../store";
import type { KeltoStone } from "./kelto-stone";
import { hashSeed } from "./seeded";

const RETRY_SECONDS = 0.12;
const SAMPLE_SECONDS = 0.35;

/** Always resolves, also if the stone is destroyed in the meantime. */
export async function refreshStockMaskView(stone: KeltoStone, holes: number): Promise<void> {
  const { stockData: stock, mask } = stone;
  if (!stock || !mask || !isKeltoRuntime() || !isAtRest(mask)) return;
  stone.syncMaskLayoutForFocus();
  mask.setSkinned(stock.skinned);
  if (stock.skinned) clearStoneMaskTexture(stock);
  else if (mask.applyStaticMaskTexture(peekMaskTexCache(stock.seed))) {
    console.log(`[KeltoStone] refreshMask seed=${stock.seed} ← 内存缓存`);
    return;
  }
  if (stock.mask) await showStored(mask, stock, stock.mask);
  if (!isAtRest(mask)) return;
  if (holes > 0 && !stock.mask && !stock.skinned) await bakeSlit(stone, mask, stock, holes);
  else mask.applyViewDisplay();
}

function isAtRest(mask: KeltoMask): boolean {
  return mask.node.isValid && !mask.isInputEnabled && !mask.isPaintRuntimeActive;
}

/** Removes the key from the record only if the store has no readable picture for it. */
async function showStored(mask: KeltoMask, stock: StockStoneData, key: string): Promise<void> {
  const texture = await loadTexFromLocal(key);
  const isOvertaken = stock.mask !== key || stock.skinned;
  if (isOvertaken) freeMaskTexIfUnused(texture);
  else if (texture) {
    cacheMaskTexBySeed(stock.seed, texture);
    mask.applyStaticMaskTexture(texture);
    console.log(`[KeltoStone] refreshMask seed=${stock.seed} ← 本地 ${key}`);
  } else if (mask.node.isValid) {
    console.warn(`[KeltoStone] refreshMask seed=${stock.seed} can't read ${key}`);
    clearStoneMaskTexture(stock);
  }
}

async function bakeSlit(stone: KeltoStone, mask: KeltoMask, stock: StockStoneData, holes: number): Promise<void> {
  const entered = mask.enterPaintRuntime(true) || ((await stone.wait(RETRY_SECONDS)) && mask.enterPaintRuntime(true));
  if (entered) mask.applyRandomCircularHoles(holes, hashSeed(stock.seed));
  const fillRate = entered ? await mask.awaitFillRateSample(SAMPLE_SECONDS) : 0;
  // If the player has begun to scrape in the meantime, the slit is saved together with that.
  if (!mask.node.isValid || mask.isInputEnabled) return;
  // If the page was left in the meantime, the paint was lost with it, so this starts again.
  if (entered && !mask.isPaintRuntimeActive) return bakeSlit(stone, mask, stock, holes);
  const texture = fillRate > 0 ? mask.exportPaintSnapshotToTexture() : null;
  mask.applyViewDisplay();
  if (!texture) {
    const asked = `seed=${stock.seed} holes=${holes} canvas=${mask.canvasPixelWidth}x${mask.canvasPixelHeight}`;
    stone.warn(`bakeOpenHoles: ${entered ? "fillRate≈0" : "enterPaintRuntime 失败"} ${asked}`);
    return;
  }
  mask.applyStaticMaskTexture(texture);
  if (storeStoneMaskTexture(stock, texture))
    console.log(`[KeltoStone] bakeOpenHoles 已保存 seed=${stock.seed} mask=${stock.mask}`);
}
