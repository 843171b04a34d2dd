import { expect, test } from "vitest";
import { tables } from "../../../../data";
import { Core } from "../../core";
import { Dao } from "../../dao";
import { BUILDING_ID } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import { addRandomIndent } from "../orders/random-order";
import { createTaskData } from "../tasks/task-records";
import { startGame } from "../test-game";
import { offeredPrize } from "./offered-prize";

const FILES = tables();
const SODA = FILES.Pub[0].ItemId as number;
const wanted = () => Core.config.getTaskConfig(Dao.pubTaskId)!.Requirement!.map(([itemId]) => itemId);

/** Returns the offered prize, and checks that it doesn't change without a new draw. */
function staying(draw?: "any" | "needed"): number {
  const { ItemId } = offeredPrize(draw);
  for (let count = 0; count < 10; count++) expect(offeredPrize().ItemId).toBe(ItemId);
  return ItemId;
}

test("the prize stays until another one is drawn; a row that no longer exists is ignored", async () => {
  await startGame();
  const drawn = new Set(Array.from({ length: 60 }, () => staying("any")));
  expect(drawn.size).toBeGreaterThan(10);
  Core.data.set(DATA_NAME.pubOnlyIdArr, { value: [99_999] });
  staying();
});

test("items that the open task needs are offered before those of the pub's order", async () => {
  await startGame();
  createTaskData(Dao.pubTaskId);
  addRandomIndent(false, true, BUILDING_ID.pub, [SODA]);
  for (const draw of ["any", "needed"] as const) expect(wanted()).toContain(staying(draw));
});

test("the order's item stays offered while none of the task's items is available", async () => {
  const paced = FILES.Task.map((row) => ({ ...row, AD_Num: "[5,5,5,5,5]" }));
  await startGame({ Task: paced });
  createTaskData(Dao.pubTaskId);
  Core.data.get(DATA_NAME.taskDataArr).at(-1)!.itemAdNum = 1;
  addRandomIndent(false, true, BUILDING_ID.pub, [SODA]);
  expect(staying("needed")).toBe(SODA);
});
