import { Core } from "../../core";
import { getTaskItemProgressArr, isShort } from "../tasks/progress";
import { getRandomIndent } from "./random-order";

/** Whether the open task or the random order needs more of an item than the player has. */
export function isLacking(itemId: number): boolean {
  if (getTaskItemProgressArr().some((row) => row.itemId === itemId && isShort(row))) return true;
  const ordered = getRandomIndent()?.itemDataArr ?? [];
  return ordered.some((item) => item.itemId === itemId && Core.data.getItem(itemId).itemNum < item.itemNum);
}
