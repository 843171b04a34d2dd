import type { ItemPair, ItemRow } from "../../scripts/core/tables/rows";
import { CARVINGS } from "./carvings";
import { CROPS } from "./crops";
import { CUT_JADES } from "./cut-jades";
import { FISH } from "./fish";
import { HUNTED } from "./hunted";
import { KEEPSAKES } from "./keepsakes";
import { LOTS } from "./lots";
import { PUB_PRIZES } from "./pub-prizes";
import { QUARRY_FINDS } from "./quarry-finds";
import { RAW_STONES } from "./raw-stones";
import { SEEDS } from "./seeds";
import { SHOP_GOODS } from "./shop-goods";
import { WISHES } from "./wishes";

export const ITEMS: ItemRow[] = [
  ...CARVINGS,
  ...CROPS,
  ...CUT_JADES,
  ...FISH,
  ...HUNTED,
  ...KEEPSAKES,
  ...LOTS,
  ...PUB_PRIZES,
  ...QUARRY_FINDS,
  ...RAW_STONES,
  ...SEEDS,
  ...SHOP_GOODS,
  ...WISHES,
].sort((a, b) => a.ItemId - b.ItemId);

/** An item's name, or its id if two items have the same name. */
export type Thing = string | number;

export function itemOf(thing: Thing): ItemRow {
  const rows = ITEMS.filter(({ ItemId, Name }) => ItemId === thing || Name === thing);
  if (rows.length !== 1) throw new Error(`${rows.length} items are called "${thing}"`);
  return rows[0];
}

export const idOf = (thing: Thing): number => itemOf(thing).ItemId;

/** The columns that identify the item of a row. */
export function named(thing: Thing): Pick<ItemRow, "ItemId" | "Name"> {
  const { ItemId, Name } = itemOf(thing);
  return { ItemId, Name };
}

export const many = (thing: Thing, count: number): ItemPair[] => [[idOf(thing), count]];
export const each = (...things: Thing[]): ItemPair[] => things.flatMap((thing) => many(thing, 1));
export const gold = (amount: number): ItemPair[] => many("金钱", amount);
