import { expect, type Game, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const record = async (game: Game) => JSON.parse((await game.storage()).pebko_localData);

playThrough("game_b", "settings act at once and last", { storage: { other_game: "kept" } }, async (game) => {
  await openPage(game, "set/page/SetPage", { save: "middle" });
  await game.step(0.5);
  await game.shot("settings");
  for (const key of ["musicBtn", "soundBtn", "shakeBtn"]) {
    await game.tap(`SetPage/${key}`);
    await game.step(0.3);
  }
  await game.tap("SetPage/PortraitItem[2]");
  await game.step(0.5);
  await game.shot("switched off");
  const { pebko_musicSwitch, pebko_soundSwitch, pebko_shakeSwitch } = await game.storage();
  expect([pebko_musicSwitch, pebko_soundSwitch, pebko_shakeSwitch]).toEqual(["0", "0", "0"]);
  expect(await record(game)).toMatchObject({ currPortraitId: 3, portraitIdArr: [1, 3] });

  await game.tap("SetPage/replayGameBtn");
  await game.step(0.5);
  await game.shot("asks first");
  await game.tap("HintPage/cancelBtn");
  await game.step(0.5);
  expect((await record(game)).currPortraitId).toBe(3);
  await game.tap("SetPage/replayGameBtn");
  await game.step(0.5);
  await game.tap("HintPage/sureBtn");
  await game.until("PlotPage");
  expect(await record(game)).toMatchObject({ currPortraitId: 1, portraitIdArr: [1] });
  expect(await game.storage()).toMatchObject({ other_game: "kept", pebko_musicSwitch: "1" });
});

playThrough("game_b", "the title of the settings opens the debug page", async (game) => {
  await openPage(game, "set/page/SetPage", { save: "10010" });
  await game.tap("SetPage/titleLb");
  await game.until("GmPage");
  await game.step(1);
  await game.shot("debug page");
  await game.tap("GmPage/unlockAllBuildTg");
  await game.tap("GmPage/gmListSv/itemNd[1]");
  const before = await record(game);
  expect(before.gmData).toEqual({ bUnlockAllBuild: true });

  await game.write("GmPage/chatIdEditBox", "1234");
  await game.tap("GmPage/skipChatBtn");
  await game.until(() => game.says("ID ERROR"));
  const { taskDataArr, chatDataArr, dialogueDataArr } = before;
  expect(await record(game)).toMatchObject({ taskDataArr, chatDataArr, dialogueDataArr });
  await game.write("GmPage/chatIdEditBox", "10004");
  await game.step(0.3);
  await game.tap("GmPage/skipChatBtn");
  await game.until(async () => !(await game.find("GmPage")));
  expect((await record(game)).taskDataArr).toEqual([]);
});
