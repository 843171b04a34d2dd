import { expect, test, vi } from "vitest";
import { COIN_TYPE } from "../../coins/coin-type";
import { Core } from "../../core";
import { BUILDING_ID, GAME_ID, TASK_TYPE } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import type { ItemPair } from "../../tables/rows";
import { callLog, startGame } from "../test-game";
import { getTaskItemProgressArr, isEnoughAllTaskItem } from "./progress";
import { submitTask, unlockTask } from "./task-flow";
import { getUnfinishedTask, isFinishTask, isUnlockTask } from "./task-records";
import { addTaskItem, isFinishClickBuildTask, isFinishGoSomeBuildTask, isTaskItem } from "./triggers";

interface TaskParts {
  type: TASK_TYPE;
  Requirement?: ItemPair[];
  Value?: number[];
  BuildId?: BUILDING_ID;
  GameId?: GAME_ID;
  Successor?: number;
  IndentId?: number;
}

/** Starts a game with these tasks, numbered from 1. The first is open. */
async function open(...tasks: TaskParts[]): Promise<void> {
  const none = { BuildId: 0, GameId: 0, Successor: 0, IndentId: 0, AD_Num: "", Material: "" };
  const Task = tasks.map(({ Requirement, Value, ...task }, at) => ({
    ...none,
    ...task,
    TaskId: at + 1,
    Index: at + 1,
    Title: `${at + 1}`,
    Requirement: Requirement ? JSON.stringify(Requirement) : "",
    Value: Value ? JSON.stringify(Value) : "",
  }));
  await startGame({ Task });
  unlockTask(1);
  callLog.length = 0;
}

const give = (...items: ItemPair[]) => {
  for (const [itemId, itemNum] of items) Core.data.addItem(itemId, { itemNum, bHint: false });
};
const GOLD = 1;
const [BOARD, PEN, BOOK] = [9003, 51029, 51030];

test("a submission completes the task in steps, and each message is sent after its change", async () => {
  await startGame();
  unlockTask(10001);
  const order = { indentId: 1, raisePriceNum: 0, bFinish: false };
  Core.data.get(DATA_NAME.merchantIndentDataArr).push(order);
  const steps: unknown[][] = [];
  const state = () => [isFinishTask(10001), Core.data.get(DATA_NAME.lastTaskId), order.bFinish, isUnlockTask(10002)];
  const note = vi.spyOn(callLog, "push").mockImplementation((told) => steps.push([told, ...state()]));
  const track = (_name: string, { title }: Record<string, unknown>) => callLog.push(`report ${title}`);
  Core.adHost = { analytics: { track, start() {} }, reportVideo() {}, share() {}, showRewardedVideo() {} };
  const layer = vi.spyOn(Core.ui, "getLayer").mockImplementation(() => {
    callLog.push("bar");
    return null;
  });
  expect(submitTask({ gameId: GAME_ID.pickupBoard })).toBe(true);
  for (const spy of [note, layer]) spy.mockRestore();
  Core.adHost = undefined;
  expect(steps).toEqual([
    ["report 1", false, null, false, false],
    ["bar", true, 10001, false, false],
    ["tutorial mountain ends", true, 10001, true, false],
    ["releaseTask", true, 10001, true, true],
    ["releaseGameplay 2", true, 10001, true, true],
    ["tutorial finishMountainBackHouse", true, 10001, true, true],
    ["finishTask", true, 10001, true, true],
    ["refreshBuildingHint 1 1", true, 10001, true, true],
  ]);
  expect(Core.data.get(DATA_NAME.gameIdArr)).toEqual([GAME_ID.pickupBoard]);
});

// What the player receives, then does, and whether that finishes the task.
test.each<[rule: string, task: TaskParts, gains: ItemPair[], act: () => unknown, isFinished: boolean]>([
  ["held items", { type: TASK_TYPE.getItem, Requirement: [[PEN, 1]] }, [[PEN, 1]], () => {}, true],
  [
    "items of the task's building",
    at(BUILDING_ID.quarry, [PEN, 1], [BOOK, 1]),
    [
      [PEN, 1],
      [BOOK, 1],
    ],
    () => {},
    true,
  ],
  ["one of two items", at(BUILDING_ID.quarry, [PEN, 1], [BOOK, 1]), [[PEN, 2]], submitTask, false],
  ["items of another building", at(BUILDING_ID.shop, [PEN, 1]), [[PEN, 1]], submitTask, false],
  ["items that a tester adds", at(BUILDING_ID.shop, [PEN, 1]), [], () => addTaskItem(PEN, { bGm: true }), true],
  ["gold from anywhere", at(BUILDING_ID.stall, [GOLD, 8000]), [[GOLD, 8000]], () => {}, true],
  [
    "any five items",
    { type: TASK_TYPE.getRandomItem, Value: [5] },
    [
      [PEN, 3],
      [GOLD, 2],
    ],
    () => {},
    true,
  ],
  ["no contract", { type: TASK_TYPE.buyBuild, GameId: GAME_ID.buyBuild }, [], submitTask, false],
  ["its contract", { type: TASK_TYPE.buyBuild, GameId: GAME_ID.buyBuild }, [], () => submitTask({ gameId: 3 }), true],
  ["any submission", { type: TASK_TYPE.game, GameId: GAME_ID.beg }, [], submitTask, true],
  ["another mini-game", { type: TASK_TYPE.game, GameId: GAME_ID.goRefuge }, [], giveAlms, false],
  ["arrival", { type: TASK_TYPE.goSomeBuild, BuildId: 4 }, [], () => isFinishGoSomeBuildTask(4), true],
  ["arrival elsewhere", { type: TASK_TYPE.goSomeBuild, BuildId: 4 }, [], () => isFinishGoSomeBuildTask(5), false],
  [
    "a tap in place of arrival",
    { type: TASK_TYPE.goSomeBuild, BuildId: 4 },
    [],
    () => isFinishClickBuildTask(4),
    false,
  ],
  ["a tap", { type: TASK_TYPE.clickBuild, BuildId: 4 }, [], () => isFinishClickBuildTask(4), true],
  ["owned homes", { type: TASK_TYPE.buyHouseProperty, Value: [1, 2] }, [], () => ownHome(2), true],
  ["a home of two", { type: TASK_TYPE.buyHouseProperty, Value: [1, 2] }, [], submitTask, false],
])("a task for %s", async (_rule, task, gains, act, isFinished) => {
  await open(task);
  give(...gains);
  act();
  expect(isFinishTask(1)).toBe(isFinished);
});

