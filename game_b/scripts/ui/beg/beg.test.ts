import { expect, test } from "vitest";
import { fastForward } from "../../../trial/fast-forward";
import { COIN_TYPE, Core, DATA_NAME, GameUtil, LAYER, UI_PATH } from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import type { BegPage } from "./beg-page";
import { begPage } from "./beg-page.layout";
import { begRoleItem } from "./beg-role-item.layout";

async function begin(taskId: number): Promise<void> {
  await openGame([UI_PATH.BegPage, begPage], ["beg/prefab/BegRoleItem", begRoleItem]);
  fastForward(taskId);
}

async function visit(): Promise<BegPage> {
  const page = Core.ui.openPage<BegPage>(LAYER.WINDOW_LAYER, UI_PATH.BegPage);
  await pass(0.5);
  return (await page)!;
}

test.each([
  { who: "the beggar", task: 10022, price: 3000 },
  { who: "the two beggars", task: 10055, price: 5000 },
])("alms for $who count for the task even if the player leaves before the thanks", async ({ task, price }) => {
  await begin(task);
  Core.coin.set(COIN_TYPE.gold, price);
  const page = await visit();
  page.giveAlmsBtnEvent();
  page.node.destroy();
  await pass();
  expect([Core.coin.get(COIN_TYPE.gold), GameUtil.isFinishTask(task)]).toEqual([0, true]);
});

test("an unknown beggar in the record is replaced by the first one", async () => {
  await begin(10022);
  Core.data.get(DATA_NAME.begRoleDataArr).unshift({ npcId: 77, currAdNum: 0, bUnlock: true });
  Core.data.set(DATA_NAME.currBegRoleId, { value: 77 });
  expect((await visit()).currBegConfig.Cost).toBe(3000);
});
