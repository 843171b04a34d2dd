import { expect, test } from "vitest";
import { fastForward } from "../../../trial/fast-forward";
import { COIN_TYPE, Core, GameUtil, LAYER, UI_PATH } from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import type { BegPage } from "./beg-page";
import { begPage } from "./beg-page.layout";
import { begRoleItem } from "./beg-role-item.layout";

const ALMS = 10022;
const PRICE = 3000;

test("alms count for the task even if the player leaves before the beggar's thanks", async () => {
  await openGame([UI_PATH.BegPage, begPage], ["beg/prefab/BegRoleItem", begRoleItem]);
  fastForward(ALMS);
  Core.coin.set(COIN_TYPE.gold, PRICE);
  const page = Core.ui.openPage<BegPage>(LAYER.WINDOW_LAYER, UI_PATH.BegPage);
  await pass(0.5);
  (await page)!.giveAlmsBtnEvent();
  (await page)!.node.destroy();
  await pass();
  expect([Core.coin.get(COIN_TYPE.gold), GameUtil.isFinishTask(ALMS)]).toEqual([0, true]);
});
