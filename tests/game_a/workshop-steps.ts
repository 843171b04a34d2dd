// Helpers for the workshop, for all play-throughs of the shop.
import type { Point } from "#engine/math";
import type { Game } from "#tests/play";
import type { KeltoData } from "../../game_a/kelto/record";
import type { KeltoStone } from "../../game_a/kelto/stone";
import type { EditView } from "../../game_a/kelto/workshop";
import { answer, goTo, openShop, RECORD_KEY, record } from "./shop-steps";

declare const editview: EditView;

/** Speed of a fast finger, in page pixels per second. */
const SCRAPING_SPEED = 600;
/** The stone's size as a fraction of its slot. */
const STONE_SHARE = 0.9;

/** The record as it is stored. */
export async function savedRecord(game: Game): Promise<KeltoData> {
  return JSON.parse((await game.storage())[RECORD_KEY]);
}

/** Opens the workshop after a start. */
export async function openWorkshop(game: Game): Promise<void> {
  await openShop(game);
  await goTo(game, "edit");
}

export const stateOf = (game: Game) => game.page.evaluate(() => editview.state);

/** The open fraction of the stone on the workbench. */
export const openShare = (game: Game) => game.page.evaluate(() => editview.activeSlot?.stoneComp?.mask?.fillRate ?? 0);

export async function middleOf(game: Game, path: string): Promise<Point> {
  const found = await game.find(path);
  if (!found?.visible) throw new Error(`"${path}" is not on the screen`);
  return { x: found.x + found.width / 2, y: found.y + found.height / 2 };
}

export const BENCH_STONE = "m_edit/m_work_slot/stoneSlot";

/** The middle of a stone on the table, by its index in the stock. */
export async function tableStone(game: Game, index: number): Promise<Point> {
  const { seed } = (await record(game)).stock[index];
  const seeds = await game.page.evaluate(() =>
    editview.m_show_slot.children.map(({ node }) => node.getComponentInChildren<KeltoStone>("KeltoStone")?.seedCode),
  );
  return middleOf(game, `m_edit/m_show_slot/stoneSlot[${seeds.indexOf(seed)}]`);
}

export async function pickStone(game: Game, index = 0): Promise<void> {
  await game.tap(await tableStone(game, index));
  await game.step(0.5);
}

/** Drags a slider's handle to a position from 0 to 1. */
export async function slide(game: Game, slider: "size" | "zoom", share: number): Promise<void> {
  const grip = await middleOf(game, `m_slider_${slider}/grip`);
  const { x, width, height } = (await game.find(`m_slider_${slider}`))!;
  const end = (height * 28) / 64;
  await game.drag([grip, { x: x + end + share * (width - 2 * end), y: grip.y }], 0.2);
}

export async function pricesOf(game: Game): Promise<{ paid: number; worth: number; profit: number }> {
  const read = async (name: string) => Number((await game.find(`m_pricing/${name}`))?.text);
  return { paid: await read("m_buy_price"), worth: await read("m_cur_price"), profit: await read("m_profit") };
}

export const isAsked = async (game: Game) => Boolean((await game.find("customer_info/m_no"))?.visible);

/** Horizontal strokes over the stone from top to bottom, which overlap a little. */
export async function strokesAcross(game: Game): Promise<Point[][]> {
  const middle = await middleOf(game, BENCH_STONE);
  const reach = (STONE_SHARE * (await game.find(BENCH_STONE))!.width) / 2;
  const step = 0.85 * (await game.find("m_pointer/m_size"))!.width;
  const strokes: Point[][] = [];
  for (let down = step - reach; down < reach; down += step) {
    const aside = Math.sqrt(reach ** 2 - down ** 2) * (strokes.length % 2 ? 1 : -1);
    strokes.push([aside, -aside].map((x) => ({ x: middle.x + x, y: middle.y + down })));
  }
  return strokes;
}

/**
 * Scrapes until this fraction is open, or the stone is skinned. Rejects buyers, and repeats the strokes they interrupt.
 */
export async function scrapeOpen(game: Game, share = 0.92) {
  const work = { strokes: 0, seconds: 0, refused: 0 };
  for (const stroke of await strokesAcross(game)) {
    if ((await openShare(game)) >= share) break;
    const seconds = Math.abs(stroke[1].x - stroke[0].x) / SCRAPING_SPEED;
    do {
      if (await isAsked(game)) {
        await game.step(0.3);
        await answer(game, false);
        work.refused++;
      }
      await game.drag(stroke, seconds);
      work.strokes++;
      work.seconds += seconds;
    } while (await isAsked(game));
  }
  await game.step(0.3);
  return work;
}

/** Selects a stone, and scrapes it with the widest brush until this fraction is open. */
export async function openWindow(game: Game, index: number, share: number): Promise<void> {
  await pickStone(game, index);
  await slide(game, "size", 1);
  await scrapeOpen(game, share);
}

/** Waits for a buyer and returns the offer. */
export async function waitForBuyer(game: Game): Promise<number> {
  await game.until(() => isAsked(game), 40);
  await game.step(0.4);
  return bidOn(game, "customer_info");
}

export const bidOn = async (game: Game, card: string) =>
  Number((await game.find(`${card}/m_info`))?.text?.match(/\d+/)?.[0]);

/** Keys of the stored pictures of scraped windows, except for the slits of stones on offer. */
export async function storedWindows(game: Game): Promise<string[]> {
  const slits = (await savedRecord(game)).buy.map(({ mask }) => mask);
  const keys = Object.keys(await game.storage()).flatMap((key) => key.match(/kelto_mask_\w+/) ?? []);
  return keys.filter((key) => !slits.includes(key));
}
