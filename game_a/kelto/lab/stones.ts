import { assets } from "#engine/assets";
import { PREFAB } from "#engine/layout";
import type { Node } from "#engine/node";
import type { Ground } from "#tools/tile";
import { gameHolder } from "../../assets/kelto/game-scene";
import { KeltoStone } from "../stone";
import type { StockStoneData } from "../store";

/** Adds the shop's asset pools to the scene of a tile or a test. */
export function addAssetPools({ add }: Pick<Ground, "add">): Promise<Node> {
  return add(gameHolder);
}

export function newStock(seed: string, quality: number): StockStoneData {
  return { seed, quality, price: 1000, skinned: false, scale: 0, sent: false };
}

/** Creates a stone in the same order as `StoneSlot`: set it up, attach it, then load its scraped windows. */
export function createStone(parent: Node, stock: StockStoneData, holes = 0): KeltoStone {
  const node = assets.get(PREFAB, "kelto://prefab/stone")!.instantiate();
  const stone = node.getComponent(KeltoStone)!;
  stone.seedFrom(stock, holes);
  parent.addChild(node);
  void stone.refreshStockMaskView(holes);
  return stone;
}
