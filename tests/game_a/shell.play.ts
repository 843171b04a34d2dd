import { expect, type Game, playThrough } from "#tests/play";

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
