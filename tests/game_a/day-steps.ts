// A shopkeeper's day. Whatever he decides, he decides by the screen: prices, the header, red and green.
import { type Point, Vec2 } from "#engine/math";
import { expect, type Game } from "#tests/play";
import type { Driver } from "#tools/driver";
import type { JadeType } from "../../game_a/kelto/jade/jade-rows";
import { chooseJade, onStone, partOf, scaleJade, sendCarvings, tints } from "./carving-steps";
import { answer, askAbout, goTo, record } from "./shop-steps";
import { bidOn, isAsked, middleOf, pickStone, slide, stateOf, strokesAcross } from "./workshop-steps";

declare const driver: Driver;

export interface Habits {
  /** `spare` is the gold beyond today's rent. Where the gold is short, a yes takes a loan. */
  buys(price: number, spare: number): boolean;
  /** What he wants for a half-open stone. */
  leastOffer: number;
  /** The most that he cuts from a stone. */
  discs: number;
  /** Lays the chosen form, and tells whether it is green. */
  lays(game: Game): Promise<boolean>;
}

/** The header looks at the record only so often, and then counts. */
const HEADER_SECONDS = 0.7;
/** Until the panel's figure stands still. */
const PRICE_SECONDS = 0.32;
const PATIENCE_SECONDS = 8;

const ring = (count: number, radius: number) =>
  Array.from({ length: count }, (_, at) => new Vec2(radius, 0).rotated((2 * Math.PI * at) / count));
const PLACES: Point[] = [{ x: 0, y: 0 }, ...ring(8, 85)];

const figure = async (game: Game, path: string) => Number((await game.find(path))?.text);
const fits = async (game: Game) => (await tints(game)).at(-1) === "green";

export async function readHeader(game: Game): Promise<{ gold: number; rent: number }> {
  await game.step(HEADER_SECONDS);
  return { gold: await figure(game, "Home/m_money"), rent: await figure(game, "Home/m_rent") };
}

/** On the stall. Tells the bids, which were all taken. */
export async function serveCustomers(game: Game): Promise<number[]> {
  const bids: number[] = [];
  while (await isAsked(game)) {
    bids.push(await bidOn(game, "customer_info"));
    await answer(game, true);
  }
  return bids;
}

/** On the counter, from the cheapest up. Tells what was paid. */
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

/** At the table: each stone is scraped, and sold half open or sent to be carved. Tells what its buyers paid. */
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

/** 0 when no buyer comes for a while. */
async function scrapeForOffer(game: Game, strokes: Point[][]): Promise<number> {
  await zigzag(game, strokes);
  for (let waited = 0; waited < PATIENCE_SECONDS && !(await isAsked(game)); waited++) await game.step(1);
  if (!(await isAsked(game))) return 0;
  await game.step(0.4);
  return bidOn(game, "customer_info");
}

/** Buyers are sent away. */
async function scrapeInHaste(game: Game, strokes: Point[][]): Promise<void> {
  do {
    if (await isAsked(game)) await answer(game, false);
    await zigzag(game, strokes);
    await game.step(0.4);
  } while (await isAsked(game));
}

/** Faster than any hand, a tick to each leg: without a graphics card, scraping costs by the tick, not by the way. */
function zigzag(game: Game, strokes: Point[][]): Promise<void> {
  return game.page.evaluate(async (points) => {
    for (const [at, point] of points.slice(1).entries())
      await driver.drag([points[at], point], 0, { press: at === 0, lift: at === points.length - 2 });
  }, strokes.flat());
}

/** Discs; where not one finds room, a drop. */
export async function carve(game: Game, habits: Habits): Promise<void> {
  await game.until("m_jade_list/jade_item", 2);
  await game.step(0.3);
  let laid = 0;
  while (laid < habits.discs && (await layJade(game, "pingan", habits))) laid++;
  if (laid === 0) expect(await layJade(game, "suidi", habits), "a drop fits somewhere").toBe(true);
  await sendCarvings(game);
  expect(await stateOf(game)).toBe("show");
}

/** At the size that it comes in, or else at its least. What doesn't fit is taken off again. */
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

/** Leaves the form where it first turns green. */
export async function layAnywhere(game: Game): Promise<boolean> {
  const hand = await takeJade(game);
  for (const place of PLACES) if (!(await fits(game))) await hand.moveTo(place);
  await hand.letGo();
  return fits(game);
}

/** Carries the form over the stone with an eye on its price, leaves it on the best place, and makes it as large as fits. */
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

/** Tells whether the next day has begun; if not, the loss window stands. */
export async function endDay(game: Game): Promise<boolean> {
  await game.tap("m_edit/m_end");
  // The night passes, and the first customer comes.
  await game.step(2.8);
  return !(await game.find("WindowLose/m_ok"))?.visible;
}

/** From the stall in the morning to the table in the evening. `look` is told of each page. */
export async function tradeOneDay(game: Game, habits: Habits, look = async (_page: string) => {}) {
  await look("stall");
  const bids = await serveCustomers(game);
  await goTo(game, "buy");
  await look("counter");
  const paid = await buyStones(game, habits);
  await goTo(game, "edit");
  const sold = await workStones(game, habits);
  await look("table");
  // More customers have come meanwhile.
  await goTo(game, "sell");
  bids.push(...(await serveCustomers(game)));
  await goTo(game, "edit");
  return { bids, paid, sold };
}

export const sum = (numbers: number[]): number => numbers.reduce((total, number) => total + number, 0);
