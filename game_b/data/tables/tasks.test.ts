/*
 * Checks that the story can be played to its end with the tables as they are. It compares the
 * tasks with the scripts that open and submit them, and with the building tables that supply their
 * items. Most tests collect the offending rows and expect an empty list, so a failure prints
 * exactly the tasks to correct.
 */
import { expect, it } from "vitest";
import { Dao } from "../../scripts/core/dao";
import { BUILDING_ID, GAME_TYPE, TASK_TYPE } from "../../scripts/core/enums";
import type { ItemPair, TaskRow } from "../../scripts/core/tables/rows";
import { idOf, itemOf } from "../items";
import { SCRIPTS } from "../story";
import { ROWS } from ".";

/** Tasks whose ids are used in code or in the table of buildings. */
const FIXED = [
  ...Object.entries(Dao).flatMap(([name, id]) => (/TaskId\d?$/.test(name) ? [id as number] : [])),
  ...ROWS.Build.flatMap(({ Unlock, Unlock2 }) => [Unlock, Unlock2]).filter(Boolean),
  ...[10004, 10006, 10013, 10022, 10045, 10055, 10067, 10084, 10087, 10089, 10177],
];
/** Items that the game gives without a draw: boards on the hill, and a carving in the tutorial. */
const HANDED_OUT = [idOf("木板"), 140022];
/** Its second item is found in a search that the tutorial pays for. */
const QUARRY_TUTORIAL = Dao.quarryGuideTaskId;

const { Shop, Cairn, WishTree, Farm, Fish, Hunt, Pub, IdentifyPool, Slicing, Auction } = ROWS;
/**
 * A building that is missing here counts as having no items, so a task that needs one of its items
 * fails the tests below.
 */
const SOURCES: Partial<Record<number, { ItemId: number; TaskId: number }[]>> = {
  [BUILDING_ID.shop]: Shop,
  [BUILDING_ID.quarry]: Cairn,
  [BUILDING_ID.wish]: WishTree,
  [BUILDING_ID.farm]: Farm,
  [BUILDING_ID.fishery]: Fish,
  [BUILDING_ID.hunt]: Hunt,
  [BUILDING_ID.pub]: Pub,
  [BUILDING_ID.jade]: IdentifyPool,
  [BUILDING_ID.jadeSlicing]: Slicing,
  [BUILDING_ID.auction]: Auction,
};

const byId = new Map(ROWS.Task.map((task) => [task.TaskId, task]));

/**
 * One entry per requested item. Gold is left out because it is not drawn from a building. The
 * position is kept, as AD_Num runs parallel to Requirement.
 */
const wanted = ROWS.Task.flatMap((task) =>
  (task.Requirement ?? []).flatMap(([itemId], at) =>
    itemId === Dao.goldId ? [] : [{ task, item: itemOf(itemId), at }],
  ),
);

/** Rows that can give an item while its task is open. */
function finds(task: TaskRow, itemId: number, buildingId: number) {
  const rows = (SOURCES[buildingId] ?? []).filter(({ ItemId }) => ItemId === itemId);
  // A row counts if it has no task, belongs to this task, or belongs to the task directly before
  // it, whose finds may still be in the player's hands.
  return rows.filter(({ TaskId }) => !TaskId || TaskId === task.TaskId || byId.get(TaskId)?.Successor === task.TaskId);
}

it("opens each task exactly once", () => {
  const openedByLines = SCRIPTS.flatMap(({ lines }) => lines.flatMap(([, , effect]) => effect?.task ?? []));
  const openedByTasks = ROWS.Task.flatMap(({ Successor }) => Successor || []);
  // A task opened twice makes the left list longer, and one that is never opened makes it shorter.
  // Both sides are sorted the same way, so the order of opening does not matter.
  expect([...openedByLines, ...openedByTasks].sort()).toEqual([...byId.keys()].sort());
  expect(FIXED.filter((id) => !byId.has(id))).toEqual([]);
});

