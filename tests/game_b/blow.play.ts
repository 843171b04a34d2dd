import { expect, type Game, playThrough } from "#tests/play";
import { openPage, startOn } from "./open-page";

const BLOW = "BlowGamePage/clickBtn";

async function stored(game: Game) {
  const { blowLevelDataArr, blowSkillDataArr, coinData } = JSON.parse((await game.storage()).pebko_localData);
  return {
    open: blowLevelDataArr.filter(({ bUnlock }: { bUnlock: boolean }) => bUnlock).length,
    videos: blowLevelDataArr.map(({ currAdNum }: { currAdNum: number }) => currAdNum),
    skills: blowSkillDataArr.map(({ skillLevel }: { skillLevel: number }) => skillLevel),
    gold: coinData.goldNum,
  };
}

async function chooseLevel(game: Game): Promise<void> {
  await game.tap("BlowGamePage/startBtn");
  await game.until("BlowLevelPage");
  await game.step(0.6);
}

async function begin(game: Game): Promise<void> {
  await game.tap("BlowLevelPage/sureBtn");
  await game.until(BLOW);
  await game.step(0.4);
}

const shown = { query: "pebko" };

playThrough("game_b", "level 1 of the blow duel is won, level 2 opens and is lost", shown, async (game) => {
  await startOn(game, "middle");
  await game.until("MenuItem/blowBtn");
  await game.step(1);
  await game.tap("MenuItem/blowBtn");
  await game.until("BlowGamePage");
  await game.step(0.5);
  await game.shot("waiting");
  await chooseLevel(game);
  await game.shot("levels");
  await game.tap("BlowLevelPage/BlowSkillItem/upgradeBtn");
  await game.step(0.3);
  await game.tap("BlowLevelPage/BlowSkillItem/iconSp");
  await game.until("BlowSkillDetailPage");
  await game.step(2);
  await game.shot("skill");
  await game.tap("BlowSkillDetailPage/closeBtn");
  await game.step(0.6);
  await begin(game);
  await game.tap(BLOW);
  await game.step(0.2);
  await game.shot("blow");
  while ((await game.find(BLOW))?.reachable) {
    await game.tap(BLOW);
    await game.step(0.5);
    if (!(await game.find("BlowGamePage/cockroach"))?.visible) break;
  }
  await game.shot("won");
  await game.until("BlowResultPage");
  await game.step(0.7);
  await game.shot("result");
  expect(await stored(game)).toEqual({ open: 2, videos: [0, 0, 0, 0], skills: [1, 0], gold: 850_000 });
  await game.tap("BlowResultPage/nextBtn");
  await game.until("BlowGamePage/girlWindSkel");
  await game.step(0.16);
  await game.shot("she blows");
  for (let tap = 0; tap < 19; tap++) {
    await game.tap(BLOW);
    await game.step(0.32);
  }
  await game.shot("out of breath");
  await game.tap("BlowGamePage/keepSlowBtn");
  await game.step(0.3);
  await game.tap(BLOW);
  await game.step(0.16);
  await game.shot("endless breath");
  await game.step(9);
  await game.until("BlowResultPage", 70);
  await game.step(0.7);
  await game.shot("defeat");
  await game.tap("BlowResultPage/failBackBtn");
  await game.until(async () => !(await game.find("BlowResultPage")));
  await game.tap("BlowGamePage/backBtn");
  await game.until(async () => !(await game.find("BlowGamePage")));
});

const host = { global: "tt" };

playThrough("game_b", "blow duel and alms: videos", { host }, async (game) => {
  const watch = async (button: string, isEnded: boolean) => {
    await game.tap(button);
    await game.step(0.3);
    await game.hostTells("RewardedVideoAd", "Close", { isEnded });
    await game.step(0.5);
  };
  await openPage(game, "blow/page/BlowGamePage", { save: "middle" });
  await chooseLevel(game);
  for (const isEnded of [false, true, true]) await watch("BlowLevelPage/BlowLevelItem[1]", isEnded);
  expect(await stored(game)).toMatchObject({ open: 1, videos: [0, 2, 0, 0] });
  await watch("BlowLevelPage/BlowLevelItem[1]", true);
  expect(await stored(game)).toMatchObject({ open: 2, videos: [0, 3, 0, 0] });
  await game.shot("opened by videos");
  await begin(game);
  for (const isEnded of [false, true]) {
    await watch("BlowGamePage/keepSlowBtn", isEnded);
    expect((await game.find("BlowGamePage/clickLayer2"))?.visible ?? false).toBe(isEnded);
  }
  await game.tap("BlowGamePage/backBtn");
  await game.until(async () => !(await game.find("BlowGamePage")));

  await openPage(game, "beg/page/BegPage", { save: "alms" });
  for (const isEnded of [false, true]) {
    await watch("BegPage/throwEggBtn", isEnded);
    expect((await game.find("BegPage/throwEggBtn"))?.enabled).toBe(!isEnded);
  }
});
