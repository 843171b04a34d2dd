import { beforeEach, expect, test } from "vitest";
import { Core } from "../../core";
import { BUILDING_HINT_TYPE, BUILDING_ID } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import { createTaskData } from "../tasks/task-records";
import { callLog, startGame } from "../test-game";
import { getBuildingEarning, refreshBuildEarningTime } from "./earnings";
import { isShowBuildHint } from "./hint";
import { isShowRefuge } from "./refuge";
import { getUnlockBuildIdArr, isUnlockBuild, unlockBuildNeedTaskNum } from "./unlocking";

const { house, slum, richArea, shop, quarry, stall, farm, fishery, hunt, pub, auction, mountain, downstairs, refuge } =
  BUILDING_ID;

beforeEach(() => startGame());

const finish = (...taskIds: number[]) => {
  for (const taskId of taskIds) {
    createTaskData(taskId);
    Core.data.get(DATA_NAME.taskDataArr).at(-1)!.bFinished = true;
    Core.data.set(DATA_NAME.lastTaskId, { value: taskId });
  }
};

test("a building is unlocked by its task, or by a later one", () => {
  expect([richArea, stall].map(unlockBuildNeedTaskNum)).toEqual([78, 99]);
  createTaskData(10005);
  createTaskData(10006);
  expect([stall, quarry].map((id) => isUnlockBuild(id))).toEqual([true, false]);
  expect(callLog).toEqual(["暂未开放"]);
  // The quarry's own task isn't finished, but a later one is.
  finish(10009);
  expect(isUnlockBuild(quarry)).toBe(true);
  finish(10006, 10021, 10054);
  expect(getUnlockBuildIdArr()).toEqual([
    farm,
    fishery,
    BUILDING_ID.wish,
    quarry,
    ...[house, slum, shop, stall, hunt, mountain, downstairs, refuge],
  ]);
});

test("a building that can be bought shows its contract instead of a refusal", () => {
  createTaskData(10054);
  expect(isUnlockBuild(farm, true, true)).toBe(false);
  expect(callLog).toEqual(["> ContractPage"]);
});

test("a building earns gold each second, doubled by each secretary", () => {
  finish(10021, 10176);
  Core.data.getSecretary(auction).secretaryIdArr.push(1, 2);
  refreshBuildEarningTime();
  refreshBuildEarningTime();
  expect(Core.data.get(DATA_NAME.buildingEarningTimeArr)[auction]).toBe(2);
  expect([auction, fishery, pub].map(getBuildingEarning)).toEqual([1200, 30, -1]);
});

test("the hint shows the task's building, home if all items are there, and dialogues first", () => {
  const hint = () => {
    isShowBuildHint();
    return callLog.at(-1);
  };
  createTaskData(10057);
  expect(hint()).toBe(`refreshBuildingHint ${farm} ${BUILDING_HINT_TYPE.task}`);
  for (const itemId of [80001, 80002]) Core.data.addItem(itemId);
  expect(hint()).toBe(`refreshBuildingHint ${house} ${BUILDING_HINT_TYPE.task}`);
  const dialogueId = [...Core.config.get("Dialogue").keys()].find(
    (id) => Core.config.getDialogueConfig(id)![0].BuildId === pub,
  )!;
  Core.data.get(DATA_NAME.dialogueDataArr).push({ dialogueId, bFinished: false });
  expect(hint()).toBe(`refreshBuildingHint ${pub} ${BUILDING_HINT_TYPE.dialogue}`);
  finish(10057);
  Core.data.get(DATA_NAME.dialogueDataArr)[0].bFinished = true;
  createTaskData(10136);
  expect(hint()).toBe(`refreshBuildingHint ${slum} ${BUILDING_HINT_TYPE.task}`);
  expect(isShowRefuge()).toBe(true);
});
