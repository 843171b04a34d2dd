// Helpers to play a day in the shop. All decisions depend on what is visible on the screen.
import { type Point, Vec2 } from "#engine/math";
import { expect, type Game } from "#tests/play";
import type { Driver } from "#tools/driver";
import type { JadeType } from "../../game_a/kelto/jade/jade-rows";
import { chooseJade, onStone, partOf, scaleJade, sendCarvings, tints } from "./carving-steps";
import { answer, askAbout, goTo, record } from "./shop-steps";
import { bidOn, isAsked, middleOf, pickStone, slide, stateOf, strokesAcross } from "./workshop-steps";

declare const driver: Driver;

export interface Habits {
  /** `spare` is the gold that exceeds today's rent. If the gold doesn't suffice, true takes a loan. */
  buys(price: number, spare: number): boolean;
  /** The minimum offer at which a half-open stone is sold. */
  leastOffer: number;
  /** Maximum number of discs that are cut from a stone. */
  discs: number;
  /** Places the selected form. Returns whether it fits. */
  lays(game: Game): Promise<boolean>;
}

/** Seconds until the header shows a change of the gold, including the animation. */
const HEADER_SECONDS = 0.7;
/** Seconds until the displayed price has its final value. */
const PRICE_SECONDS = 0.32;
const MAX_WAIT_SECONDS = 8;

const ring = (count: number, radius: number) =>
  Array.from({ length: count }, (_, at) => new Vec2(radius, 0).rotated((2 * Math.PI * at) / count));
const PLACES: Point[] = [{ x: 0, y: 0 }, ...ring(8, 85)];

const figure = async (game: Game, path: string) => Number((await game.find(path))?.text);
const fits = async (game: Game) => (await tints(game)).at(-1) === "green";

export async function readHeader(game: Game): Promise<{ gold: number; rent: number }> {
  await game.step(HEADER_SECONDS);
  return { gold: await figure(game, "Home/m_money"), rent: await figure(game, "Home/m_rent") };
}

/** Accepts all bids at the stall, and returns them. */
export async function serveCustomers(game: Game): Promise<number[]> {
  const bids: number[] = [];
  while (await isAsked(game)) {
    bids.push(await bidOn(game, "customer_info"));
    await answer(game, true);
  }
  return bids;
}

/** Buys stones, the cheapest first. Returns the prices paid. */
export async function buyStones(game: Game, habits: Habits): Promise<number[]> {
  const { gold, rent } = await readHeader(game);
  const tags = (await game.texts()).filter(({ text, y }) => /^(\d+|免费)$/.test(text) && y > 70);
  const prices = tags.map(({ text }) => Number(text) || 0).sort((one, other) => one - other);
  const paid: number[] = [];
  for (const price of prices) {
    if (price > 0 && !habits.buys(price, gold - rent - sum(paid))) break;
    await askAbout(game, price || "免费");
    expect((await bidOn(game, "customer_info")) || 0, "the price of the tapped stone").toBe(price);
    await answer(game, true);
    if ((await game.find("WindowNoMoney/m_ok"))?.visible) {
      await game.tap("WindowNoMoney/m_ok");
      await game.step(0.8);
    }
    paid.push(price);
  }
  return paid;
}

/** Scrapes each stone, and sells it half open or sends it to be carved. Returns the prices that buyers paid. */
export async function workStones(game: Game, habits: Habits): Promise<number[]> {
  const sold: number[] = [];
  for (;;) {
    const index = (await record(game)).stock.findLastIndex(({ sent }) => !sent);
    if (index < 0) return sold;
    await pickStone(game, index);
    expect(await stateOf(game)).toBe("focus");
    await slide(game, "size", 1);
    const strokes = await strokesAcross(game);
    const upperHalf = strokes.splice(0, Math.ceil(0.55 * strokes.length));
    const offer = await scrapeForOffer(game, upperHalf);
    if (offer >= habits.leastOffer) {
      await answer(game, true);
      sold.push(offer);
      continue;
    }
    await scrapeInHaste(game, [...(offer > 0 ? upperHalf : []), ...strokes]);
    await carve(game, habits);
  }
}

/** Returns 0 if no buyer comes for a while. */
async function scrapeForOffer(game: Game, strokes: Point[][]): Promise<number> {
  await zigzag(game, strokes);
  for (let waited = 0; waited < MAX_WAIT_SECONDS && !(await isAsked(game)); waited++) await game.step(1);
  if (!(await isAsked(game))) return 0;
  await game.step(0.4);
  return bidOn(game, "customer_info");
}

