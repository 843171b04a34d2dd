import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const PAGE = "secretary/page/SecretaryPage";

playThrough("game_b", "a secretary is hired, and stays", async (game) => {
  await openPage(game, PAGE, { save: "middle" });
  await game.shot("first");
  await game.tap("SecretaryPage/rightBtn");
  await game.step(0.6);
  await game.shot("second");
  await game.tap("SecretaryPage/sureBtn");
  await game.step(0.5);
  await game.shot("hired");
  expect((await game.find("SecretaryPage/sureBtn"))?.visible).toBe(false);
  await game.tap("SecretaryPage/rightBtn");
  await game.step(0.8);
  await game.shot("third");
  const { secretaryDataArr } = JSON.parse((await game.storage()).pebko_localData);
  expect(secretaryDataArr).toContainEqual({ buildingId: 8, secretaryIdArr: [2] });
});
