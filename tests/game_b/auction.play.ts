import { expect, type Game, playThrough } from "#tests/play";
import { openPage } from "./open-page";

interface Save {
  bagData: { itemNum: number }[];
  coinData: { goldNum: number };
  auctionNumData: unknown;
}

const record = async (game: Game): Promise<Save> => JSON.parse((await game.storage()).pebko_localData);

/** Puts the nth item of the bag on a stall. */
async function place(game: Game, stall: number, item: number): Promise<void> {
  await game.step(0.5);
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

/** Replies to all dialogs that open by themselves, until the condition holds. */
async function attend(game: Game, goal: () => Promise<unknown>): Promise<void> {
  const answers = [
    "AuctionItemDetailPage/sureBtn",
    "AuctionAccidentPage/option2Btn",
    "AuctionResultPage/closeBtn",
    "ReplayPage/sureBtn",
  ];
  await game.until(async () => {
    for (const button of answers) if ((await game.find(button))?.reachable) await game.tap(button);
    await game.step(0.2);
    return goal();
  }, 60);
}

/** The player sits somewhere else at each auction. */
async function ownSeat(game: Game): Promise<string> {
  const seats = Array.from({ length: 8 }, (_, index) => `AuctionPage2/seat_${index + 1}`);
  const signs = await Promise.all(seats.map((seat) => game.find(`${seat}/selfSignNd`)));
  return seats[signs.findIndex((sign) => sign?.visible)];
}

/** Other bidders react within two seconds, or not at all. The button may also have offered a refill. */
async function isOutbid(game: Game, seat: string): Promise<boolean> {
  const words = async () => (await game.find("AuctionPage2/dialogLb"))?.text;
  const own = await words();
  await game.step(2.3);
  return (await words()) !== own || !(await game.find(`${seat}/leadNd`))?.visible;
}

playThrough("game_b", "own things and things of the house come under the hammer", async (game) => {
  const isUp = (orderId: number) => () => game.says(`${orderId}#`);

  await openPage(game, "auction/page/AuctionPage1", { save: "middle" });
  await game.shot("desk");
  await game.tap("AuctionPage1/stall_4/unlockBtn");
  await place(game, 4, 13);
  await place(game, 1, 21);
  await place(game, 2, 22);
  await game.step(0.5);
  await game.shot("three things handed in");
  const before = await record(game);
  await game.tap("AuctionPage1/sureBtn");
  await game.step(0.8);
  await game.shot("place in the order");
  const ownFrom = Number((await game.find("AuctionEnterPage/descRt"))!.text!.match(/(\d+)号位/)![1]);
  await game.tap("AuctionEnterPage/sureBtn");
  await game.until("AuctionPage2");
  await game.step(0.9);
  await game.shot("curtain opens");

  // The player has the last bid for the first item.
  await game.until("AuctionItemDetailPage");
  await game.step(0.5);
  await game.shot("a closer look");
  await attend(game, () => game.says("两次"));
  await game.shot("called twice");
  await game.tap("AuctionPage2/auctionBtn");
  await game.step(0.3);
  await game.shot("own bid");
  expect((await record(game)).auctionNumData).toEqual({ currNum: 2, maxNum: 3 });
  const seat = await ownSeat(game);
  while (await isOutbid(game, seat)) await game.tap("AuctionPage2/auctionBtn");
  await attend(game, () => game.says("成交"));
  await game.step(0.6);
  await game.shot("the hammer falls");
  await game.until("AuctionResultPage");
  await game.step(0.5);
  await game.shot("result");
  await attend(game, isUp(2));

  for (let orderId = 2; orderId < ownFrom; orderId++) {
    await game.step(0.3);
    await game.tap("AuctionPage2/nextItemBtn");
    await game.until(isUp(orderId + 1));
  }
  await attend(game, () => game.says("成交"));
  await game.step(1.4);
  await game.shot("sold");
  await attend(game, async () => !(await game.find("AuctionPage2")));
  await game.shot("the desk is empty");

  // The auction house's item was bought for a video, and the player's three items were sold.
  const after = await record(game);
  const held = ({ bagData }: Save) => bagData.reduce((sum, { itemNum }) => sum + itemNum, 0);
  expect(held(after)).toBe(held(before) + 1 - 3);
  expect(after.coinData.goldNum).toBeGreaterThan(before.coinData.goldNum);
});

const noAd = { errCode: 1004, errMsg: "no ad" };
const host = { global: "tt", failures: { "RewardedVideoAd.show": noAd, "RewardedVideoAd.load": noAd } };

playThrough("game_b", "the auction goes on if a video can't be shown", { host }, async (game) => {
  await openPage(game, "auction/page/AuctionPage1", { save: "middle" });
  await place(game, 1, 21);
  await game.tap("AuctionPage1/sureBtn");
  await game.until("AuctionEnterPage");
  await game.step(0.5);
  await game.tap("AuctionEnterPage/sureBtn");
  await game.until("AuctionPage2");
  await attend(game, async () => (await game.find("AuctionPage2/nextItemBtn"))?.reachable);
  await game.tap("AuctionPage2/nextItemBtn");
  await game.step(0.3);
  await game.shot("no video");
  await attend(game, () => game.says("2#"));
});
