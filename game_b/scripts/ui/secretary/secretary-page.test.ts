import { expect, it } from "vitest";
import { PageView } from "#engine/widgets";
import { BUILDING_ID, type ComponentBase, Core, GameUtil, LAYER, UI_PATH } from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import { secretaryPage } from "./secretary-page.layout";

it("hires the selected secretary after a video that was watched to its end", async () => {
  await openGame([UI_PATH.SecretaryPage, secretaryPage]);
  const videos = holdVideos();
  const buildingId = BUILDING_ID.fishery;
  const page = await Core.ui.openPage<ComponentBase<object>>(LAYER.WINDOW_LAYER, UI_PATH.SecretaryPage);
  page!.init({ data: { buildingId } });
  await pass(0.5);
  const { node } = page!;
  for (const [index, result] of (["watched", "closed", "watched"] as const).entries()) {
    node.getComponentInChildren(PageView)!.turnTo(index);
    await pass(0.5);
    node.getChildByName("$sureBtn")!.emit("click");
    videos[index](result);
  }
  expect(Core.data.getSecretary(buildingId).secretaryIdArr).toEqual([1, 3]);
  expect(GameUtil.getSecretaryEarningCoef(buildingId).coef).toBe(4);
});
