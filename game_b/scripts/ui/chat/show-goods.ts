import { Label, Sprite } from "#engine/draw";
import type { Size } from "#engine/math";
import { Color } from "#engine/math";
import { clone, type Node } from "#engine/node";
import { AutoLayout } from "#engine/widgets";
import { Core, GameUtil, type ItemPair } from "../../core";

interface GoodsLook {
  /** Maximum width. Wider rows are scaled down. */
  most: number;
  /** Returns the colour of an item's amount. */
  colourOf?: (pair: ItemPair) => string;
}

/** Fills a row that was created by `goods`, and returns its size. */
export function showGoods(row: Node, pairs: readonly ItemPair[], { most, colourOf }: GoodsLook): Size {
  const [model] = row.children;
  const entries = pairs.map((_, index) => (index === 0 ? model : row.addChild(clone(model))));
  for (const [index, entry] of entries.entries()) showEntry(entry, pairs[index], colourOf?.(pairs[index]));
  row.getComponent(AutoLayout)!.updateLayout();
  const scale = Math.min(1, most / row.width);
  row.setScale(scale);
  return { width: row.width * scale, height: row.height * scale };
}

function showEntry(entry: Node, [itemId, count]: ItemPair, colour?: string): void {
  const words = entry.getChildByName("words")!;
  const [nameLb, numLb] = words.getComponentsInChildren(Label);
  nameLb.text = Core.config.getItem(itemId)?.Name ?? "";
  numLb.text = `x${count}`;
  if (colour) numLb.color = Color.from(colour);
  GameUtil.loadBagItemSpFr(entry.getChildByName("iconSp")!.getComponent(Sprite)!, itemId);
  words.getComponent(AutoLayout)!.updateLayout();
  entry.width = Math.max(entry.width, words.width + 8);
}
