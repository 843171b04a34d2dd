import { beforeEach, expect, it } from "vitest";
import { COIN_TYPE, Core, CROP_STAGE, DATA_NAME, type FarmPlotData, GameUtil, LAYER, UI_PATH } from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import { callLog } from "../../core/rules/test-game";
import type { FarmPage } from "./farm-page";
import { farmPage } from "./farm-page.layout";
import { openPlots } from "./plots";
import { cropItem, farmItem } from "./plots.layout";
import { symbolsFor } from "./symbols";

const { state1, state4 } = CROP_STAGE;

let page: FarmPage;
/** Callbacks that end the requested videos. */
let videos: ReturnType<typeof holdVideos>;

const plots = () => Core.data.get(DATA_NAME.farmDataArr);
const held = (itemId: number) => Core.data.getItem(itemId).itemNum;
const seedOf = (crop: number) => GameUtil.getSeedItemConfig(crop)!.ItemId;
const press = (button: string) => page.rc.get(button).emit("click");
const bagged = () => Core.data.get(DATA_NAME.bagData).reduce((sum, { itemNum }) => sum + itemNum, 0);
const [SCALLION, TOMATO] = [80001, 80003];

async function open(...planted: Partial<FarmPlotData>[]): Promise<void> {
  for (let posId = plots().length + 1; posId <= 9; posId++)
    plots().push({ posId, bUnlock: posId < 4, seedId: null, cropStage: null, ...planted[posId - 1] });
  page = (await Core.ui.openPage<FarmPage>(LAYER.WINDOW_LAYER, UI_PATH.FarmPage))!;
  await pass(0.3);
}

const ripe = (crop: number) => ({ seedId: seedOf(crop), cropStage: state4 });

/** The reward dialog isn't registered, so rewards are paid immediately. */
beforeEach(async () => {
  await openGame([UI_PATH.FarmPage, farmPage], ["farm/prefab/FarmItem", farmItem], ["farm/prefab/CropItem", cropItem]);
  videos = holdVideos();
});

it.each([
  [undefined, [2, 2, 2]],
  [{ kind: 1, quality: 0 }, [1, 2, 3]],
  [{ kind: 1, quality: 2 }, [0, 1, 5]],
  [{ kind: 1, quality: 3 }, [0, 0, 6]],
])("the symbols for %j in the six windows", (drawn, counts) => {
  for (let round = 0; round < 20; round++) {
    const symbols = symbolsFor(drawn);
    const found = [0, 1, 2].map((kind) => symbols.filter((symbol) => symbol === kind).length);
    expect(found.toSorted()).toEqual(counts);
    if (drawn) expect(Math.max(...found)).toBe(found[drawn.kind]);
  }
});

it("gives the seeds even if the player leaves while the machine runs", async () => {
  await open();
  press("adGetSeedBtn");
  videos[0]("closed");
  expect(Core.data.owedRewards).toEqual([]);
  press("adGetSeedBtn");
  videos[1]("watched");
  await pass(1);
  press("getSeedBtn");
  expect(callLog).toContain("正在抽奖中");
  expect([Core.data.owedRewards[0].itemDataArr.length, bagged()]).toEqual([5, 0]);
  press("backBtn");
  await pass(1);
  expect([Core.data.owedRewards.length, bagged()]).toEqual([0, 5]);
});

it("harvests all ripe crops with one tap; a plot that is planted immediately shows only the new crop", async () => {
  await open(ripe(TOMATO), { seedId: seedOf(SCALLION), cropStage: state1 }, ripe(TOMATO));
  page.farmItemTsArr[0].cropItem!.refreshStage();
  expect(
    plots()
      .map(({ cropStage }) => cropStage)
      .slice(0, 3),
  ).toEqual([null, state1, null]);
  Core.data.addItem(seedOf(SCALLION), { itemNum: 2 });
  page.farmItemTsArr[0].addItem({ itemId: seedOf(SCALLION), itemNum: 1 });
  page.farmItemTsArr[0].addItem({ itemId: seedOf(SCALLION), itemNum: 1 });
  await pass(1.5);
  const [first, , third] = page.farmItemTsArr;
  expect([held(TOMATO), held(seedOf(SCALLION)), first.cropItem!.node.isValid]).toEqual([2, 1, true]);
  expect([first, third].map(({ rc }) => rc.get("addNd").active)).toEqual([false, true]);
});

it("pays a harvest even if the player leaves, and the next visit can harvest again", async () => {
  await open(ripe(TOMATO));
  page.farmItemTsArr[0].cropItem!.refreshStage();
  press("backBtn");
  await pass(1);
  expect(held(TOMATO)).toBe(1);
  Object.assign(plots()[0], ripe(TOMATO));
  await open();
  page.farmItemTsArr[0].cropItem!.refreshStage();
  await pass(1.5);
  expect(held(TOMATO)).toBe(2);
});

it("sells plots in order, for gold or videos", async () => {
  page = (await Core.ui.openPage<FarmPage>(LAYER.WINDOW_LAYER, UI_PATH.FarmPage))!;
  await pass(0.3);
  Core.coin.modify(COIN_TYPE.gold, 60_000);
  const offered = () => page.farmItemTsArr.findIndex(({ rc }) => rc.get("unlockBtn").active) + 1;
  const buy = () => page.farmItemTsArr[offered() - 1].unlockBtnEvent();
  expect(offered()).toBe(3);
  buy();
  await pass(0.3);
  buy();
  await pass(0.3);
  expect(offered()).toBe(5);
  buy();
  videos[0]("closed");
  expect(offered()).toBe(5);
  await pass(0.3);
  buy();
  videos[1]("watched");
  expect(offered()).toBe(6);
});

it("makes plots anew whose records were lost", async () => {
  await open({}, { seedId: seedOf(SCALLION), cropStage: state1 });
  plots().splice(0, 1);
  plots().splice(4, 1);
  expect(openPlots().map(({ posId }) => posId)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9]);
  expect(plots()[1].seedId).toBe(seedOf(SCALLION));
});

it("harvests and sells as usual if the record holds an unknown seed and an unknown plot", async () => {
  await open(ripe(TOMATO), { seedId: 99_999, cropStage: state4 });
  plots().push({ posId: 10, bUnlock: true, ...ripe(TOMATO) });
  press("backBtn");
  await pass(1);
  await open();
  page.farmItemTsArr[0].cropItem!.refreshStage();
  await pass(1.5);
  expect([held(TOMATO), page.farmItemTsArr.length]).toEqual([1, 9]);
  expect(page.farmItemTsArr.slice(0, 3).map(({ rc }) => rc.get("addNd").active)).toEqual([true, true, true]);
});
