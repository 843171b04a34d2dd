import { beforeEach, expect, it } from "vitest";
import { seededRandom, setRandomSource } from "#engine/time";
import { Core, DATA_NAME, GameUtil, LAYER, UI_PATH } from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import { getItemPage } from "../getItem/get-item-page.layout";
import { drawCut } from "./draw-jade";
import { jadeSlicingPage } from "./jade-slicing-page.layout";
import type { JadeSlicingResultPage } from "./jade-slicing-result-page";
import { jadeSlicingResultPage } from "./jade-slicing-result-page.layout";

const STONE = 120001;

beforeEach(async () => {
  await openGame(
    [UI_PATH.JadeSlicingPage, jadeSlicingPage],
    [UI_PATH.JadeSlicingResultPage, jadeSlicingResultPage],
    [UI_PATH.GetItemPage, getItemPage],
  );
  setRandomSource(seededRandom(5));
});

const inBag = () => Core.data.get(DATA_NAME.bagData).filter(({ itemNum }) => itemNum > 0);

it("draws the allowed number of affixes for each jade, all of different kinds", () => {
  for (let count = 0; count < 500; count++) {
    const { jade, affixes } = drawCut(STONE);
    const [least, most] = jade.AffixNum;
    expect(affixes.length).toBeGreaterThanOrEqual(least);
    expect(affixes.length).toBeLessThanOrEqual(most);
    expect(new Set(affixes.map(({ Kind }) => Kind)).size).toBe(affixes.length);
    expect(affixes.every(({ AffixId }) => AffixId === jade.AffixId)).toBe(true);
    expect(jade.TaskId).toBe(0);
  }
});

it("finds the jade that a task needs in every stone, and in the stones of the story also before", () => {
  const stones = [121016, 121030, 121031, 121032, 121033, 121035];
  const jades = [130009, 130010, 130011, 130012, 130013, 130014];
  expect(stones.map((stone) => drawCut(stone).jade.ItemId)).toEqual(jades);
  GameUtil.createTaskData(10121);
  expect([STONE, ...stones].map((stone) => drawCut(stone).jade.ItemId)).toEqual(Array(7).fill(130010));
});

it.each([
  ["a video", undefined, 1, 0],
  ["nothing while a task needs a jade", 10121, 0, 10],
])("a blunt blade costs %s", async (_, taskId, videos, cuts) => {
  const asked = holdVideos();
  if (taskId) GameUtil.createTaskData(taskId);
  Core.data.set(DATA_NAME.slicingNumData, { value: { currNum: 0, maxNum: 10 } });
  const page = (await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.JadeSlicingPage))!;
  await pass(1);
  expect(page.rc.get("adIcon").active).toBe(videos > 0);
  page.rc.get("sureBtn").emit("click");
  expect([asked.length, GameUtil.getTries(DATA_NAME.slicingNumData).currNum]).toEqual([videos, cuts]);
});

it.each(["taken", "closed by another page"])("the jade takes the place of that very stone: %s", async (way) => {
  for (const itemPrice of [1000, 5000]) Core.data.addItem(STONE, { itemPrice, bHint: false });
  const [kept, cut] = inBag();
  const page = (await Core.ui.openPage<JadeSlicingResultPage>(LAYER.DIALOG_LAYER, UI_PATH.JadeSlicingResultPage))!;
  page.init({ data: { jadeData: { itemData: cut, itemConfig: Core.config.getItem(STONE)! } } });
  const { price, jadeSlicingConfig } = page;
  expect([inBag(), Core.data.owedRewards.length]).toEqual([[kept], 1]);
  await pass(1);
  if (way === "taken") {
    page.rc.get("sureBtn").emit("click");
    await pass(1);
    Core.ui.closePage(UI_PATH.GetItemPage);
  } else Core.ui.closePage(UI_PATH.JadeSlicingResultPage);
  await pass(1);
  const jade = expect.objectContaining({ itemId: jadeSlicingConfig.ItemId, itemNum: 1, itemPrice: price });
  expect([inBag(), Core.data.owedRewards]).toEqual([[kept, jade], []]);
});
