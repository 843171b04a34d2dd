import { expect, test } from "vitest";
import { Core, DATA_NAME, LAYER, UI_PATH } from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import { fisheryPage } from "./fishery-page.layout";
import { fishingPage } from "./fishing-page.layout";

test.each([
  ["are caught in the game", [[UI_PATH.FishingPage, fishingPage]]],
  ["come at once if that can't be loaded", []],
] as const)("five fish are owed as soon as the video has ended, and %s", async (_, pages) => {
  await openGame(
    [UI_PATH.FisheryPage, fisheryPage],
    ...pages.map(([path, layout]) => [path, layout] as [string, typeof layout]),
  );
  const page = (await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.FisheryPage))!;
  await pass(1);
  const videos = holdVideos();
  page.rc.get("openFiveBtn").emit("click");
  videos[0]("watched");
  const [{ itemDataArr }] = Core.data.owedRewards;
  expect(itemDataArr).toHaveLength(5);
  await pass(20);
  expect(Core.data.owedRewards).toEqual([]);
  const bag = Core.data.get(DATA_NAME.bagData).map(({ itemId, itemNum }) => ({ itemId, itemNum }));
  expect(bag).toEqual(itemDataArr);
});
