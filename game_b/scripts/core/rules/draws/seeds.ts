import { Core } from "../../core";
import { BUILDING_ID } from "../../enums";
import { CONFIG_NAME } from "../../tables/config-name";
import type { FarmRow } from "../../tables/rows";
import { getWeightValue } from "../../util/draws";
import { getSeedItemConfig, held } from "../items";
import { drawMany, drawOne, isForNow, lackedByOrder, pickOne } from "./draw";
import { needsAt } from "./needs";
import { collect, drawRow } from "./weighted";

/** Draws the crops whose seeds the machine gives. Seeds that the player has, or has planted, count as their crops. */
export function drawSeeds(count: 0 | 1 | 5): FarmRow[] {
  const table = Core.config.get(CONFIG_NAME.farmConfig);
  const needs = needsAt(BUILDING_ID.farm, true);
  if (count === 1) return drawOne(table, needs, () => drawFromPool(table, 1));
  return drawMany(table.filter(isForNow), count, {
    needs,
    ordered: pickOne(lackedByOrder(BUILDING_ID.farm, [], heldWithSeeds)),
    fill: (rows, missing) => {
      const pools = new Set(farmPools(2).flatMap(({ PoolId }) => PoolId ?? []));
      const drawable = rows.filter(({ PoolId, Weight }) => pools.has(PoolId) && Weight > 0);
      return collect(Math.min(missing, drawable.length), () => drawFromPool(drawable, 2));
    },
  });
}

/** Draws a kind of crop, then a pool of that kind, then the crop. Some draws yield nothing. */
function drawFromPool(rows: readonly FarmRow[], type: number): FarmRow | undefined {
  const { PoolId, PoolWeight } = drawRow(farmPools(type)) ?? {};
  const pool = getWeightValue(PoolWeight ?? [], PoolId ?? []);
  return drawRow(rows.filter((row) => row.PoolId === pool));
}

const farmPools = (type: number) => Core.config.get(CONFIG_NAME.farmPoolConfig).filter(({ Type }) => Type === type);

function heldWithSeeds(itemId: number): number {
  const seed = getSeedItemConfig(itemId);
  return held(itemId) + (seed ? held(seed.ItemId) : 0);
}
