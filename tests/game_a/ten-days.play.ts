import { expect, type Game, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import { SHOP_TABLES } from "../../game_a/assets/kelto/tables";
import { LoanTotal, StartGold } from "../../game_a/kelto/tuning";
import {
  carve,
  dropJade,
  endDay,
  type Habits,
  layAnywhere,
  layWithCare,
  readHeader,
  sum,
  tradeOneDay,
} from "./day-steps";
import { answer, followPaw, NEW_PLAYER, openShop, record, saved, started } from "./shop-steps";
import { bidOn, scrapeOpen, slide, storedWindows } from "./workshop-steps";

declare const driver: Driver;

const DAYS = 10;
const SOUNDS = Object.values(SHOP_TABLES["config/AudioConfig"]).map(({ path }) => path);

/** Keeps the rent back, leaves the dear stones, takes a good offer, and looks for the best of the jade. */
const SENSIBLE: Habits = {
  buys: (price, spare) => price <= Math.min(spare, 1600),
  leastOffer: 2500,
  discs: 2,
  lays: layWithCare,
};

/** Buys all there is, on credit too, and carves wherever the form first fits. */
const RECKLESS: Habits = { buys: () => true, leastOffer: Infinity, discs: 1, lays: layAnywhere };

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
    expect(SOUNDS.filter((name) => !heard.some((clip) => clip.endsWith(`/${name}`)))).toEqual(["TXyidong"]);
  },
);

playThrough("game_a", "a reckless one meets the loss window within them", saved({}, { density: 1 }), async (game) => {
  await openShop(game);
  expect(await keepShop(game, RECKLESS, StartGold)).toMatchObject({ isLost: true });
  await game.shot("lost");
});

/** The tutorial, up to the first carving. Tells what its stone cost. */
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
  // He thinks better of the bracelet, and tries the tray.
  await dropJade(game);
  for (const _ of ["shut", "open"]) {
    await game.tap("m_edit/m_jade_make");
    await game.step(0.5);
  }
  await carve(game, SENSIBLE);
  return price;
}

/** Keeps the books beside the game, and prints them, until the last day is over or the loss window comes. */
async function keepShop(game: Game, habits: Habits, purse: number) {
  const books = { carvingsSold: 0, stonesSold: 0, isLost: false };
  say(row(["day", "customers", "takings", "stones", "paid", "sold raw", "for", "gold", "rent+loans"]));
  for (let day = 1; day <= DAYS && !books.isLost; day++) {
    const look = async (page: string) => (day === DAYS ? game.shot(`last day ${page}`) : undefined);
    const { bids, paid, sold } = await tradeOneDay(game, habits, look);
    const { gold, rent } = await readHeader(game);
    say(row([day, bids.length, sum(bids), paid.length, sum(paid), sold.length, sum(sold), gold, rent]));

    const borrowed = (await record(game)).loan.length * LoanTotal;
    expect(gold, `the gold of day ${day}`).toBe(purse + sum(bids) + sum(sold) + borrowed - sum(paid));
    books.carvingsSold += bids.length;
    books.stonesSold += sold.length;
    books.isLost = !(await endDay(game));
    purse = gold - rent;
  }
  return books;
}

const row = (cells: (string | number)[]) => cells.map((cell) => String(cell).padStart(11)).join("");
const say = (line: string) => process.stdout.write(`${line}\n`);
