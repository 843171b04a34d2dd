import type { BUILDING_ID } from "../../enums";
import type { ItemData } from "../../save/records";
import { randomInt } from "../../util/draws";
import { held } from "../items";
import { getRandomIndent, isExistRandomIndent } from "../orders/random-order";
import { getUnfinishedTask } from "../tasks/task-records";
import type { Need } from "./needs";
import { drawDistinct } from "./weighted";

/** A row of a table that a page draws from. */
export interface Find {
  ItemId: number;
  /** 0: always in the pool; otherwise only while that task is open. */
  TaskId: number;
  Weight: number;
}

/** How a needed item comes that has no pace. */
export enum Unpaced {
  /** One such item comes with each draw, chosen among all that are due. */
  one,
  /** All such items come with each draw. */
  all,
  /** It has to be lucky. */
  byWeight,
}

export interface DrawOptions<Row> {
  needs: readonly Need[];
  /** Rows of other kinds stay in the pool, even if the needs name them. */
  isForNeeds?: (row: Row) => boolean;
  unpaced?: Unpaced;
  /** An item that the random order still lacks. */
  ordered?: number;
  /** Where the ordered item's row is looked up; otherwise in what is left of the pool. */
  orderTable?: readonly Row[];
  /** Without a video, needed items that have a pace never come. */
  bPaid?: boolean;
  fill?: (pool: Row[], count: number) => Row[];
}

/** Draws several rows: first what the player's orders and tasks need, then others by weight. */
export function drawMany<Row extends Find>(pool: readonly Row[], count: number, options: DrawOptions<Row>): Row[] {
  const { needs, isForNeeds, unpaced = Unpaced.one, ordered, orderTable, bPaid = true, fill = drawDistinct } = options;
  const needOf = (row: Row) =>
    isForNeeds?.(row) === false ? undefined : needs.findLast(({ itemId }) => itemId === row.ItemId);
  const paidDraws = getUnfinishedTask()?.itemAdNum ?? 0;
  const [rest, due, certain]: Row[][] = [[], [], []];
  for (const row of pool) {
    const need = needOf(row);
    if (!need || (!need.pace && unpaced === Unpaced.byWeight)) rest.push(row);
    else if (!need.isShort) continue;
    else if (!need.pace && unpaced === Unpaced.all) certain.push(row);
    else if (bPaid && (!need.pace || paidDraws % need.pace === 0)) due.push(row);
  }
  const order = (orderTable ?? rest).find(({ ItemId }) => ItemId === ordered);
  const wanted = [order, pickOne(due), ...certain].filter((row) => row !== undefined);
  const others = rest.filter(({ ItemId }) => ItemId !== ordered);
  return [...wanted, ...fill(others, count - wanted.length)];
}

/** Draws one row: the first needed one that comes with each draw, or else any. */
export function drawOne<Row extends Find>(
  table: readonly Row[],
  needs: readonly Need[],
  other: () => Row | undefined,
): Row[] {
  for (const { itemId, pace, isShort } of needs) {
    const row = pace === 0 && isShort && table.find(({ ItemId }) => ItemId === itemId);
    if (row) return [row];
  }
  const row = other();
  return row ? [row] : [];
}

export function isForNow({ TaskId }: { TaskId: number }): boolean {
  return !TaskId || TaskId === getUnfinishedTask()?.taskId;
}

/** The first and the last come half as often as the others. */
export function pickOne<Thing>(things: readonly Thing[]): Thing | undefined {
  return things[randomInt(0, things.length - 1)];
}

/** Items that the random order still lacks, if it sits at this building. */
export function lackedByOrder(
  buildingId: BUILDING_ID,
  [from, to]: [from?: number, to?: number] = [],
  count = held,
): number[] {
  if (!isExistRandomIndent(buildingId)) return [];
  const entries: ItemData[] = getRandomIndent()?.itemDataArr ?? [];
  return entries
    .slice(from, to)
    .filter(({ itemId, itemNum }) => count(itemId) < itemNum)
    .map(({ itemId }) => itemId);
}
