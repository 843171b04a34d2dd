import { expect, type Game, playThrough } from "#tests/play";
import { openPage } from "./open-page";

interface Held {
  itemId: number;
  itemNum: number;
  itemPrice?: number;
}

const stored = async (game: Game) => JSON.parse((await game.storage()).pebko_localData);

/** What the player would have after a restart at this moment, which pays all owed rewards. */
async function afterRestart(game: Game) {
  const { bagData, owedRewardArr = [], coinData } = await stored(game);
  const owed = owedRewardArr.flatMap(({ itemDataArr }: { itemDataArr: Held[] }) => itemDataArr);
  const things: Held[] = [...bagData, ...owed].filter(({ itemNum }) => itemNum > 0);
  return { gold: coinData.goldNum as number, things };
}

/** Lets time pass, and checks that the player would have exactly one such item whenever the game was closed. */
async function keeping(game: Game, seconds: number, isOne: (itemId: number) => boolean): Promise<void> {
  for (let passed = 0; passed < seconds; passed += 0.1) {
    await game.step(0.1);
    const { things } = await afterRestart(game);
    const held = things.filter(({ itemId }) => isOne(itemId)).reduce((sum, { itemNum }) => sum + itemNum, 0);
    expect(held).toBe(1);
  }
}

/** Takes an item from the bag, and puts it on a workshop's bench. */
async function lay(game: Game, workshop: string, cell = 0): Promise<void> {
  await game.tap(`${workshop}/addBtn`);
  await game.until("BagPage2");
  await game.step(0.6);
  await game.tap(`BagPage2/BagItem[${cell}]`);
  await game.until("BagDetailPage");
  await game.step(0.6);
  await game.tap("BagDetailPage/sureBtn");
  await game.step(1);
}

const isOfTrade = (itemId: number) => itemId >= 120000 && itemId < 150000;

playThrough("game_b", "a stone is bought, cut and carved, and never lost on the way", async (game) => {
  // Without a stone, the tutorial leads to the market.
  await openPage(game, "jadeSlicing/page/JadeSlicingPage", { save: "jade" });
  expect(await game.find("JadeSlicingPage/backBtn/FingerClick")).toBeTruthy();
  await openPage(game, "jade/page/JadePage");
  await game.step(0.8);
  await game.shot("stall");
  await game.tap("JadePage/bargainBtn");
  await game.until("JadeBargainPage");
  await game.step(0.5);
  for (const answer of ["one bargain", "two bargains"]) {
    const slots = await Promise.all([1, 2, 3, 4, 5, 6, 7, 8].map((slot) => game.find(`trailLayer/slot_${slot}`)));
    const free = slots.findLastIndex((slot) => slot?.visible);
    await game.tap(
      `trailLayer/slot_${answer === "one bargain" ? free + 1 : slots.findIndex((slot) => slot?.visible) + 1}`,
    );
    await game.step(0.7);
    if (answer === "one bargain") await game.shot("asks");
    await game.step(2.3);
    await game.shot(answer);
  }
  const { jadeDataArr } = await stored(game);
  expect(jadeDataArr[0].priceCoefArr).toHaveLength(2);
  const before = (await afterRestart(game)).gold;
  await game.tap("JadeBargainPage/buyBtn");
  await game.tap("JadeBargainPage/buyBtn");
  await keeping(game, 0.8, isOfTrade);
  const { gold, things } = await afterRestart(game);
  expect(things).toEqual([expect.objectContaining({ itemPrice: before - gold })]);
  await game.tap("GetItemPage/getAwardBtn");
  await keeping(game, 1, isOfTrade);
  await game.shot("sold");

  await openPage(game, "jadeSlicing/page/JadeSlicingPage");
  await game.shot("empty bench");
  expect(await game.find("JadeSlicingPage/addBtn/FingerClick")).toBeTruthy();
  await lay(game, "JadeSlicingPage");
  await game.tap("JadeSlicingPage/sureBtn");
  await keeping(game, 0.6, isOfTrade);
  await game.shot("cutting");
  await keeping(game, 0.4, isOfTrade);
  await game.shot("in two");
  await keeping(game, 1.8, isOfTrade);
  await game.shot("jade");
  await game.tap("JadeSlicingResultPage/sureBtn");
  await keeping(game, 0.8, isOfTrade);
  await game.tap("GetItemPage/getAwardBtn");
  await keeping(game, 1, isOfTrade);
  expect((await stored(game)).slicingNumData).toEqual({ currNum: 9, maxNum: 10 });

  await openPage(game, "jadeSculpture/page/JadeSculpturePage");
  await lay(game, "JadeSculpturePage");
  await game.shot("models");
  await game.tap("JadeSculptureModelItem/adUnlockBtn");
  await game.step(0.7);
  await game.shot("model");
  const price = await game.find("JadeSculpturePage/goldLb");
  await game.tap("JadeSculpturePage/sureBtn");
  await keeping(game, 0.5, isOfTrade);
  await game.shot("carving");
  await keeping(game, 2.4, isOfTrade);
  await game.shot("carved");
  await game.tap("JadeSculptureResultPage/sureBtn");
  await keeping(game, 0.8, isOfTrade);
  expect(await game.says(`总价值：${price?.text}`)).toBeTruthy();
  await game.tap("GetItemPage/getAwardBtn");
  await keeping(game, 1, isOfTrade);
  const [{ itemId }] = (await afterRestart(game)).things;
  expect(itemId).toBe(140022);
});

