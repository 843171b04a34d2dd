import { expect, type Game, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const record = async (game: Game) => JSON.parse((await game.storage()).pebko_localData);

/** Puts the n-th thing that the bag offers on a stall. */
async function place(game: Game, stall: number, item: number): Promise<void> {
  await game.step(0.3);
  await game.tap(`AuctionPage1/stall_${stall}/addBtn`);
  await game.until("BagPage2/BagItem");
  await game.step(0.5);
  await game.tap(`BagPage2/BagItem[${item}]`);
  await game.until("BagDetailPage");
  await game.step(0.5);
  await game.tap("BagDetailPage/sureBtn");
  await game.until(async () => !(await game.find("BagPage2")));
  await game.step(0.4);
}

playThrough("game_b", "own things and things of the house come under the hammer", async (game) => {
  await openPage(game, "auction/page/AuctionPage1", { save: "middle" });
  await game.shot("desk");
  await game.tap("AuctionPage1/stall_4/unlockBtn");
  await place(game, 4, 4);
  await place(game, 1, 9);
  await place(game, 2, 16);
  await game.step(0.5);
  await game.shot("three things handed in");
  await game.tap("AuctionPage1/sureBtn");
  await game.step(0.8);
  await game.shot("place in the order");
  await game.tap("AuctionEnterPage/sureBtn");
  await game.until("AuctionPage2");
  await game.step(0.3);
  await game.shot("curtain");
  await game.step(0.6);
  await game.shot("curtain opens");
  await game.step(0.6);
  await game.shot("first");
  await game.until("AuctionItemDetailPage");
  await game.step(0.5);
  await game.shot("detail");
  await game.tap("AuctionItemDetailPage/sureBtn");
  await game.step(3.2);
  await game.shot("bid");
  for (let i = 0; i < 40; i++) {
    await game.step(0.5);
    if (await game.says("二次") || await game.says("两次")) break;
  }
  await game.shot("called twice");
  await game.tap("AuctionPage2/auctionBtn");
  await game.step(0.3);
  await game.shot("own bid");
  expect((await record(game)).auctionNumData).toEqual({ currNum: 2, maxNum: 3 });
  for (let i = 0; i < 60; i++) {
    await game.step(0.25);
    if (await game.says("成交")) break;
  }
  await game.shot("sold 0");
  await game.step(0.25);
  await game.shot("sold 1");
  await game.step(0.12);
  await game.shot("sold 2");
  await game.step(0.12);
  await game.shot("sold 3");
  await game.step(1);
  await game.shot("after");
});
