import { expect, type Game } from "#tests/play";
import { LoanTotal } from "../../game_a/kelto/tuning";
import { endDay, type Habits, readHeader, sum, tradeOneDay } from "./day-steps";
import { record } from "./shop-steps";

export const DAYS = 10;

/** Plays until the last day or a loss. Compares the gold with its own calculation, and prints each day. */
export async function keepShop(game: Game, habits: Habits, purse: number) {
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
export const say = (line: string) => process.stdout.write(`${line}\n`);