/** Scrapes the whole stone, and rejects all buyers. */
async function scrapeInHaste(game: Game, strokes: Point[][]): Promise<void> {
  do {
    if (await isAsked(game)) await answer(game, false);
    await zigzag(game, strokes);
    await game.step(0.4);
  } while (await isAsked(game));
}

/**
 * Moves in one tick per stroke, faster than any hand: without a GPU, scraping takes time per tick, not per distance.
 */
function zigzag(game: Game, strokes: Point[][]): Promise<void> {
  return game.page.evaluate(async (points) => {
    for (const [at, point] of points.slice(1).entries())
      await driver.drag([points[at], point], 0, { press: at === 0, lift: at === points.length - 2 });
  }, strokes.flat());
}

/** Carves discs. If none fits, it carves a drop. */
export async function carve(game: Game, habits: Habits): Promise<void> {
  await game.until("m_jade_list/jade_item", 2);
  await game.step(0.3);
  let laid = 0;
  while (laid < habits.discs && (await layJade(game, "pingan", habits))) laid++;
  if (laid === 0) expect(await layJade(game, "suidi", habits), "a drop fits somewhere").toBe(true);
  await sendCarvings(game);
  expect(await stateOf(game)).toBe("show");
}

/** Tries the default size, then the smallest one. Removes the form if it doesn't fit. */
async function layJade(game: Game, type: JadeType, { lays }: Habits): Promise<boolean> {
  await chooseJade(game, type);
  if (await lays(game)) return true;
  await scaleJade(game, 0.6);
  if (await lays(game)) return true;
  await dropJade(game);
  return false;
}

export async function dropJade(game: Game): Promise<void> {
  await game.tap(await partOf(game, "close"));
  await game.step(0.3);
}

/** Leaves the form at the first place where it fits. */
export async function layAnywhere(game: Game): Promise<boolean> {
  const hand = await takeJade(game);
  for (const place of PLACES) if (!(await fits(game))) await hand.moveTo(place);
  await hand.letGo();
  return fits(game);
}

/** Moves the form over the stone, puts it where its price is highest, then enlarges it as much as possible. */
export async function layWithCare(game: Game): Promise<boolean> {
  const hand = await takeJade(game);
  let best = { place: PLACES[0], worth: -1 };
  for (const place of PLACES) {
    await hand.moveTo(place);
    if (!(await fits(game))) continue;
    await game.step(PRICE_SECONDS);
    const worth = await figure(game, "m_pricing/m_cur_price");
    if (worth > best.worth) best = { place, worth };
  }
  await hand.moveTo(best.place);
  await hand.letGo();
  if (!(await fits(game))) return false;
  await scaleJade(game, 1.3);
  while (!(await fits(game))) await scaleJade(game, 0.87);
  return true;
}

async function takeJade(game: Game) {
  let finger = await middleOf(game, await partOf(game, "preview"));
  await game.drag([finger], 0.02, { lift: false });
  return {
    async moveTo(place: Point) {
      const to = await onStone(game, place);
      await game.drag([finger, to], 0.05, { press: false, lift: false });
      finger = to;
    },
    letGo: () => game.drag([finger], 0.02, { press: false }),
  };
}

/** Returns whether the next day has begun. If not, the window for a loss is open. */
export async function endDay(game: Game): Promise<boolean> {
  await game.tap("m_edit/m_end");
  // Waits for the end of the night and the first customer.
  await game.step(3.4);
  return !(await game.find("WindowLose/m_ok"))?.visible;
}

/** Plays a day from the stall in the morning to the table in the evening. `look` is called on each page. */
export async function tradeOneDay(game: Game, habits: Habits, look = async (_page: string) => {}) {
  await look("stall");
  const bids = await serveCustomers(game);
  await goTo(game, "buy");
  await look("counter");
  const paid = await buyStones(game, habits);
  await goTo(game, "edit");
  const sold = await workStones(game, habits);
  await look("table");
  // In the meantime, more customers have come.
  await goTo(game, "sell");
  bids.push(...(await serveCustomers(game)));
  await goTo(game, "edit");
  return { bids, paid, sold };
}

export const sum = (numbers: number[]): number => numbers.reduce((total, number) => total + number, 0);
