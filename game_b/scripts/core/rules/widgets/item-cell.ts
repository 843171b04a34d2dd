import { Label, Sprite } from "#engine/draw";
import type { Node } from "#engine/node";
import { Core } from "../../core";
import { ITEM_QUALITY } from "../../enums";
import { loadBundleSpFr } from "../../util/pictures";
import { isTaskItem } from "../tasks/triggers";
import { loadBagItemSpFr } from "./icons";

interface CellOptions {
  /** Defaults to "x" and the count. */
  count?: string;
}

/** Displays an item in the layout piece `itemCell`: icon, name, count, quality, and a mark if the player needs it. */
export function showItem(
  cell: Node,
  { itemId, itemNum }: { itemId: number; itemNum: number },
  { count = `x${itemNum}` }: CellOptions = {},
): void {
  const item = Core.config.getItem(itemId);
  const child = (name: string) => cell.getChildByName(name)!;
  child("nameLb").getComponent(Label)!.text = item?.Name ?? "";
  child("numLb").getComponent(Label)!.text = count;
  child("taskMarkNd").active = isTaskItem(itemId);
  loadBagItemSpFr(child("itemSp").getComponent(Sprite)!, itemId);
  const quality = item?.Quality ?? ITEM_QUALITY.lv1;
  const ground = quality > ITEM_QUALITY.lv1 ? `tile-${quality}` : "cell";
  loadBundleSpFr(child("cell").getComponent(Sprite)!, `publicRes/ui/${ground}`);
}
