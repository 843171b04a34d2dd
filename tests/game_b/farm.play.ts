import { expect, type Game, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const PAGE = "farm/page/FarmPage";
const BEANS = 80019;

async function record(game: Game) {
  const record = JSON.parse((await game.storage()).pebko_localData);
  const { coinData, bagData, farmDataArr, farmGuideData, owedRewardArr = [] } = record;
  const things = bagData.flatMap(({ itemId, itemNum }: { itemId: number; itemNum: number }) =>
    Array<number>(itemNum).fill(itemId),
  );
  const stages = farmDataArr.map(({ cropStage }: { cropStage: number | null }) => cropStage);
  return { gold: coinData.goldNum as number, things, stages, guide: farmGuideData, owed: owedRewardArr.length };
}

async function take(game: Game): Promise<void> {
  await game.until("GetItemPage");
  await game.step(0.6);
  await game.tap("GetItemPage/getAwardBtn");
  await game.until(async () => !(await game.find("GetItemPage")));
}

playThrough("game_b", "the farm's tutorial: a seed is won, planted, tended and harvested", async (game) => {
  await openPage(game, PAGE, { save: "10056" });
  const { gold } = await record(game);
  await game.shot("draw");
  await game.tap("FarmPage/getSeedBtn");
  await game.step(1.2);
  await game.shot("spinning");
  await game.tap("FarmPage/getSeedBtn");
  await game.until(() => game.says("正在抽奖中"));
  await game.until(async () => (await record(game)).guide.step === 2);
  await game.shot("won");
  await take(game);
  await game.step(0.4);
  await game.shot("plant");
  await game.tap("FarmPage/FarmItem");
  await game.step(1);
  await game.tap("BagPage2/BagItem");
  await game.step(1);
  await game.tap("BagDetailPage/sureBtn");
  await game.step(1);
  expect(await record(game)).toMatchObject({ things: [], stages: [1, ...Array(8).fill(null)], guide: { step: 4 } });
  for (const care of ["water", "manure", "spray", "cut"]) {
    await game.shot(`before ${care}`);
    await game.tap("CropItem/stageDialog");
    await game.step(0.36);
    await game.shot(care);
    await game.step(0.8);
  }
  await take(game);
  await game.shot("harvested");
  expect(await record(game)).toMatchObject({ gold, things: [BEANS], guide: { bFinish: true }, owed: 0 });
});

playThrough("game_b", "nine plots grow while the reels run; one video harvests them all", async (game) => {
  await openPage(game, PAGE, { save: "farm" });
  const before = await record(game);
  await game.shot("nine plots");
  await game.tap("FarmPage/adGetSeedBtn");
  await game.step(1.4);
  await game.shot("with the reels");
  await game.step(1.7);
  await game.shot("seeds are won");
  await take(game);
  await game.tap("FarmPage/oneKeyHarvestBtn");
  await game.step(0.34);
  await game.shot("cut");
  await take(game);
  await game.shot("empty");
  const after = await record(game);
  expect([after.things.length, after.gold]).toEqual([before.things.length + 14, before.gold]);
  expect(after.stages).toEqual(Array(9).fill(null));
});

playThrough("game_b", "whoever leaves the farm during a paid spin or a harvest loses nothing", async (game) => {
  await openPage(game, PAGE, { save: "farm" });
  await game.tap("FarmPage/adGetSeedBtn");
  await game.step(0.5);
  await game.tap("FarmPage/backBtn");
  await game.step(0.5);
  expect(await record(game)).toMatchObject({ things: { length: 5 }, owed: 0 });

  await openPage(game, PAGE, { save: "farm" });
  await game.tap("FarmPage/oneKeyHarvestBtn");
  await game.step(0.3);
  expect(await record(game)).toMatchObject({ things: [], owed: 1, stages: Array(9).fill(null) });
  await game.reload(1);
  await game.until(async () => (await record(game)).owed === 0);
  expect((await record(game)).things).toHaveLength(9);
});

const host = { global: "tt" };

playThrough("game_b", "a video that is closed early changes nothing on the farm", { host }, async (game) => {
  await openPage(game, PAGE, { save: "10057" });
  const before = await record(game);
  const watch = async (button: string, isEnded: boolean) => {
    await game.tap(`FarmPage/${button}`);
    await game.step(0.5);
    await game.hostTells("RewardedVideoAd", "Close", { isEnded });
    await game.step(0.5);
  };
  for (const button of ["adGetSeedBtn", "oneKeyHarvestBtn"]) await watch(button, false);
  expect(await record(game)).toEqual(before);
  await watch("adGetSeedBtn", true);
  expect((await record(game)).owed).toBe(1);
  await take(game);
  expect((await record(game)).things).toHaveLength(before.things.length + 5);
});
