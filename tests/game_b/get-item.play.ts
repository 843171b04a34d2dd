import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const PAGE = "getItem/page/GetItemPage";
const CROPS = [80010, 80003, 80006, 80041, 80005, 80008, 80047, 80036, 80032];
const give = (...ids: number[]) => ({ itemDataArr: ids.map((itemId) => ({ itemId, itemNum: 1 })) });

playThrough("game_b", "the reward dialog puts items into the bag, once", async (game) => {
  const bag = async () => JSON.parse((await game.storage()).pebko_localData).bagData;

  await openPage(game, PAGE, { save: "middle", data: give(80010, 80003, 80005, 51004) });
  await game.step(0.5);
  await game.shot("row");
  await game.tap("GetItemPage/getAwardBtn");
  await game.step(0.2);
  await game.shot("taken");
  await game.until(async () => !(await game.find("GetItemPage")));
  expect(await bag()).toContainEqual({ itemId: 80010, itemNum: 4 });

  await openPage(game, PAGE, { save: "middle", data: { ...give(...CROPS, 80010), bMergeShow: true } });
  await game.step(0.5);
  await game.shot("grid");
  await game.tap("GetItemPage/getDoubleAwardBtn");
  await game.until(async () => !(await game.find("GetItemPage")));
  expect(await bag()).toContainEqual({ itemId: 80010, itemNum: 7 });
});
