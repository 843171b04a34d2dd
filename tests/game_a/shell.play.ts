import { expect, type Game, playThrough } from "#tests/play";
import { IdService } from "./servers/id-service";

const SUB_GAMES = "game_a/shell/sub-games/sub-games.tile.ts";

async function press(game: Game, path: string, seconds = 0.6): Promise<void> {
  await game.tap(path);
  await game.step(seconds);
}

async function openLevels(game: Game): Promise<void> {
  await game.until("Hall");
  await game.step(0.5);
  await press(game, "sub0", 0);
  await game.until("m_btn_close");
  await game.step(0.5);
}

const textOf = async (game: Game, path: string) => (await game.find(path))?.text;
const shows = async (game: Game, path: string) => Boolean((await game.find(path))?.visible);

const LOGGED = { expectedErrors: ["这里传入主玩法当前所在章节", "GM直接奖励"] };

playThrough(
  SUB_GAMES,
  "a sub-game is unlocked, won, lost and left, and known again after a reload",
  LOGGED,
  async (game) => {
    await openLevels(game);
    await game.shot("levels");
    expect(await textOf(game, "list/itemSubLevel[1]/m_btnUnlock/m_txt_cnt")).toBe("0/1");
    await press(game, "list/itemSubLevel[1]/m_btnUnlock");
    await press(game, "list/itemSubLevel[2]/m_btnUnlock");
    expect([
      await shows(game, "list/itemSubLevel[1]/m_btnUnlock"),
      await textOf(game, "list/itemSubLevel[2]/m_txt_cnt"),
    ]).toEqual([false, "1/2"]);

    await press(game, "list/itemSubLevel[0]/m_btnStart", 0.4);
    await game.until("Field/coins/coin");
    await game.step(1);
    await game.shot("level");
    for (let hit = 0; hit < 3; hit++) await game.tap("Field/coins/coin");
    await game.step(0.6);
    await game.shot("won");
    expect([await shows(game, "End/m_btnNext"), await textOf(game, "End/m_txt_damage")]).toEqual([true, "3"]);

    await press(game, "End/m_btnNext");
    await game.until("Field/coins/coin");
    await game.tap("Field/coins/coin");
    await game.until("End/m_adBtn");
    await game.step(0.6);
    await game.shot("lost");
    await press(game, "End/m_adBtn");
    await game.until("Field/coins/coin");
    await press(game, "Field/pause");
    await game.shot("paused");
    await press(game, "Setting/m_btn_exit");

    await openLevels(game);
    await game.shot("cooling down");
    expect(await textOf(game, "m_text_des")).toMatch(/29:5\d|30:00/);
    await press(game, "TipsSubGame/m_btn_get");
    expect(await shows(game, "SubLevels")).toBe(true);

    await game.reload();
    await openLevels(game);
    expect([
      await shows(game, "list/itemSubLevel[1]/m_btnUnlock"),
      await textOf(game, "list/itemSubLevel[2]/m_txt_cnt"),
    ]).toEqual([false, "1/2"]);
    await press(game, "SubLevels/m_btn_close");
    await press(game, "Hall/settings");
    await game.shot("settings");
    await press(game, "Setting/m_btn_close");
    await press(game, "Hall/more");
    await game.shot("more games");
    await press(game, "SubGames/list/game");
    await game.until("SubLevels");
    await game.shot("a thousand levels");
    expect(await game.find("SubLevels/itemSubLevel[7]")).toBeNull();

    await press(game, "SubLevels/m_btn_close");
    await game.press("Ranking");
    await game.step(0.5);
    await game.shot("ranking without a host");
    await press(game, "Rank/m_btn_close");
    await game.press("Feedback");
    await game.step(0.5);
    await press(game, "Feedback/m_btn_confirm", 0.3);
    expect(await game.says("请选择反馈内容")).toBe(true);
    await press(game, "m_list_tog/UiButton[2]");
    await game.shot("feedback");
    const reported = game.page.waitForEvent("console", (line) => /feed_type|游戏卡顿/.test(line.text()));
    await press(game, "Feedback/m_btn_confirm");
    await reported;
    await game.shot("thanks");
    expect([await shows(game, "Feedback"), await shows(game, "Rank")]).toEqual([false, false]);
  },
);

/** Whether the start scene and its services exist. */
const hasBegun = (game: Game) => game.page.evaluate(() => "Vq" in globalThis);

const FROM_SPLASH = "scene=splash://Splash";

playThrough("game_a", "the splash asks for consent before the shop opens", { query: FROM_SPLASH }, async (game) => {
  await game.until("UIStatement");
  await game.step(0.5);
  expect(await game.page.locator("#early-screen").count()).toBe(0);
  await game.shot("consent");
  for (const [link, title] of [
    ["BtnXY", "Marvoly 用户协议"],
    ["BtnYS", "Marvoly 隐私政策"],
  ]) {
    await press(game, link, 0.2);
    expect(await game.says(title)).toBe(true);
    await press(game, "BtnBack", 0.2);
  }
  await press(game, "BtnNo", 0.2);
  expect(await game.storage()).not.toHaveProperty("statement_signed");

  await game.reload();
  await game.until("UIStatement");
  await press(game, "ageBtn", 0.2);
  await game.shot("age advice");
  await press(game, "AgeTips/btnOk", 0.2);
  await press(game, "btnOk", 0);
  await game.until(() => hasBegun(game));
  await game.reload();
  await game.step(0.5);
  expect(await shows(game, "UIStatement")).toBe(false);
  await game.until("m_buy_btn");
});

const service = await new IdService().start();
const IOS_APP = {
  query: `${FROM_SPLASH}&host=IOS&VITE_ID_SERVICE=${service.address}&VITE_TIME_SERVER=${service.address}`,
  expectedErrors: ["未配置平台参数"],
};

playThrough("game_a", "the iOS app lets in who is 18", IOS_APP, async (game) => {
  const commit = async (number: string, words: string) => {
    await game.write("inputNumber", number);
    await game.tap("commitBtn");
    await game.until(() => game.says(words), 5);
  };
  await game.until("UIStatement");
  await press(game, "btnOk", 0.3);
  await game.write("inputName", "王小明");
  await commit("1234", "输入错误，请重新输入");
  await commit("110105199902280000", "身份证号与姓名信息不匹配！");
  await game.shot("real name");
  await commit("11010519990228002X", "认证成功！");
  await game.until(() => hasBegun(game));
});
