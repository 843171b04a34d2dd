import { beforeEach, expect, it } from "vitest";
import { Core, LAYER, UI_PATH } from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import { huntItem } from "./hunt-item.layout";
import { HUNT_STAGE, type HuntPage } from "./hunt-page";
import { huntPage } from "./hunt-page.layout";

beforeEach(() => openGame([UI_PATH.HuntPage, huntPage], ["hunt/prefab/HuntItem", huntItem]));

async function open(): Promise<HuntPage> {
  const page = (await Core.ui.openPage<HuntPage>(LAYER.WINDOW_LAYER, UI_PATH.HuntPage))!;
  await pass(0.5);
  return page;
}

it("ropes and chain whose videos end after the throw are used in the next hunt", async () => {
  const videos = holdVideos();
  const page = await open();
  page.rc.get("openFiveBtn").emit("click");
  await pass(0.3);
  page.rc.get("useIronChainBtn").emit("click");
  await pass(0.3);
  page.rc.get("openOneBtn").emit("click");
  page.huntStage = HUNT_STAGE.startThrowRope;
  for (const end of videos) end("watched");
  expect([page.ropeNum, page.bIronChain]).toEqual([1, false]);
  page.closePage();
  await pass(1);
  const next = await open();
  expect([next.ropeNum, next.bIronChain, next.huntStage]).toEqual([5, true, HUNT_STAGE.readyThrowRope]);
});
