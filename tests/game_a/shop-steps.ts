import { expect, type Game, type PlayOptions } from "#tests/play";
import type { KeltoData as ShopRecord } from "../../game_a/kelto/record";
import type { StockStoneData } from "../../game_a/kelto/store";
import { KNOWN_ERRORS } from "./known-errors";

declare const KeltoData: ShopRecord;

export const RECORD_KEY = "@com.vq.game.p_kelto_gamedata_kelto";

export const NEW_PLAYER: PlayOptions = { expectedErrors: KNOWN_ERRORS };

/** Options for a player with these values in the record, by default after the tutorial. */
export function saved(changes: Partial<ShopRecord> = {}, options: PlayOptions = {}): PlayOptions {
  const text = JSON.stringify({ version: "1", saveVersion: 1, guide: 6, ...changes });
  return { ...NEW_PLAYER, ...options, storage: { [RECORD_KEY]: text, ...options.storage } };
}

export function rawStone(seed: string, changes: Partial<StockStoneData> = {}): StockStoneData {
  return { seed, quality: 0.4, price: 1000, skinned: false, scale: 0, sent: false, ...changes };
}

/** The game's current record. */
export function record(game: Game): Promise<ShopRecord> {
  return game.page.evaluate(() => JSON.parse(JSON.stringify(KeltoData)));
}

/** Waits until the loading screen is closed. */
export async function started(game: Game): Promise<void> {
  await game.until("Home");
  await game.until(async () => !(await game.find("LoadingView"))?.visible);
}

/** Opens the shop after a start, passing the title page if there is one, and waits for the stones on offer. */
export async function openShop(game: Game): Promise<void> {
  await started(game);
  if ((await game.find("m_intro/m_start"))?.visible) await game.tap("m_intro/m_start");
  await game.step(1);
}

export async function goTo(game: Game, page: "buy" | "edit" | "sell"): Promise<void> {
  await game.tap(`Home/m_${page}_btn`);
  await game.step(1);
}

/** Taps the stone with this price ("免费" for the free one), and waits for the question. */
export async function askAbout(game: Game, price: number | "免费"): Promise<void> {
  const tag = (await game.texts()).findLast(({ text, y }) => text === String(price) && y > 70);
  if (!tag) throw new Error(`No stone is offered at ${price}`);
  await game.tap({ x: tag.x + tag.width / 2, y: tag.y + tag.height / 2 });
  await game.step(0.4);
  expect(await game.says("购买这块原石吗")).toBe(true);
}

/** Answers the question of the customer popup. */
export async function answer(game: Game, yes: boolean): Promise<void> {
  await game.tap(`customer_info/m_${yes ? "yes" : "no"}`);
  await game.step(0.8);
}

/** Waits until the tutorial shows this text, then taps where its paw points. */
export async function followPaw(game: Game, tip: string): Promise<void> {
  await game.until(async () => (await game.says(tip)) && (await game.find("Home/paw"))?.visible);
  const { x, y } = (await game.find("Home/m_hand"))!;
  await game.tap({ x, y });
  await game.step(0.5);
}

/** Simulates that the phone goes to the background and returns. */
export const setHidden = (game: Game, isHidden: boolean) =>
  game.page.evaluate((isHidden) => {
    Object.defineProperty(document, "hidden", { value: isHidden, configurable: true });
    document.dispatchEvent(new Event("visibilitychange"));
  }, isHidden);
