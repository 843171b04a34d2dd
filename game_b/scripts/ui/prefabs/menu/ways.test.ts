import { expect, test } from "vitest";
import { AREA_TYPE, BUILDING_HINT_TYPE, BUILDING_ID, COIN_TYPE, Core, GameUtil, GUIDE_STAGE } from "../../../core";
import { startGame } from "../../../core/rules/test-game";
import { buttonHint } from "./button-hint";
import { tutorialPointers } from "./tutorial-pointers";

const { house, slum, richArea, refuge } = AREA_TYPE;
const { task: ofTask, dialogue } = BUILDING_HINT_TYPE;

/** Starts a game in which this task is open. `hasGoods` adds its items to the bag. */
async function open(taskId: number, hasGoods = false): Promise<void> {
  await startGame();
  GameUtil.unlockTask(taskId);
  if (!hasGoods) return;
  for (const { itemId = 0, needItemNum } of GameUtil.getTaskItemProgressArr())
    Core.data.addItem(itemId, { itemNum: needItemNum });
}

test.each<[string, number, boolean, AREA_TYPE, string | undefined]>([
  ["goods to be had in the slum", 10003, false, house, "goOutBtn"],
  ["goods to be had in this district", 10003, false, slum, undefined],
  ["goods to be had in the slum", 10003, false, richArea, "slumBtn"],
  ["goods to be brought home", 10004, true, house, undefined],
  ["goods to be brought home", 10004, true, richArea, "houseBtn"],
  ["goods that the phone waits for", 10008, false, house, "goOutBtn"],
  ["goods that the phone waits for", 10009, true, slum, undefined],
  ["alms", 10022, false, house, "begBtn"],
  ["alms", 10022, false, slum, "begBtn"],
  ["alms", 10022, false, richArea, "houseBtn"],
  ["an estate", 10013, false, house, "housePropertyBtn"],
  ["a contract that needs an order first", 10054, false, house, "goOutBtn"],
  ["a contract that needs an order first", 10054, false, richArea, "slumBtn"],
  ["a door to knock at", 10076, false, house, "goOutBtn"],
  ["a door to knock at", 10076, false, slum, "richAreaBtn"],
  ["a door to knock at", 10076, false, refuge, "goOutBtn"],
])("the HUD points the way to %s (task %i, all there: %s, district %i)", async (_, taskId, hasGoods, area, button) => {
  await open(taskId, hasGoods);
  expect(buttonHint(area, GameUtil.nextBuilding(area))?.button).toBe(button);
});

test.each<[AREA_TYPE, BUILDING_ID, string | undefined]>([
  [slum, BUILDING_ID.pub, "richAreaBtn"],
  [house, BUILDING_ID.pub, "goOutBtn"],
  [richArea, BUILDING_ID.house, "houseBtn"],
  [richArea, BUILDING_ID.pub, undefined],
  [house, BUILDING_ID.downstairs, undefined],
  [slum, BUILDING_ID.downstairs, "houseBtn"],
  [richArea, BUILDING_ID.downstairs, "houseBtn"],
])("from district %i a dialogue at building %i is found", async (area, buildingId, button) => {
  await open(10003);
  expect(buttonHint(area, { buildingId, buildingHintType: dialogue })?.button).toBe(button);
});

test("a task downstairs is indicated in the rich district", async () => {
  await open(10003);
  const hint = { buildingId: BUILDING_ID.downstairs, buildingHintType: ofTask };
  expect(buttonHint(richArea, hint)).toMatchObject({ button: "slumBtn", pos: { x: 69, y: -27 } });
});

test("the tutorial points to ways to earn money only if a task needs it", async () => {
  const stages = () => tutorialPointers(richArea).map(({ stage }) => stage);
  await open(11009);
  Core.coin.set(COIN_TYPE.gold, 3999);
  expect(stages()).toEqual([GUIDE_STAGE.getMoney1, GUIDE_STAGE.getMoney2]);
  Core.coin.set(COIN_TYPE.gold, 4000);
  expect(stages()).toEqual([]);
});
