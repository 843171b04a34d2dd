import { expect, it } from "vitest";
import { PageView } from "#engine/widgets";
import { BUILDING_ID, type ComponentBase, Core, GameUtil, LAYER, UI_PATH } from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import { secretaryPage } from "./secretary-page.layout";

it("hires the selected secretary, even if the page was turned or closed during the video", async () => {
  await openGame([UI_PATH.SecretaryPage, secretaryPage]);
  const videos = holdVideos();
  const buildingId = BUILDING_ID.fishery;
  const page = await Core.ui.openPage<ComponentBase<object>>(LAYER.WINDOW_LAYER, UI_PATH.SecretaryPage);
  page!.init({ data: { buildingId } });
  await pass(0.5);
  const { node } = page!;
  const hire = async () => {
    node.getChildByName("$sureBtn")!.emit("click");
    await pass(0.3);
  };
  await hire();
  node.getComponentInChildren(PageView)!.turnTo(2);
  videos[0]("watched");
  await hire();
  videos[1]("closed");
  await hire();
  Core.ui.closePage(UI_PATH.SecretaryPage);
  await pass(1);
  videos[2]("watched");
  expect(Core.data.getSecretary(buildingId).secretaryIdArr).toEqual([1, 3]);
  expect(GameUtil.getSecretaryEarningCoef(buildingId).coef).toBe(4);
});