function at(BuildId: BUILDING_ID, ...Requirement: ItemPair[]): TaskParts {
  return { type: TASK_TYPE.getBuildRes, BuildId, Requirement };
}

function giveAlms(): void {
  submitTask({ gameId: GAME_ID.beg });
}

function ownHome(estateId: number): void {
  Core.data.get(DATA_NAME.housePropertyIdArr).push(estateId);
  submitTask();
}

test("goods are handed over all at once or not at all", async () => {
  const goods: ItemPair[] = [
    [GOLD, 500],
    [BOARD, 2],
    [BOARD, 2],
  ];
  await open({ type: TASK_TYPE.submitItem, Requirement: goods });
  const submitSuccCb = vi.fn(() => expect(isFinishTask(1)).toBe(false));
  give([GOLD, 800], [BOARD, 3]);
  callLog.length = 0;
  expect(submitTask({ submitSuccCb })).toBe(false);
  expect(callLog).toEqual([]);
  submitTask();
  expect(callLog).toEqual(["任务提示:[金钱(800/500)][木板(3/2)][木板(3/2)]"]);
  expect(Core.data.getItem(BOARD).itemNum).toBe(3);
  give([BOARD, 1]);
  expect(submitTask({ submitSuccCb })).toBe(true);
  expect(submitSuccCb).toHaveBeenCalledTimes(1);
  expect([BOARD, GOLD].map((id) => Core.data.getItem(id).itemNum)).toEqual([0, 300]);
});

test("only a reply in the chat hands over what a chat asks for", async () => {
  await open({ type: TASK_TYPE.submitItem, Requirement: [[GOLD, 500]] });
  give([GOLD, 500]);
  giveAlms();
  submitTask();
  expect([isFinishTask(1), Core.coin.get(COIN_TYPE.gold)]).toEqual([false, 500]);
  submitTask({ submitSuccCb: () => {} });
  expect([isFinishTask(1), Core.coin.get(COIN_TYPE.gold)]).toEqual([true, 0]);
});

test.each([
  ["cream that was bought before", 10010, 40002, 1, 10011],
  ["gold that was saved before", 10012, GOLD, 180_000, undefined],
])("a task to get %s is finished when it opens", async (_, taskId, itemId, itemNum, next) => {
  await startGame();
  give([itemId, itemNum]);
  unlockTask(taskId, { bFromChatOption: true });
  expect(isFinishTask(taskId)).toBe(false);
  unlockTask(taskId);
  expect([isFinishTask(taskId), getUnfinishedTask()?.taskId]).toEqual([true, next]);
});

test("showing an old line again doesn't finish the open task", async () => {
  const home = { type: TASK_TYPE.buyHouseProperty, Value: [1] };
  await open({ type: TASK_TYPE.game, GameId: GAME_ID.goRefuge }, home);
  unlockTask(2);
  expect(getUnfinishedTask()?.taskId).toBe(1);
});

test("a task that is already complete when it opens is finished immediately", async () => {
  const [tap, home] = [{ type: TASK_TYPE.clickBuild2, BuildId: 4, Successor: 2 }, { type: TASK_TYPE.buyHouseProperty }];
  await open({ ...tap, Requirement: [[PEN, 1]] }, { ...home, Value: [1], Successor: 3 }, { type: TASK_TYPE.getItem });
  isFinishClickBuildTask(4);
  expect(callLog[0]).toBe("请先获得  旧钢笔x1");
  expect(callLog.filter((entry) => entry === "finishTask")).toHaveLength(2);
  expect(getUnfinishedTask()?.taskId).toBe(3);
  expect(Core.data.get(DATA_NAME.lastTaskId)).toBe(2);
});

test("the farm's progress can include seeds, and seeds of needed crops are marked", async () => {
  const [crop] = Core.config.get("Farm").map(({ ItemId }) => ItemId);
  const seed = Core.config.get("Item").find(({ Crops }) => Crops === crop)!.ItemId;
  await open({
    type: TASK_TYPE.getItem,
    Requirement: [
      [crop, 3],
      [GOLD, 100],
    ],
  });
  give([seed, 1]);
  Core.data.get(DATA_NAME.farmDataArr).push({ posId: 1, bUnlock: true, seedId: seed, cropStage: 1 });
  expect(getTaskItemProgressArr()[0].currItemNum).toBe(0);
  expect(getTaskItemProgressArr(true)[0].currItemNum).toBe(2);
  expect([crop, seed, PEN].map(isTaskItem)).toEqual([true, true, false]);
  give([crop, 3]);
  // Gold isn't counted here, since it can't be collected at a building.
  expect(isEnoughAllTaskItem()).toBe(true);
  expect(Core.coin.get(COIN_TYPE.gold)).toBe(0);
});
