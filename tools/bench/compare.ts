import { join } from "node:path";
import type { Browser, Page } from "playwright-core";
import { pageOf, serveSnapshot } from "#tools/site";
import { Album } from "../../tests/play/album";
import { ROOT } from "../project";
import type { Runner } from "./page";

declare const runner: Promise<Runner>;

const PAGE = "tools/bench/page.html";
const SIDES = ["bare", "engine"];
/** Unless the picture names its own. */
const USUAL_LIMIT = 1.2;
const WARMING_FRAMES = 300;
const ROUNDS = 30;
const FRAMES = 24;
// Script time doesn't depend on the number of pixels, but the wait between frames does.
const SMALL_SCREEN = { viewport: { width: 375, height: 667 }, deviceScaleFactor: 1 };

/** Times the two sides of a picture in short rounds by turns, so that a busy machine weighs on both alike. */
export async function compare(browser: Browser, name: string): Promise<{ passed: boolean; figures: object }> {
  const { LIMIT = USUAL_LIMIT, GAME, IS_HEAVY } = await import(join(import.meta.dirname, name, "picture.ts"));
  const pages = await Promise.all(SIDES.map((side) => openSide(browser, name, side, GAME)));
  if (IS_HEAVY) await Promise.all(pages.map((page) => page.evaluate(async () => (await runner).spareThePixels())));
  await Promise.all(pages.map((page) => time(page, WARMING_FRAMES)));
  const rounds: number[][] = [[], []];
  for (let round = 0; round < ROUNDS; round++)
    for (const side of round % 2 ? [0, 1] : [1, 0]) rounds[side].push(typical(await time(pages[side], FRAMES)));
  const [bareMs, engineMs] = rounds.map(bestOf);

  const album = new Album(join(ROOT, "shots/bench", name), false);
  for (const [side, page] of pages.entries()) {
    const { draws, triangles } = await page.evaluate(async () => (await runner).load());
    album.add(SIDES[side], await page.screenshot());
    console.log(`  ${bestOf(rounds[side]).toFixed(3)} ms of script a frame, ${draws} draws, ${triangles} triangles`);
  }
  await album.writeSheet();
  const ratio = engineMs / bareMs;
  console.log(`The engine takes ${ratio.toFixed(2)} times as long as the bare side; the limit is ${LIMIT}.`);
  return { passed: ratio <= LIMIT, figures: { bareMs, engineMs, ratio, limit: LIMIT } };
}

/** Each side is built alone, as it would be shipped. */
async function openSide(browser: Browser, name: string, side: string, game?: string): Promise<Page> {
  const alias = { "bench-side": join(import.meta.dirname, name, `${side}.ts`) };
  const site = await serveSnapshot(
    { pages: game ? [PAGE, pageOf(game)] : [PAGE], withDriver: false },
    { resolve: { alias } },
  );
  try {
    const page = await browser.newPage(SMALL_SCREEN);
    page.on("console", (message) => message.type() === "error" && console.error(`${side}: ${message.text()}`));
    await page.goto(site.address + PAGE);
    await time(page, 1);
    return page;
  } finally {
    site.close();
  }
}

function time(page: Page, frames: number): Promise<number[]> {
  return page.evaluate(async (frames) => (await runner).time(frames), frames);
}

function median(times: number[]): number {
  return times.toSorted((a, b) => a - b)[times.length >> 1];
}

/** The mean of the middle half: no stray frame moves it, and it is finer than the page's timer, which a median isn't. */
function typical(times: number[]): number {
  const middle = times.toSorted((a, b) => a - b).slice(times.length / 4, -times.length / 4);
  return middle.reduce((sum, time) => sum + time) / middle.length;
}

/** The middle of the best third: other work can only slow a round, and one lucky round mustn't decide. */
function bestOf(rounds: number[]): number {
  return median(rounds.toSorted((a, b) => a - b).slice(0, rounds.length / 3));
}