playThrough("game_b", "leaving a workshop costs a try, and a restart hands over what was cut", async (game) => {
  const count = async (isOne: (itemId: number) => boolean) => {
    const held: Held[] = (await stored(game)).bagData.filter(({ itemId }: Held) => isOne(itemId));
    return held.reduce((sum, { itemNum }) => sum + itemNum, 0);
  };
  const isStone = (itemId: number) => itemId >= 120000 && itemId < 130000;
  const isJade = (itemId: number) => itemId >= 130000 && itemId < 140000;

  await openPage(game, "jadeSlicing/page/JadeSlicingPage", { save: "middle" });
  const before = [await count(isStone), await count(isJade)];
  await lay(game, "JadeSlicingPage", 10);
  await game.tap("JadeSlicingPage/sureBtn");
  await game.step(0.5);
  await game.tap("JadeSlicingPage/backBtn");
  await game.step(2);
  expect([await count(isStone), await count(isJade)]).toEqual(before);
  expect((await stored(game)).slicingNumData.currNum).toBe(9);

  await openPage(game, "jadeSculpture/page/JadeSculpturePage");
  await lay(game, "JadeSculpturePage", 10);
  await game.tap("JadeSculptureModelItem/goldUnlockBtn");
  await game.step(0.5);
  await game.tap("JadeSculpturePage/sureBtn");
  await game.step(0.4);
  await game.tap("JadeSculpturePage/backBtn");
  await game.step(2);
  const { sculptureNumData, jadeSculptureModelDataArr } = await stored(game);
  expect([await count(isJade), sculptureNumData.currNum]).toEqual([before[1], 9]);
  expect(jadeSculptureModelDataArr[0].bUnlock).toBe(true);

  await openPage(game, "jadeSlicing/page/JadeSlicingPage");
  await lay(game, "JadeSlicingPage", 10);
  await game.tap("JadeSlicingPage/sureBtn");
  await game.until("JadeSlicingResultPage");
  await game.reload();
  await game.until(async () => (await stored(game)).owedRewardArr?.length === 0);
  expect([await count(isStone), await count(isJade)]).toEqual([before[0] - 1, before[1] + 1]);
});

const host = { global: "tt" };

playThrough("game_b", "a new offer takes a whole video", { host }, async (game) => {
  const offer = async () => JSON.stringify((await stored(game)).jadeDataArr);
  const watch = async (isEnded: boolean) => {
    await game.tap("JadePage/refreshBtn");
    await game.step(0.5);
    await game.hostTells("RewardedVideoAd", "Close", { isEnded });
    await game.step(0.5);
  };
  await openPage(game, "jade/page/JadePage", { save: "jade" });
  const before = await offer();
  await watch(false);
  expect(await offer()).toBe(before);
  await watch(true);
  expect(await offer()).not.toBe(before);
});
