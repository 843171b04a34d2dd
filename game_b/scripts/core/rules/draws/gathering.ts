import { Core } from "../../core";
import { BUILDING_ID } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import { CONFIG_NAME } from "../../tables/config-name";
import type { CairnRow, FishRow, HuntRow, PubRow, WishTreeRow } from "../../tables/rows";
import { isTriggerProb } from "../../util/draws";
import { drawMany, drawOne, type Find, isForNow, lackedByOrder, pickOne } from "./draw";
import { needsAt, needsOfOrderFirst, needsOfTask } from "./needs";
import { drawDistinct, drawRow } from "./weighted";

const FIVE = 5;
const ORDER_CHANCE = 0.33;

export function drawWishes(pool: 0 | 1, count?: number): WishTreeRow[] {
  return drawFromPools(Core.config.get(CONFIG_NAME.wishConfig), pool, BUILDING_ID.wish, count);
}

export function drawFish(pool: 0 | 1, count?: number): FishRow[] {
  return drawFromPools(Core.config.get(CONFIG_NAME.fishConfig), pool, BUILDING_ID.fishery, count);
}

export interface Throw {
  ropes: 1 | 5;
  bIronChain: boolean;
  /** How many of the catches are people and not animals. */
  peopleNum: number;
}

export function drawHuntCatch({ ropes, bIronChain, peopleNum }: Throw): HuntRow[] {
  const table = Core.config.get(CONFIG_NAME.huntConfig);
  const type = ropes === 1 ? 1 : 2;
  const luck = drawRow(Core.config.get(CONFIG_NAME.huntPoolConfig).filter(({ Type }) => Type === type));
  const caught = peopleNum > 0 ? ropes - peopleNum : (luck?.Num ?? 0);
  const count = bIronChain ? ropes : caught;
  const needs = needsAt(BUILDING_ID.hunt);
  if (ropes === 1) return drawOne(table, needs, () => (count > 0 ? drawRow(table) : undefined));
  const pool = table.filter((row) => row.PoolId === luck?.PoolId && isForNow(row));
  return drawMany(pool, count, { needs, ordered: pickOne(lackedByOrder(BUILDING_ID.hunt)) });
}

/** The quarry yields items for the open task, whatever its building. The first three ordered items are free. */
export function drawQuarryFinds(pool: 0 | 1, count = FIVE): CairnRow[] {
  const table = Core.config.get(CONFIG_NAME.quarryConfig);
  const rows = table.filter((row) => row.Pool === pool && isForNow(row));
  const easy = lackedByOrder(BUILDING_ID.quarry, [0, 3]);
  if (pool === 1) {
    const hard = lackedByOrder(BUILDING_ID.quarry, [3]);
    const ordered = pickOne(hard.length > 0 ? hard : easy);
    return drawMany(rows, count, { needs: needsOfTask(), ordered, orderTable: table });
  }
  const isLucky = Core.data.get(DATA_NAME.bFirstRandomIndent) && easy.length > 0 && isTriggerProb(ORDER_CHANCE);
  const ordered = isLucky ? pickOne(easy) : undefined;
  const order = table.find(({ ItemId }) => ItemId === ordered);
  return order ? [order] : drawOne(table, needsOfTask(), () => drawRow(rows));
}

/** Draws the prize of the pub's host. The result may contain other items that were due; the prize is the first. */
export function drawPrize(bForTask: boolean): PubRow[] {
  const rows = Core.config.get(CONFIG_NAME.pubConfig).filter(isForNow);
  if (!bForTask) return drawDistinct(rows, 1);
  return drawMany(rows, 1, { needs: needsOfOrderFirst(), ordered: pickOne(lackedByOrder(BUILDING_ID.pub)) });
}

/** Pool 1 requires a video and yields `count` items, or more if more are needed. */
function drawFromPools<Row extends Find & { Pool: number }>(
  table: readonly Row[],
  pool: 0 | 1,
  buildingId: BUILDING_ID,
  count = FIVE,
): Row[] {
  const needs = needsAt(buildingId);
  if (pool === 0) return drawOne(table, needs, () => drawRow(table));
  const rows = table.filter((row) => row.Pool === 1 && isForNow(row));
  return drawMany(rows, count, { needs, ordered: pickOne(lackedByOrder(buildingId)) });
}
