import { expect, playThrough } from "#tests/play";
import { held, take } from "./belongings";
import { openPage } from "./open-page";

const [PEN, NOTEBOOK] = [51029, 51030];

playThrough(
  "game_b",
  "the quarry's tutorial: two picks, the hero's idea, and the notebook for nothing",
  async (game) => {
    await openPage(game, "quarry/page/QuarryPage", { save: "10008" });
    await game.until("GuidePage");
    await game.step(0.5);
    await game.shot("spotlight");
    const before = await held(game);
    for (const pick of [1, 2]) {
      await game.tap("QuarryPage/openOneBtn");
      await game.tap("QuarryPage/openOneBtn");
      await game.step(1.5);
      await game.shot(`pick ${pick}`);
      await take(game);
      expect((await held(game)).things).toHaveLength(before.things.length + pick);
    }
    expect((await held(game)).things).toContain(PEN);
    await game.until("PlotDialoguePage");
    await game.step(1);
    await game.shot("the hero's idea");
    await game.tap({ x: 195, y: 420 });
    await game.step(0.5);
    await game.tap({ x: 195, y: 420 });
    await game.until("GuidePage");
    await game.step(0.5);
    await game.shot("free");
    await game.tap("QuarryPage/openFiveBtn");
    await game.step(1.3);
    await game.shot("five finds");
    await game.until("GetItemPage");
    await game.step(1);
    await game.shot("the notebook");
    await take(game);
    const { gold, things } = await held(game);
    expect(gold).toBe(before.gold);
    expect(things).toContain(NOTEBOOK);
    expect(things).toHaveLength(before.things.length + 7);
  },
);

const host = { global: "tt" };

playThrough("game_b", "who refuses the quarry's video still gets the free pick", { host }, async (game) => {
  await openPage(game, "quarry/page/QuarryPage", { save: "10008" });
  const search = async () => {
    await game.tap("QuarryPage/openOneBtn");
    await game.step(1.5);
    await take(game);
  };
  await game.until("GuidePage");
  await game.step(0.5);
  await search();
  await game.tap("QuarryPage/openFiveBtn");
  await game.step(0.5);
  await game.hostTells("RewardedVideoAd", "Close", { isEnded: false });
  await game.step(0.5);
  await search();
  await game.until("PlotDialoguePage");
});

playThrough("game_b", "who leaves during a wish has it fulfilled", async (game) => {
  await openPage(game, "wish/page/WishPage", { save: "10016" });
  expect((await game.find("WishPage/openOneBtn/FingerClick"))?.visible).toBe(true);
  const before = await held(game);
  await game.tap("WishPage/openOneBtn");
  await game.step(0.5);
  await game.tap("WishPage/backBtn");
  await game.until(async () => !(await game.find("WishPage")));
  const { gold, things } = await held(game);
  expect([gold, things.length]).toEqual([before.gold, before.things.length + 1]);
});

playThrough("game_b", "dice: the first bout of the task is won; a lost one leaves the prize on offer", async (game) => {
  const offered = async () => (await game.find("PubPage/itemNameLb"))?.text;
  await openPage(game, "pub/page/PubPage", { save: "10086" });
  let [before, prize] = [await held(game), await offered()];
  await game.tap("PubPage/playBtn");
  await game.step(1.3);
  await game.shot("choice");
  await game.tap("PubPage/play2Btn");
  await game.step(0.2);
  await game.shot("cup comes");
  await game.step(0.6);
  await game.shot("shaken");
  await game.step(1);
  await game.shot("won");
  await take(game);
  const { gold, things } = await held(game);
  expect([gold, things.length]).toEqual([before.gold, before.things.length + 1]);
  await game.step(0.5);
  await game.shot("next prize");
  expect(await offered()).not.toBe(prize);

  await openPage(game, "pub/page/PubPage", { save: "end" });
  const isLost = async () => (await game.find("PubPage/sureBtn"))?.visible;
  while (!(await isLost())) {
    if (await game.find("GetItemPage")) await take(game);
    [before, prize] = [await held(game), await offered()];
    await game.tap("PubPage/playBtn");
    await game.step(1.1);
    await game.tap("PubPage/play2Btn");
    await game.step(2.6);
  }
  await game.shot("lost");
  await game.tap("PubPage/sureBtn");
  await game.step(0.5);
  await openPage(game, "pub/page/PubPage");
  await game.shot("again");
  expect(await offered()).toBe(prize);
  expect(await held(game)).toEqual(before);
});

playThrough("game_b", "a video closed early gives nothing", { host }, async (game) => {
  const watch = async (button: string, isEnded: boolean) => {
    await game.tap(button);
    await game.step(0.3);
    await game.hostTells("RewardedVideoAd", "Close", { isEnded });
    await game.step(0.3);
  };
  for (const [path, button] of [
    ["quarry/page/QuarryPage", "QuarryPage/openFiveBtn"],
    ["wish/page/WishPage", "WishPage/openFiveBtn"],
  ]) {
    await openPage(game, path, { save: "end" });
    const before = await held(game);
    await watch(button, false);
    await game.step(3);
    expect(await held(game)).toEqual(before);
    await watch(button, true);
    await game.shot(button);
    await take(game);
    expect((await held(game)).things).toHaveLength(before.things.length + 5);
  }
  await openPage(game, "pub/page/PubPage", { save: "end" });
  const before = await held(game);
  await game.tap("PubPage/playBtn");
  await game.step(1.1);
  await watch("PubPage/play3Btn", false);
  expect((await game.find("PubPage/play3Btn"))?.visible).toBe(true);
  await watch("PubPage/play3Btn", true);
  await game.step(1.5);
  await game.shot("36");
  await take(game);
  expect((await held(game)).things).toHaveLength(before.things.length + 1);
});
