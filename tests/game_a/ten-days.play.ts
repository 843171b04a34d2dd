import { expect, type Game, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import { SHOP_TABLES } from "../../game_a/assets/kelto/tables";
import { StartGold } from "../../game_a/kelto/tuning";
import { carve, dropJade, type Habits, layWithCare } from "./day-steps";
import { DAYS, keepShop, say } from "./keep-shop";
import { answer, followPaw, NEW_PLAYER, record, started } from "./shop-steps";
import { bidOn, scrapeOpen, slide, storedWindows } from "./workshop-steps";

declare const driver: Driver;

const SOUNDS = Object.values(SHOP_TABLES["config/AudioConfig"]).map(({ path }) => path);

/** Keeps gold for the rent, avoids expensive stones, accepts good offers, and carves the best of the jade. */
const SENSIBLE: Habits = {
  buys: (price, spare) => price <= Math.min(spare, 1600),
  leastOffer: 2500,
  discs: 2,
  lays: layWithCare,
};

playThrough(
  "game_a",
  "a new player who is sensible is still solvent after ten days",
  { ...NEW_PLAYER, query: "gm=0", density: 1 },
  async (game) => {
    const firstStone = await learnTheTrade(game);
    const books = await keepShop(game, SENSIBLE, StartGold - firstStone);
    expect(books.isLost).toBe(false);
    expect(books.carvingsSold).toBeGreaterThan(0);
    expect(books.stonesSold).toBeGreaterThan(0);
    await game.step(2);
    expect(await storedWindows(game), "pictures of stones that are gone").toEqual([]);
    expect(await record(game)).toMatchObject({ day: DAYS + 1, guide: 6 });

    const { heard } = await game.page.evaluate(() => driver.sounds());
    expect(SOUNDS.filter((name) => !heard.some((clip) => clip.endsWith(`/${name}`)))).toEqual([]);
  },
);

/** Plays the tutorial up to the first carving. Returns the price of its stone. */
async function learnTheTrade(game: Game): Promise<number> {
  await started(game);
  await followPaw(game, "点击原石选购");
  const price = await bidOn(game, "customer_info");
  await answer(game, true);
  await followPaw(game, "点击开石");
  await followPaw(game, "选择原石");
  await slide(game, "size", 1);
  const { strokes, seconds } = await scrapeOpen(game);
  say(`The first stone was open after ${strokes} strokes of the widest brush, in ${seconds.toFixed(1)} s.`);
  await followPaw(game, "选择器型");
  // Removes the bracelet again, to test other types.
  await dropJade(game);
  for (const _ of ["shut", "open"]) {
    await game.tap("m_edit/m_jade_make");
    await game.step(0.5);
  }
  await carve(game, SENSIBLE);
  return price;
}
