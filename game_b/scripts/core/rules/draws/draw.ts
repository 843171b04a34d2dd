import type { BUILDING_ID } from "../../enums";
import type { ItemData } from "../../save/records";
import { randomInt } from "../../util/draws";
import { held } from "../items";
import { getRandomIndent, isExistRandomIndent } from "../orders/random-order";
import { getUnfinishedTask } from "../tasks/task-records";
import type { Need } from "./needs";
import { drawDistinct } from "./weighted";

/** A row of a table from which items are drawn. */
export interface Find {
  ItemId: number;
  /** 0: always available; otherwise only while this task is open. */
  TaskId: number;
  Weight: number;
}

/** How to treat needed items for which the task specifies no `pace`. */
export enum Unpaced {
  /** Each draw yields one of them, chosen at random. */
  one,
  /** Each draw yields all of them. */
  all,
  /** They are drawn by weight, like all others. */
  byWeight,
}

export interface DrawOptions<Row> {
  needs: readonly Need[];
  unpaced?: Unpaced;
  /** An item that is missing for the random order. */
  ordered?: number;
  /** The table with the ordered item's row; by default the remaining pool. */
  orderTable?: readonly Row[];
  /** Whether the player has watched a video. If not, needed items with a `pace` are never drawn. */
  bPaid?: boolean;
  fill?: (pool: Row[], count: number) => Row[];
}

/** Draws several rows: first those that the player's orders and tasks need, then others by weight. */
export function drawMany<Row extends Find>(pool: readonly Row[], count: number, options: DrawOptions<Row>): Row[] {
  const { needs, unpaced = Unpaced.one, ordered, orderTable, bPaid = true, fill = drawDistinct } = options;
  const paidDraws = getUnfinishedTask()?.itemAdNum ?? 0;
  const [rest, due, certain]: Row[][] = [[], [], []];
  for (const row of pool) {
    const need = needs.findLast(({ itemId }) => itemId === row.ItemId);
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

/** Draws one row: one that is needed and due, otherwise any. */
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

/** The first and last elements are half as likely as the others. */
export function pickOne<Thing>(things: readonly Thing[]): Thing | undefined {
  return things[randomInt(0, things.length - 1)];
}

/** Items that are missing for the random order, if it belongs to this building. */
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
