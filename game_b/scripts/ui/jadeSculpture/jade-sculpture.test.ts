import { expect, it } from "vitest";
import { Core, DATA_NAME, GameUtil, LAYER, UI_PATH } from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import type { JadeSculptureModelItem } from "./jade-sculpture-model-item";
import type { JadeSculpturePage } from "./jade-sculpture-page";
import { jadeSculptureModelItem, jadeSculpturePage } from "./jade-sculpture-page.layout";

const JADE = 130009;

it.each([
  ["videos", undefined, 2, [0, false]],
  ["nothing while a task needs a carving", 10118, 0, [10, true]],
])("new tools and a model cost %s", async (_, taskId, videos, result) => {
  await openGame(
    [UI_PATH.JadeSculpturePage, jadeSculpturePage],
    ["jadeSculpture/prefab/JadeSculptureModelItem", jadeSculptureModelItem],
  );
  const asked = holdVideos();
  if (taskId) GameUtil.createTaskData(taskId);
  Core.data.set(DATA_NAME.sculptureNumData, { value: { currNum: 0, maxNum: 10 } });
  Core.data.addItem(JADE, { bHint: false });
  const page = (await Core.ui.openPage<JadeSculpturePage>(LAYER.WINDOW_LAYER, UI_PATH.JadeSculpturePage))!;
  await pass(0.5);
  page.addItem({ itemData: Core.data.getItem(JADE), itemConfig: Core.config.getItem(JADE)! });
  await pass(0.5);
  const model = page.node.getComponentInChildren<JadeSculptureModelItem>("JadeSculptureModelItem")!;
  expect([page, model].map(({ rc }) => rc.get("adIcon").active)).toEqual([videos > 0, videos > 0]);
  page.rc.get("sureBtn").emit("click");
  asked[0]?.("closed");
  await pass(0.5);
  model.rc.get("adUnlockBtn").emit("click");
  const { currNum } = GameUtil.getTries(DATA_NAME.sculptureNumData);
  expect([asked.length, [currNum, model.data.modelData.bUnlock]]).toEqual([videos, result]);
});
