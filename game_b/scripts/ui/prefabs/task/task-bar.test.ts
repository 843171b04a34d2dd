/*
 * Checks that asking for the task bar twice in a row, with no wait between the requests, leaves
 * one node under the HUD, since a starting bar has the others removed.
 */
import { expect, it } from "vitest";
import { Node } from "#engine/node";
import { Core, GameUtil, LAYER, UI_PATH } from "../../../core";
import { openGame, pass } from "../../../core/pages/test-pages";
import { taskBtnUi } from "./task-bars.layout";

it("a bar that is requested twice before it has loaded is shown once", async () => {
  await openGame([UI_PATH.TaskBtnUI, taskBtnUi]);
  GameUtil.createTaskData(10001);
  const hud = Core.ui.getLayer(LAYER.MAIN_LAYER)!.addChild(new Node("hud"));
  for (let request = 0; request < 2; request++) GameUtil.addTaskBtnUi(hud);
  await pass();
  expect(hud.children.map(({ name }) => name)).toEqual(["TaskBtnUI"]);
});
