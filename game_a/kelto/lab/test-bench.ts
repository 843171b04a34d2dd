import { MemoryStore, storage } from "#engine/page";
import { loop } from "#engine/time";
import { openGround } from "#tools/tile";
import type { KeltoMask } from "../mask";
import type { KeltoStone } from "../stone";
import type { StockStoneData } from "../store";
import { addAssetPools, createStone, newStock } from "./stones";

/** Advances time without rendering, which is slow without a GPU. */
export async function advance(seconds: number): Promise<void> {
  for (let tick = 0; tick < Math.max(1, seconds * 60); tick++) {
    loop.tick(1 / 60, false);
    await Promise.resolve();
  }
}

let stonesMade = 0;

/** For browser tests: returns a new scene with the shop's asset pools, an empty store, and a new stone's record. */
export async function openTestBench() {
  const ground = await openGround({ owner: "game_a" });
  const store = new MemoryStore();
  storage.use(store);
  await addAssetPools(ground);
  const stock = newStock(`test ${++stonesMade}`, 0.5);
  const lay = (holes = 0, record: StockStoneData = stock) => createStone(ground.canvas, record, holes);
  return { canvas: ground.canvas, store, stock, lay };
}

export async function edit(stone: KeltoStone): Promise<KeltoMask> {
  stone.editable = true;
  await advance(0);
  return stone.mask!;
}

/** Paints through these points of the mask, one per tick. */
export async function stroke(mask: KeltoMask, ...places: [x: number, y: number][]): Promise<void> {
  for (const [x, y] of places) {
    mask.paintAtLocal(x, y);
    await advance(0);
  }
  mask.finishStroke();
}