it("has a building for each task, and a way to complete it", () => {
  // Lines without an effect add undefined to the set, which matches no task id.
  const submitted = new Set(SCRIPTS.flatMap(({ lines }) => lines.map(([, , effect]) => effect?.submit)));
  const handedOverAtHome = ROWS.Games.filter(({ Type }) => Type === GAME_TYPE.giveHxlItem).map(({ GameId }) => GameId);
  // Only two types are checked: submitting needs a script line that does it, and giving a gift
  // needs a matching row in Games.
  const stuck = ROWS.Task.filter(
    ({ TaskId, type, GameId }) =>
      (type === TASK_TYPE.submitItem && !submitted.has(TaskId)) ||
      (type === TASK_TYPE.giveHxlItem && !handedOverAtHome.includes(GameId)),
  );
  expect(stuck).toEqual([]);
});

it("asks only for items that can be found while the task is open", () => {
  const isGiven = ({ type }: TaskRow, itemId: number) => type === TASK_TYPE.clickBuild2 || HANDED_OUT.includes(itemId);
  const missing = wanted.filter(({ task, item: { ItemId, BuildId } }) => {
    // Such a task is tied to one building, so an item from another building would not do, even if
    // it can be found there.
    const isElsewhere = task.type === TASK_TYPE.getBuildRes && BuildId !== task.BuildId;
    return isElsewhere || (!isGiven(task, ItemId) && finds(task, ItemId, BuildId).length === 0);
  });
  expect(missing).toEqual([]);
});

it("never lets the player sell the last of an item that a task needs", () => {
  // The stall refuses gifts while the task asks for them.
  const safe = [TASK_TYPE.clickBuild2, TASK_TYPE.giveHxlItem];
  const lost = wanted.filter(({ task, item: { ItemId, BuildId, Shelving } }) => {
    if (Shelving || safe.includes(task.type) || HANDED_OUT.includes(ItemId)) return false;
    // True if the item's rows all belong to the task before: once this task is open, a sold item
    // could not be found again. A single row without a task, or with this task's id, is enough to
    // pass.
    return finds(task, ItemId, BuildId).every(({ TaskId }) => TaskId && TaskId !== task.TaskId);
  });
  expect(lost).toEqual([]);
});

it("needs no video", () => {
  // The exception covers the whole tutorial task, not just its second item.
  const paid = wanted.filter(({ task, at }) => task.AD_Num![at] > 0 && task.TaskId !== QUARRY_TUTORIAL);
  // Each slicing row bound to a task uses up one cut, so their number must fit into the free cuts
  // a player starts with, now 10.
  const cuts = Slicing.filter(({ TaskId }) => TaskId).length;
  const freeCuts = ROWS.Constant.find(({ field }) => field === "InitialCutsNum")!.value;
  expect([paid, cuts <= Number(freeCuts)]).toEqual([[], true]);
});

it("asks for nothing that costs gold while the refuge closes all ways to earn", () => {
  // Without requirements the result is undefined, which the filter below treats as costing
  // nothing.
  const costs = (pairs: ItemPair[] | null) => pairs?.some(([itemId]) => itemOf(itemId).Cost > 0);
  const shopping = ROWS.Task.filter(
    ({ Value, BuildId }) => Value === BUILDING_ID.refuge && BuildId === BUILDING_ID.shop,
  );
  // The first value guards against an empty check: if no task matched the filter, the second list
  // would be empty as well and prove nothing.
  expect([shopping.length > 0, shopping.filter(({ Requirement }) => costs(Requirement))]).toEqual([true, []]);
});

it("opens the chapters of the roadmap in the story's order", () => {
  // The first section is skipped; the others must name a task that exists, or reading its Index
  // throws.
  const opened = ROWS.Section.slice(1).map(({ TaskId }) => byId.get(TaskId)!.Index);
  // Removing duplicates and sorting must change nothing, so the indexes have to rise strictly: 2,
  // 3, 5 passes, while 2, 2, 5 and 3, 2, 5 fail.
  expect(opened).toEqual([...new Set(opened)].sort((a, b) => a - b));
});
