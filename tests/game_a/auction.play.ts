import { expect, type Game, playThrough } from "#tests/play";
import { goTo, openShop, rawStone, record, saved } from "./shop-steps";
import { endVideo, holdVideos } from "./videos";
import { pickStone, pricesOf, scrapeOpen, stateOf } from "./workshop-steps";

const stock = [rawStone("jade246", { quality: 0.95 }), rawStone("jade232", { quality: 0.95 })];

const isOpen = async (game: Game) => Boolean((await game.find("WindowAuction"))?.visible);
const bidOf = async (game: Game, side: 1 | 2) =>
  Number((await game.find(`m_info_${side}/m_info`))?.text?.match(/出价(\d+)/)?.[1]);

async function openAuction(game: Game): Promise<void> {
  await game.tap("m_edit/m_auction");
  await endVideo(game, true);
  await game.step(0.6);
}

async function press(game: Game, side: 1 | 2, button: "yes" | "no"): Promise<void> {
  await game.tap(`m_info_${side}/m_${button}`);
  await game.step(0.8);
}

playThrough("game_a", "auctions two stones", saved({ stock }, { query: "gm=0" }), async (game) => {
  await openShop(game);
  await holdVideos(game);
  await goTo(game, "edit");
  await pickStone(game);
  await scrapeOpen(game, 0.08);
  const [{ gold }, { worth }] = [await record(game), await pricesOf(game)];

  await openAuction(game);
  await game.shot("two bids");
  expect(await bidOf(game, 1)).toBeGreaterThan(0.74 * worth);
  expect(await bidOf(game, 2)).toBeLessThan(0.63 * worth);
  await game.tap({ x: 8, y: 8 });
  await press(game, 1, "no");
  await game.shot("one has left");
  expect(await isOpen(game)).toBe(true);
  await press(game, 2, "no");
  expect([await isOpen(game), await stateOf(game), (await record(game)).gold]).toEqual([false, "focus", gold]);

  // If the video is closed early, both bids remain.
  await openAuction(game);
  const free = await bidOf(game, 2);
  await press(game, 1, "yes");
  await endVideo(game, false);
  await press(game, 2, "yes");
  expect(await record(game)).toMatchObject({ gold: gold + free, stock: { length: 1 } });

  // While a video is playing, the other bid can't be accepted.
  await pickStone(game);
  await scrapeOpen(game, 0.01);
  await openAuction(game);
  const [better, other] = [await bidOf(game, 1), await game.find("m_info_2/m_yes")];
  await press(game, 1, "yes");
  await game.tap({ x: other!.x + other!.width / 2, y: other!.y + other!.height / 2 });
  await game.step(5);
  expect(await isOpen(game)).toBe(true);
  await endVideo(game, true);
  await game.step(0.8);
  expect(await record(game)).toMatchObject({ gold: gold + free + better, stock: [] });
});
