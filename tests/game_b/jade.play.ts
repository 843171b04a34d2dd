import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

playThrough("game_b", "a stone is bought after two bargains", async (game) => {
  const record = async () => JSON.parse((await game.storage()).pebko_localData);
  await openPage(game, "jade/page/JadePage", { save: "middle" });
  await game.step(0.7);
  await game.shot("stall");
  await game.tap("JadePage/bargainBtn");
  await game.until("JadeBargainPage");
  await game.step(0.5);

  const marks = [];
  for (let i = 1; i <= 8; i++) if ((await game.find(`JadeBargainPage/slot_${i}`))?.visible) marks.push(i);
  await game.tap(`JadeBargainPage/slot_${marks[0]}`);
  await game.step(0.4);
  await game.shot("asks");
  await game.step(1.7);
  await game.shot("answers");
  await game.step(1);
  await game.tap(`JadeBargainPage/slot_${marks[1]}`);
  await game.step(3);
  await game.shot("agreed");
  await game.tap("JadeBargainPage/buyBtn");
  await game.step(1);
  await game.shot("bought");
  await game.tap("GetItemPage/getAwardBtn");
  await game.step(1);
  await game.shot("back");
  expect((await record()).jadeDataArr[0].jadeNum).toBe(0);
});
