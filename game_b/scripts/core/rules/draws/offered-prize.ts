import { Core } from "../../core";
import { DATA_NAME } from "../../save/data-name";
import { CONFIG_NAME } from "../../tables/config-name";
import type { PubRow } from "../../tables/rows";
import { isLacking } from "../orders/lacking";
import { getTaskItemProgressArr, isShort } from "../tasks/progress";
import { drawPrize } from "./gathering";
import { isRestockNeeded } from "./trade";

/**
 * The prize of the pub's host. It stays the same, also after a restart, until `draw` requests a new one: any, or one
 * that the player needs. If the open task needs another item from the pub, one more draw is made for it.
 */
export function offeredPrize(draw?: "any" | "needed"): PubRow {
  const table = Core.config.get(CONFIG_NAME.pubConfig);
  const kept = Core.data.get(DATA_NAME.pubOnlyIdArr).flatMap((id) => table.find(({ CairnId }) => CairnId === id) ?? []);
  let rows = draw || kept.length === 0 ? drawPrize(draw === "needed") : kept;
  if (isRestockNeeded([{ itemId: rows[0].ItemId, itemNum: 1 }], table)) rows = neededFirst(drawPrize(true)) ?? rows;
  if (rows !== kept) Core.data.set(DATA_NAME.pubOnlyIdArr, { value: rows.map(({ CairnId }) => CairnId) });
  return rows[0];
}

/** Needs of the open task have priority over those of the order. Undefined if none of the rows is needed. */
function neededFirst(rows: readonly PubRow[]): PubRow[] | undefined {
  const missing = new Set(
    getTaskItemProgressArr()
      .filter(isShort)
      .map(({ itemId }) => itemId),
  );
  const first = rows.find(({ ItemId }) => missing.has(ItemId)) ?? rows.find(({ ItemId }) => isLacking(ItemId));
  return first && [first, ...rows.filter((row) => row !== first)];
}
