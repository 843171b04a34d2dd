import { beforeEach, expect, test } from "vitest";
import { BUILDING_ID, Core, GameUtil, TASK_TYPE } from "../../../core";
import { startGame } from "../../../core/rules/test-game";
import { orderRows } from "./order-rows";

beforeEach(() => startGame());

const { quarry, stall, wish, farm } = BUILDING_ID;

test.each<[string, number, BUILDING_ID, string[]]>([
  ["goods of this building", 10008, quarry, ["旧钢笔 0/1", "笔记本 0/1"]],
  ["goods of another building", 10008, farm, []],
  ["gold at the stall", 10005, stall, ["金钱 0/8000"]],
  [
    "gold for a contract, beside the goods of its order",
    10054,
    wish,
    ["云雾茶", "茉莉银针", "桂花乌龙", "陈年普洱", "岩骨红茶"],
  ],
])("lists %s (task %i)", (_, taskId, buildingId, expected) => {
  GameUtil.unlockTask(taskId);
  const rows = orderRows(buildingId).map(({ name, held, needed }) => `${name} ${held}/${needed}`);
  expect(rows).toEqual(expected.map((row) => (row.includes("/") ? row : `${row} 0/1`)));
});

test("a task for any items has one row", async () => {
  const row = { ...Core.config.getTaskConfig(10008)!, type: TASK_TYPE.getRandomItem, Requirement: null, Value: [5] };
  await startGame({ Task: [row as never] });
  GameUtil.unlockTask(row.TaskId);
  Core.data.addItem(51004, { itemNum: 2 });
  expect(orderRows(quarry)).toEqual([{ name: "任意物品", held: 2, needed: 5 }]);
});

test("the merchant's order is listed if no task needs items there", () => {
  const itemId = 51004;
  GameUtil.addRandomIndent(false, false, quarry, [itemId]);
  Core.data.addItem(itemId);
  const listed = [{ name: Core.config.getItem(itemId)?.Name, held: 1, needed: 1 }];
  expect([orderRows(quarry), orderRows(farm)]).toEqual([listed, []]);
  GameUtil.unlockTask(10008);
  expect(orderRows(quarry).map(({ name }) => name)).toEqual(["旧钢笔", "笔记本"]);
});
