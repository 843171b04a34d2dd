import { beforeEach, expect, test } from "vitest";
import { clock } from "#engine/time";
import { Core } from "../../core";
import { Dao } from "../../dao";
import { BUILDING_ID, GAME_ID } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import { getTaskItemProgressArr } from "../tasks/progress";
import { submitTask, unlockTask } from "../tasks/task-flow";
import { createTaskData } from "../tasks/task-records";
import { startGame } from "../test-game";
import {
  addRandomIndent,
  getRandomIndent,
  isExistRandomIndent,
  isRandomIndentDue,
  secondsToRandomIndent,
  unlockRandomIndent,
} from "./random-order";
import { getUnfinishedMerchantIndent, isExistUnfinishedMerchantIndent } from "./story-order";

const HOURS = 3_600_000;
const [FISHERY_CONTRACT, SHOP_TASK] = [10021, 10024];

beforeEach(() => startGame());

const finish = (taskId: number) => {
  createTaskData(taskId);
  Core.data.get(DATA_NAME.taskDataArr).at(-1)!.bFinished = true;
  Core.data.set(DATA_NAME.lastTaskId, { value: taskId });
};

test("a task's order counts for the task and closes with it", () => {
  unlockTask(FISHERY_CONTRACT);
  expect(getTaskItemProgressArr()).toHaveLength(5);
  expect([BUILDING_ID.hunt, BUILDING_ID.wish].map(isExistUnfinishedMerchantIndent)).toEqual([true, false]);
  submitTask({ bFinish: true });
  expect(getUnfinishedMerchantIndent()).toBeUndefined();
  unlockTask(FISHERY_CONTRACT);
  expect(isExistUnfinishedMerchantIndent()).toBe(false);
});

test("the first random order needs items of the quarry, later ones of the newest building", () => {
  unlockRandomIndent(GAME_ID.beg);
  expect(getRandomIndent()).toBeNull();
  unlockRandomIndent(GAME_ID.unlockRandomIndent);
  expect(getRandomIndent()).toMatchObject({ buildingId: BUILDING_ID.quarry, raisePriceNum: 0 });
  expect(getRandomIndent()?.itemDataArr.map(({ itemId }) => itemId)).toEqual(Dao.fristRandomIndentItemIdArr);
  expect(Core.data.get(DATA_NAME.bFirstRandomIndent)).toBe(true);

  const placeAfter = (taskId?: number) => {
    if (taskId) finish(taskId);
    addRandomIndent(false);
    const { buildingId, itemDataArr } = getRandomIndent()!;
    expect(new Set(itemDataArr.map(({ itemId }) => Core.config.getItem(itemId)?.BuildId))).toEqual(
      new Set([buildingId]),
    );
    expect(new Set(itemDataArr.map(({ itemId }) => itemId)).size).toBe(5);
    return buildingId;
  };
  expect([placeAfter(), placeAfter(10006), placeAfter(10054)]).toEqual([
    BUILDING_ID.shop,
    BUILDING_ID.quarry,
    BUILDING_ID.farm,
  ]);
  expect(Core.data.get(DATA_NAME.bFirstRandomIndent)).toBe(false);
});

test("an order of the story hides the random one, and no new one is drawn", async () => {
  unlockTask(FISHERY_CONTRACT);
  unlockRandomIndent(GAME_ID.unlockRandomIndent);
  expect(isExistRandomIndent()).toBe(false);
  const hidden = Core.data.get(DATA_NAME.randomIndentData);
  clock.wallTime += 13 * HOURS;
  expect(isRandomIndentDue()).toBe(false);
  Core.data.get(DATA_NAME.merchantIndentDataArr)[0].bFinish = true;
  expect(isRandomIndentDue()).toBe(true);

  submitTask({ bFinish: true });
  unlockTask(SHOP_TASK);
  expect(getRandomIndent()).toBe(hidden);
  expect(isRandomIndentDue()).toBe(false);
});

test("an order with paid raises stays through a task with its own order, and when old lines are shown", () => {
  unlockRandomIndent(GAME_ID.unlockRandomIndent);
  const order = getRandomIndent()!;
  order.raisePriceNum = 3;
  clock.wallTime += 13 * HOURS;
  unlockTask(FISHERY_CONTRACT);
  expect(isExistRandomIndent()).toBe(false);

  submitTask({ bFinish: true });
  expect(isRandomIndentDue()).toBe(true);
  addRandomIndent(false);
  expect(getRandomIndent()).toBe(order);

  unlockTask(SHOP_TASK);
  unlockTask(FISHERY_CONTRACT);
  expect(getRandomIndent()).toBe(order);
});

test("the next random order comes twelve hours after the last", () => {
  unlockRandomIndent(GAME_ID.unlockRandomIndent);
  Core.data.clearData(DATA_NAME.randomIndentData);
  expect(isRandomIndentDue()).toBe(false);
  clock.wallTime += 12 * HOURS;
  expect(isRandomIndentDue()).toBe(true);
});

test("after the device's date was set back, the merchant comes within twelve hours, and not at once", () => {
  unlockRandomIndent(GAME_ID.unlockRandomIndent);
  Core.data.clearData(DATA_NAME.randomIndentData);
  clock.wallTime -= 365 * 24 * HOURS;
  expect(secondsToRandomIndent()).toBe(12 * 3600);
  clock.wallTime += 11 * HOURS;
  expect(isRandomIndentDue()).toBe(false);
  clock.wallTime += HOURS;
  expect(isRandomIndentDue()).toBe(true);
});

test("an order for goods that don't exist any more is replaced", () => {
  unlockRandomIndent(GAME_ID.unlockRandomIndent);
  getRandomIndent()!.itemDataArr[0].itemId = 999;
  clock.wallTime += 12 * HOURS;
  expect([getRandomIndent(), isRandomIndentDue()]).toEqual([null, true]);
  addRandomIndent(false);
  expect(getRandomIndent()?.itemDataArr).toHaveLength(5);
});
