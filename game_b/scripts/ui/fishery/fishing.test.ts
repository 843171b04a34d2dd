import { beforeEach, expect, it } from "vitest";
import { Core, type FishRow, LAYER, UI_PATH } from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import { getItemPage } from "../getItem/get-item-page.layout";
import type { FisheryPage } from "./fishery-page";
import { fisheryPage } from "./fishery-page.layout";
import type { FishingPage } from "./fishing-page";
import { fishingPage } from "./fishing-page.layout";

beforeEach(() =>
  openGame([UI_PATH.FisheryPage, fisheryPage], [UI_PATH.FishingPage, fishingPage], [UI_PATH.GetItemPage, getItemPage]),
);

it("a video that ends while the player is fishing gives its five fish, and the game goes on", async () => {
  const videos = holdVideos();
  const lake = (await Core.ui.openPage<FisheryPage>(LAYER.WINDOW_LAYER, UI_PATH.FisheryPage))!;
  await pass(0.5);
  lake.rc.get("openFiveBtn").emit("click");
  await pass(0.3);
  lake.rc.get("openOneBtn").emit("click");
  await pass(0.5);
  const game = Core.ui.getLayer(LAYER.DIALOG_LAYER)!.getComponentInChildren<FishingPage>("FishingPage")!;
  const bite: readonly FishRow[] = game.currFishConfigArr;
  videos[0]("watched");
  await pass(0.5);
  expect(game.currFishConfigArr).toBe(bite);
  expect(Core.data.owedRewards.map(({ itemDataArr }) => itemDataArr.length)).toEqual([5]);
});
